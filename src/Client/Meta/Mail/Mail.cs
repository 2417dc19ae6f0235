namespace ZovGame;

/// <summary>A letter as the server sends it.</summary>
public sealed class Mail
{
    public string? Title, Desc;
    public int DropID, DropNum, MailID;
    public string? Minversion, Beforetime;
    public bool READ, USED, DELETE;
}
