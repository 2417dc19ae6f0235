using System.Net;
using System.Net.Mail;
using System.Runtime.InteropServices;
using System.Text;

namespace ZovGame;

/// <summary>What a player writes to the makers, and its way to them.</summary>
public sealed record FeedbackMail(string Subject, string Body)
{
    const int SubmissionPort = 587, LongestExcerpt = 50;
    const string Rule = "----------------------------------------------------------";

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    public static bool CanBeSent => ChannelConfigs.mailhost != "" && ChannelConfigs.mailFrom != "" && ChannelConfigs.mailTo != "";

    public static FeedbackMail Write(string subjectTag, string userMail, string message, int stars)
    {
        var device = Stage.Current.Device;
        // The device's id is the player's login, so only its fingerprint travels.
        return new($"[{subjectTag}]_{device.Version}_{Excerpt(message)}", $"""
            Hi
            This is a feedback message sent from your application.

            Feedback Data:
            {Rule}
            User mail: {userMail}
            GameID: {CoreDataModule.Instance.Gid}
            DeviceID: {Fingerprint.Of(ZovExtern.DeviceBundleID())}
            AAID: {AppServicesModule.Instance.AAID}
            MainLv: {DataModule.MainLv}
            Company Name: {device.AppName}
            Product Name: {device.AppName}
            Bundle Identifier: {device.Package}
            Application Build Version: {device.Version}
            Code{KastFramework.IncrementHotUpdateMgr.Instance.UpdatedResVersion.Version}
            Engine Build: {device.Build}
            Device System Language: {device.LanguageName}
            Platform: {RuntimeInformation.RuntimeIdentifier}
            User Rate: {stars}
            {Rule}

            Feedback Message:
            {Rule}
            {message}
            {Rule}

            """);
    }

    /// <summary>Runs beside the game. The host may name a port after a colon; a server that offers no encryption is told nothing.</summary>
    public Task Send(string from, string password, string to)
    {
        string server = ChannelConfigs.mailhost;
        return Task.Run(async () =>
        {
            var address = new Uri("smtps://" + server);
            using var client = new SmtpClient(address.Host, address.Port < 0 ? SubmissionPort : address.Port);
            client.EnableSsl = true;
            client.Credentials = new NetworkCredential(from, password);
            using var mail = new MailMessage(from, to, Subject, Body) { SubjectEncoding = Encoding.UTF8, BodyEncoding = Encoding.UTF8 };
            using var limit = new CancellationTokenSource(Patience);
            await client.SendMailAsync(mail, limit.Token);
        });
    }

    /// <summary>A line break in the subject would begin a header of the writer's own.</summary>
    static string Excerpt(string message) =>
        string.Concat(message.EnumerateRunes().Take(LongestExcerpt).Select(letter => Rune.IsControl(letter) ? new(' ') : letter));
}
