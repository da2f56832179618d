/*
 * Checks the sign-in through outside accounts: the result for each kind of account, the token that
 * is kept, and what reaches the log. Start hands a platform to the FirebaseManager, and SignIn
 * runs the request to its end while frames pass. FakePhone succeeds unless its Failure is set, so
 * one test can go from failure to success on the same platform. The log is collected from the
 * constructor on.
 */
using OutGame;

namespace Game.Tests.Login;

/// <summary>The sign-in with accounts of other companies, on a phone that exists here only.</summary>
public sealed class SignInTests : GameHost
{
    private const string Secret = "s3cr3t";

    private readonly FakePhone _phone = new();
    private readonly List<string> _log = [];

    public SignInTests()
    {
        SynchronizationContext.SetSynchronizationContext(Host.MainThread);
        // Keeps the origin along with the text, so that a token in either would be found.
        Log.Message += (_, text, origin) => _log.Add(text + origin);
    }

    [Theory]
    [InlineData(AuthenticateType.GoogleId)]
    [InlineData(AuthenticateType.Facebook)]
    [InlineData(AuthenticateType.AppleId)]
    public void The_token_that_the_lobby_takes_is_fetched_once_and_never_logged(AuthenticateType type)
    {
        Start(_phone);
        var (result, auth) = SignIn(type);
        Assert.Equal((eLoginResult.Success, Secret), (result, ((FirebaseAuth)auth!).IdToken));
        Assert.Equal("mira", Global.FirebaseManager.GetAccountUID());

        // With a user already signed in, None succeeds without another sign-in at the platform, so
        // the count stays at 1.
        Assert.Equal(eLoginResult.Success, SignIn(AuthenticateType.None).Result);
        Assert.Equal(1, _phone.SignIns);
        // The token from the dialog contains Secret as well, so this covers both tokens.
        Assert.DoesNotContain(_log, line => line.Contains(Secret));

        Global.FirebaseManager.SignOut(true);
        Assert.Equal(("", false), (Global.FirebaseManager.GetToken(), Global.FirebaseManager.IsAuthenticated()));
    }

    [Theory]
    [InlineData(AuthenticateType.GoogleId, eLoginResult.SignInCanceled)]
    [InlineData(AuthenticateType.Facebook, eLoginResult.AuthenticateFailed)]
    [InlineData(AuthenticateType.AppleId, eLoginResult.AuthenticateFailed)]
    [InlineData(AuthenticateType.UserId, eLoginResult.CreateExternalProviderFailed)]
    public void A_dialog_that_breaks_off_is_told_from_one_that_the_player_left(AuthenticateType type, eLoginResult expected)
    {
        Start(_phone);
        // A plain exception is what one of the dialogs answers to the system's back key.
        _phone.Failure = new Exception("closed");
        // The same plain exception means that the player left for Google, but a failure for
        // Facebook and Apple.
        Assert.Equal(expected, SignIn(type).Result);
        // UserId has no outside provider and fails before any dialog matters, so the remaining
        // cases do not apply.
        if (type == AuthenticateType.UserId) return;

        // A cancelled task is read as the player leaving, for each of the three providers.
        _phone.Failure = new OperationCanceledException();
        Assert.Equal(eLoginResult.SignInCanceled, SignIn(type).Result);
        _phone.Failure = null;
        Assert.Equal(eLoginResult.Success, SignIn(type).Result);
    }

    [Fact]
    public void A_desktop_says_at_once_that_it_cannot()
    {
        Start(new DesktopSignIn());
        foreach (var type in (AuthenticateType[])[AuthenticateType.GoogleId, AuthenticateType.Facebook, AuthenticateType.AppleId])
            Assert.Equal(eLoginResult.AuthenticateFailed, SignIn(type).Result);
        // The refusal also has to leave its reason in the log.
        Assert.Contains(_log, line => line.Contains("dependencies not available"));
    }

    private void Start(ISignInPlatform platform)
    {
        Global.FirebaseManager.Platform = platform;
        // Gives the manager a few frames to take up the platform before a test signs in.
        Frames(3);
    }

    private (eLoginResult Result, AuthBase? Auth) SignIn(AuthenticateType type)
    {
        var task = Global.LoginManager.GetLogInAuthWithExternalProvider(type);
        // Runs frames instead of blocking on the task, whose continuations may need the main
        // thread to go on.
        FramesUntil(() => task.IsCompleted);
        return task.Result;
    }

    /// <summary>
    /// Plays both the platform and its signed-in user, so SignIn can offer itself as User.
    /// </summary>
    private sealed class FakePhone : ISignInPlatform, ISignedInUser
    {
        public event Action? UserChanged;

        public Exception? Failure { get; set; }

        public int SignIns { get; private set; }

        public string? Lacks => null;

        public ISignedInUser? User { get; private set; }

        public string Id => "mira";

        public bool RegistersForMessages { get; set; }

        public Task<string> GetToken() => Task.FromResult(Secret);

        public Task<string> AskPlayer(AuthenticateType type) => Failure is null ? Task.FromResult("account" + Secret) : Task.FromException<string>(Failure);

        public void Forget(AuthenticateType type) { }

        public Task SignIn(AuthenticateType type, string token)
        {
            // A failure leaves User and the count untouched, so SignIns counts successes only.
            if (Failure is not null) return Task.FromException(Failure);
            SignIns++;
            User = this;
            // Raised after User is set, so listeners already find the new user; SignOut keeps the
            // same order.
            UserChanged?.Invoke();
            return Task.CompletedTask;
        }

        public void SignOut()
        {
            User = null;
            UserChanged?.Invoke();
        }

        public Task RegisterForMessages() => Task.CompletedTask;

        public Task UnregisterFromMessages() => Task.CompletedTask;
    }
}
