using System.Text.RegularExpressions;

/// <summary>Writes the version, and the first word of the server's name, into the text on its node.</summary>
public sealed class VersionText : Component
{
    protected override void WhenEnabled() => After(5, UpdateUI, real: true);
    protected override void WhenDisabled() => StopAll();

    public void UpdateUI() => Node.Get<Text>()?.Value = $"v{Stage.Device.Version}{ServerName(ServerModule.Instance.URL)}";

    // A server without a name has a numeric address, and its first number would read as part of the version.
    static string ServerName(string url) => Regex.Replace(url, @"https?://(?:\d+|(\w+))\..+", "$1");
}
