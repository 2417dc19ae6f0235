namespace ZovFramework;

/// <summary>
/// Where the login stands. With an error, <see cref="message"/> is the text key for the player and <see cref="detailtext"/> is for the log.
/// </summary>
public struct StateData()
{
    public LoginProcess process;
    public ProcessState state;
    public string message = "", detailtext = "";
}

public enum LoginProcess
{
    Start, Network, VersionJson, Update, TableData, ServerConfig, ServerNotice,
    TimeDate, Login, LoadAllData, FillData, UPDATE_DAYS, LoadMail, Finish,
}

public enum ProcessState { Doing, Done, Error }
