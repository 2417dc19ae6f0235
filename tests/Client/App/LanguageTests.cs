namespace Client.Tests;

public sealed class LanguageTests : AppTest
{
    [Theory]
    [InlineData(40, "chinese")]
    [InlineData(6, "chinese")]
    [InlineData(41, "traditionalchinese")]
    [InlineData(22, "Japanese")]
    [InlineData(23, "Korean")]
    [InlineData(15, "German")]
    [InlineData(14, "French")]
    [InlineData(21, "Italian")]
    [InlineData(28, "Portguese")]
    [InlineData(36, "Thai")]
    [InlineData(39, "Vietnamese")]
    [InlineData(34, "Spanish")]
    [InlineData(10, "english")]
    [InlineData(30, "english")]
    public void ALabelSpeaksTheLanguageOfTheDevice(int language, string column)
    {
        const string Key = StringConfig.LoginTips_LowVersion;
        var cells = LanguageData.GetDictionary(Key);
        Stage.Device.Language = language;
        LocalModule.Instance.InitSaveLanguage();
        var label = new TextEx { Localization = true }.On(At.Fill());
        label.Node.Parent = Stage.Scene;

        label.text = Key;

        Assert.Equal(column, Assert.Single(cells, cell => cell.Value == label.Value).Key);
    }

    [Fact]
    public void BeforeTheLoginEndsTheDeviceDecidesAndThenThePlayer()
    {
        Stage.Device.Language = 15;
        Some.Change(() => DataModule.CurLanguage = 14);
        var quit = LanguageData.Get("login_quit");

        Assert.Equal(quit.German, LocalModule.Local(quit.key));
        LocalModule.Instance.InitSaveLanguage();
        Assert.Equal(quit.French, LocalModule.Local(quit.key));
        Assert.Equal(("no such key", "instead"), (LocalModule.Local("no such key"), LocalModule.Local("no such key", "instead")));
    }
}
