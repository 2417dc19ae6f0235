/*
 * Draws the tries left on a counter as up to four tickets, each a whole ticket lying on a faded
 * stub. Make builds the pairs, and Show compares today's count with the one kept in TicketsSeen to
 * decide which tickets stay and which are torn. The memory lives in a module, apart from the
 * strip, so a newly made strip can still show what was used in the meantime.
 */
namespace ZovGame;

/// <summary>Today's tries as a strip of tickets. One that was used since the last look is torn off; a new one springs up.</summary>
public sealed class Tickets : Component
{
    /// <summary>
    /// Four tickets of 112 with three gaps of 2 take 454 across. Further tries are not drawn.
    /// </summary>
    const int Most = 4;
    const float Width = 112, Height = 76;

    public required Image[] Stubs, Whole;

    public static Tickets Make(Area at)
    {
        Image[] whole = [.. Enumerable.Range(0, Most).Select(_ => Ticket())];
        Image[] stubs = [.. whole.Select(_ => Ticket())];
        foreach (var (stub, ticket) in stubs.Zip(whole))
        {
            stub.Color = Hues.Words.Fade(0.16f);
            ticket.Node.Add<Pop>();
            // As a child of its stub, a whole ticket disappears whenever the stub is switched off.
            ticket.Node.Parent = stub.Node;
        }
        return new Tickets { Stubs = stubs, Whole = whole }.On([at, new Stack { Across = true, Gap = 2 }, .. stubs]);
    }

    public void Show(int counter)
    {
        int left = TimeLeftCountModule.Instance.GetCount(counter);
        var seen = TicketsSeen.Instance.Left;
        // A counter not seen before takes the present count, so nothing is torn at the first look.
        int before = seen.GetValueOrDefault(counter, left);
        // Stored at once, so the next call with the same count tears nothing again.
        seen[counter] = left;
        for (int place = 0; place < Most; place++)
        {
            Stubs[place].Node.Active = place < Math.Max(left, TimeLeftCountModule.Instance.MaxCount(counter));
            // Used tickets stay on until they have fallen. With 2 left, 3 before and a maximum of
            // 3, places 0 to 2 are on and place 2 is torn.
            Whole[place].Node.Active = place < Math.Max(left, before);
            if (place >= left && place < before) Tear(Whole[place]);
        }
    }

    static Image Ticket() => Skin.Picture(Art.Picture("Images/explore/ticket"), At.Centre(Width, Height));

    void Tear(Image ticket)
    {
        const float Delay = 0.5f;
        After(Delay, () => AudioModule.Instance.Sound_Custom("ticket_tear"), real: true);
        this.Tween(0.6f, Fall, delay: Delay, real: true, then: () =>
        {
            ticket.Node.Active = false;
            // Puts the hidden ticket back in its starting pose, ready for when a try is gained.
            Fall(0);
        });

        void Fall(float share)
        {
            ticket.Node.Area!.Anchored = new(70 * share, 90 * Eases.Hump(share) - 120 * share * share);
            ticket.Node.Angle = -80 * share;
            ticket.Color = Color.White.WithAlpha(1 - share.Between(0.6f, 1));
        }
    }
}

/// <summary>How many tickets of each counter the player saw last.</summary>
public sealed class TicketsSeen : Module<TicketsSeen>
{
    public Dictionary<int, int> Left { get; } = [];
}
