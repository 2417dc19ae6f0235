namespace ZovGame;

/// <summary>A letter as the server sends it.</summary>
public sealed class Mail
{
    public string? Title, Desc;
    public int DropID, DropNum, MailID;
    public string? Minversion, Beforetime;
    public bool READ, USED, DELETE;

    /// <summary>
    /// The key of the reason why this game may not take the reward, or the empty text. A version that can't be read asks for nothing.
    /// </summary>
    public string GetDropErrorMsg =>
        Version.TryParse(Minversion, out _) && CommonTools.IsExpired(CommonTools.GetGameVersion(), Minversion) ? "low_version" : "";

    /// <summary>False for a letter that is meant for those who came before the player.</summary>
    public bool TimeCheck() =>
        !long.TryParse(Beforetime, out long before) || before >= Saved.Read(DataModule.Key_RegistTime, TimeModule.Instance.NowTickUtc);

    /// <summary>What is enclosed, unfolded anew at each call.</summary>
    public List<ItemObj> Rewards() => DropID < 1 ? [] : ItemTools.GetDrops(DropID).ConvertAll(stack => new ItemObj(stack.ID, DropNum));

    public override string ToString() => Json.From(this).ToString();
}
