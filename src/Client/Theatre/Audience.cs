/*
 * Seven figures in a row stand still until Laugh winds up a timer; EachFrame then runs it down and
 * turns what is left into a bounce for each child node. Guests gives both the seats and the order
 * of the children.
 */
namespace ZovGame;

/// <summary>Small monsters in the dark of the front row. They bounce when something is funny.</summary>
public sealed class Audience : Component
{
    const float Laughs = 1.3f, Apart = 0.31f;

    static readonly string[] Guests = ["jelly", "hoot", "capling", "dustbunny", "chirp", "pudding", "wisp"];

    float left;

    protected override Node Tree() => new("Audience", [this, .. Guests.Select(Seat)]);

    protected override void EachFrame()
    {
        left = Math.Max(left - Clock.Frame, 0);
        for (int i = 0; i < Guests.Length; i++)
        {
            var guest = Node.Children[i];
            // Odd seats are 0.05 higher. Three tempos keep neighbours out of step, and the bounce
            // shrinks over the last third of a second.
            guest.Position = guest.Position with
            {
                Y = i % 2 * 0.05f + 0.07f * Math.Min(left * 3, 1) * MathF.Abs(MathF.Sin((Laughs - left) * (9 + i % 3 * 1.7f))),
            };
        }
    }

    public void Laugh() => left = Laughs;

    static Node Seat(string name, int seat)
    {
        var guest = Cast.Make(name);
        guest.Find("shadow")?.Active = false;
        guest.GetBelow<FigureView>()?.Look = Dark;
        guest.Position = new((seat - 3) * Apart, 0, 0);
        guest.Scale = new(seat > 3 ? -1 : 1, 1, 1);
        return guest;
    }

    static Look Dark { get; } = Look.Flash(Lacquer.Ink);
}
