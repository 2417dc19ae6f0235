namespace ZovGame;

/// <summary>Turns the animator on its node by frames, so that a play keeps its pace while the game is paused or sped up.</summary>
public sealed class Reel : Component
{
    Clip? clip;
    float age;

    protected override void WhenEnabled() => Play(Node.Get<Animator>()!.Motions!.First);

    protected override void EachFrame()
    {
        if (clip == null) return;
        age += Clock.Frame;
        // Who has acted stands at ease again; who fell stays down.
        if (age >= clip.Length && clip.Name is "attack" or "special" or "hit") Play("idle");
        Node.Get<Animator>()!.Hold(clip.Name, clip.Loop ? age / clip.Length % 1 : Math.Min(age / clip.Length, 1));
    }

    public void Play(string motion)
    {
        clip = Node.Get<Animator>()!.Motions!.Find(motion) ?? throw new ArgumentException($"{Node.Name} cannot {motion}.");
        age = 0;
    }

    public void Stop(string motion, float share)
    {
        Play(motion);
        Node.Get<Animator>()!.Hold(motion, share);
        clip = null;
    }
}
