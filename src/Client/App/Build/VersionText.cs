using System.Text.RegularExpressions;

/// <summary>Writes the version, and the first word of the server's name, into the text on its node.</summary>
public sealed class VersionText : Component
{
    protected override void WhenEnabled() => After(5, UpdateUI, real: true);
    protected override void WhenDisabled() => StopAll();

    public void UpdateUI() => Node.Get<Text>()?.Value = $"v{Stage.Device.Version}{Regex.Replace(ServerModule.Instance.URL, @"https?://(\w+)\..+", "$1")}";
}
