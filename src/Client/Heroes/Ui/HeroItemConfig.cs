namespace ZovGame;

/// <summary>Shows a fixed creature on a card of a window's tree.</summary>
public sealed class HeroItemConfig : Component
{
    public required HeroItem heroItem;
    public int creatureId, star, level;
    /// <summary>0 keeps the scale.</summary>
    public float scaleNum;
    /// <summary>The card gives way under a press. It opens nothing.</summary>
    public bool canPreviewDetail;

    protected override void WhenStarted()
    {
        heroItem.Init(CreatureData.Get(creatureId), star, level);
        if (scaleNum != 0) Node.Scale = new(scaleNum);
        if (canPreviewDetail) heroItem.InitForBtn();
    }
}
