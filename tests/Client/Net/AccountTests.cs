/*
 * Checks which account a login uses, how sign-ins answer, and how a bound account moves between
 * computers. The tests drive a launched game and replace the platform's sign-in with two small
 * doubles: Plugin answers from another thread, while Credentials queues its answers until Deliver
 * is called. Whatever decides the login, such as the device id, the stored id and the credential
 * service, has to be in place before the game arrives.
 */
using System.Runtime.CompilerServices;
using System.Text;

namespace Client.Tests;

public sealed class AccountTests
{
    const string ThisDevice = "this device";

    /// <summary>
    /// A revoked "ap_A" whose quick sign-in yields B logs in as "ap_B". If the quick one is
    /// cancelled and the full one yields C, the result is "ap_C". With no usable sign-in the device
    /// id is used and nothing stays stored.
    /// </summary>
    [Theory]
    [InlineData(null, null, null, null, ThisDevice, null)]
    [InlineData("another device", null, null, null, ThisDevice, "another device")]
    [InlineData("fb_7", null, null, null, "fb_7", "fb_7")]
    [InlineData("ap_A", CredentialState.Authorized, null, null, "ap_A", "ap_A")]
    [InlineData("ap_A", CredentialState.Revoked, "B", null, "ap_B", "ap_B")]
    [InlineData("ap_A", CredentialState.Transferred, null, "C", "ap_C", "ap_C")]
    [InlineData("ap_A", CredentialState.NotFound, null, null, ThisDevice, null)]
    [InlineData("ap_A", null, null, null, ThisDevice, null)]
    public void TheLoginFindsItsAccount(string? stored, CredentialState? state, string? quick, string? full, string used, string? storedAfter)
    {
        using var game = Game.Launch();
        game.Stage.Device.Id = ThisDevice;
        if (state != null) AppleAuthModule.Platform = new Credentials(state.Value, quick, full);
        if (stored != null) StorageModule.SaveStruct(StorageKey.FBUID, stored);

        game.Arrive();

        Assert.Equal(used, Json.Parse(Encoding.UTF8.GetString(game.Server.Heard[0].Body!))["Sdid"]!.Text);
        Assert.Equal(storedAfter, AccountModule.Instance.HaveSdid ? AccountModule.Instance.AccountID : null);
        // The old key must be gone in every case, also where the account it named is kept.
        Assert.False(StorageModule.HasStruct(StorageKey.FBUID));
    }

    [Fact]
    public void OnADesktopTheOtherSignInsAreNotAvailable()
    {
        using var game = Game.Start();
        List<string?> errors = [];

        Auth.Login((error, _) => errors.Add(error));
        AppleAuthModule.Instance.Sign((error, _) => errors.Add(error));
        game.Frame();

        Assert.Equal(["not available", "not available"], errors);
    }

    [Fact]
    public void ASignInThatWasAnsweredKeepsNothingOfItsAsker()
    {
        using var game = Game.Start();

        var asker = Ask();
        game.Frame();
        GC.Collect();

        Assert.False(asker.IsAlive);

        // Kept out of line so that no local of the calling method still holds the list, which
        // would keep it alive through the collection.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Ask()
        {
            List<string?> errors = [];
            Auth.Login((error, _) => errors.Add(error));
            return new(errors);
        }
    }

    [Fact]
    public void ABoundAccountBringsThePlayerToAnotherComputerAndSigningOutEndsThat()
    {
        using var game = Game.Start();
        string gid = CoreDataModule.Instance.Gid;
        Auth.Plugin = new Plugin();

        game.Run(1);
        game.Tap(Panel(game).btnfb);
        game.Settle();
        game.RunUntil(() => game.Said is ["account_connected"]);
        // Changed before the answer, so the next arrival comes from a different device and can
        // find the old Gid only through the bound account.
        game.Stage.Device.Id = "another computer";
        game.Answer();
        game.ArriveAgain();
        Assert.Equal((gid, Fingerprint.Of("fb_7")), (CoreDataModule.Instance.Gid, CoreDataModule.Instance.Get("Sdid", "")));

        game.Run(1);
        game.Tap(Panel(game).btnlogout);
        game.Run(80);
        Assert.False(game.Shows(FrameEnum.NetTip));
        Assert.Equal(["account_quit"], game.Said);
        game.Answer();
        game.ArriveAgain();
        Assert.NotEqual(gid, CoreDataModule.Instance.Gid);
    }

    static FBAuthUI Panel(Game game)
    {
        var panel = Template.Make<FBAuthUI>();
        panel.Node.Parent = ZovFrameManager.Instance!.GetTransform(4);
        return panel;
    }

    sealed class Plugin : ISignInPlugin
    {
        public string UserId => "7";
        public bool HasToken => true;

        /// <summary>
        /// The listener runs on a pool thread while the caller waits, so the answer comes from
        /// outside the game's own thread.
        /// </summary>
        public void Login(Auth.LoginResult listener) => Task.Run(() => listener("", UserId)).Wait();
        public void Logout() { }
    }

    sealed class Credentials(CredentialState state, string? quick, string? full) : ICredentialService
    {
        readonly Queue<Action> results = [];

        public event Action<string> Revoked { add { } remove { } }

        public void Deliver()
        {
            // Hands over one answer per call, in the order asked; an empty queue does nothing.
            if (results.TryDequeue(out var result)) result();
        }

        public void GetState(string userId, Action<string?, CredentialState> result) => results.Enqueue(() => result(null, state));
        public void QuickSignIn(AppleAuthModule.LoginResult result) => Answer(result, quick);
        public void SignIn(AppleAuthModule.LoginResult result) => Answer(result, full);

        /// <summary>
        /// A null user stands for a cancelled sign-in: the error is "cancelled" and the id is
        /// empty.
        /// </summary>
        void Answer(AppleAuthModule.LoginResult result, string? user) => results.Enqueue(() => result(user == null ? "cancelled" : null, user ?? ""));
    }
}
