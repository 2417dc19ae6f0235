namespace Support;

/// <summary>The auditor's eyes in one run of the game. It also ends the run at a given frame, wherever the monkey's move has got to.</summary>
sealed class Watcher : Component
{
    public required Ledger Ledger;
    public required HashSet<FrameEnum> Seen;

    CoreDataModule? document;

    /// <summary>Frames until the process vanishes.</summary>
    public int? Fuse { get; set; }
    /// <summary>True while the fuse waits for the next upload, where a kill hurts most.</summary>
    public bool LitByUpload { get; set; }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.FRAME_ADD, ReadRewards);

    protected override void LateInFrame()
    {
        Follow();
        if (ZovFrameManager.Instance is { } windows)
        {
            if (windows.FFrame is { } page) Seen.Add(page.FrameEnum);
            foreach (var window in windows.Listed) Seen.Add(window.FrameEnum);
        }
        if (!LitByUpload && Fuse-- == 0) Stage.Errors.Add(new Vanished());
    }

    /// <summary>A restart brings a new document.</summary>
    public void Follow()
    {
        if (RootModule.restartflag || document == CoreDataModule.Instance) return;
        var followed = document = CoreDataModule.Instance;
        followed.LocalEmptied += () => Ledger.Loaded(followed.ServerText);
        followed.Uploading += Ledger.Uploaded;
        followed.Uploading += _ => LitByUpload = false;
    }

    void ReadRewards(object[] opening)
    {
        if (opening is [FrameEnum.GetItemsFrame, _, List<ItemObj> granted]) Ledger.Shown(granted);
        else if (opening is [FrameEnum.BattleResultFrame, _, true, List<ItemObj> won]) Ledger.Shown(won);
    }

    public sealed class Vanished : Exception;
}
