namespace Game;

/// <summary>
/// The player's sign-in with an account of another company: asks for the account, signs in to the service that vouches for it, and keeps
/// the token that the lobby takes. It also switches the messages to the player's device on and off.
/// </summary>
public sealed partial class FirebaseManager : GlobalManager
{
    private ISignedInUser? _user;
    private string _token = "";
    private Authentication? _authenticate;
    private AuthenticateType _authenticateType = AuthenticateType.None;
    private AuthenticateState _state;

    /// <summary>Null until the services are known to work.</summary>
    private ISignInPlatform? _auth;

    /// <summary>The services of this machine; settled in the first frame.</summary>
    public ISignInPlatform Platform { get; set; } = new DesktopSignIn();

    /// <summary>What the lobby said of the account that signed in last.</summary>
    public eAuthResult authResult { get; private set; }

    public void SetAccountResult(eAuthResult result) => authResult = result;

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        Global.StartRoutine(Initialize());
    }

    public bool IsAuthenticated() => _user is not null;

    /// <summary>Prepares a sign-in with a kind of account; an attempt with another kind is given up. False for an unknown kind.</summary>
    public bool CreateExternalProvider(AuthenticateType type)
    {
        if (_authenticate is not null && _authenticateType == type)
        {
            _authenticate.ResetState();
            return true;
        }
        _authenticate?.SignOut();
        _authenticate = type switch
        {
            AuthenticateType.AppleId => new SignInWithAppleId(),
            AuthenticateType.Facebook => new SignInWithFacebook(),
            AuthenticateType.GoogleId => new SignInWithGoogleId(),
            _ => null,
        };
        if (_authenticate is null) return false;
        _authenticateType = type;
        return true;
    }

    /// <summary>Begins the prepared sign-in.</summary>
    public bool SignIn() => _authenticate?.SignIn(null) ?? false;

    public bool isAuthenticateFinished() => _authenticate?.state != AuthenticateState.Begin && _state != AuthenticateState.Begin;

    public bool IsAuthenticateSuccess() => _state == AuthenticateState.Successed;

    public bool IsSignInCanceled() => _authenticate?.state == AuthenticateState.Canceled;

    public AuthenticateType GetAuthenticateType() => _authenticateType;

    /// <summary>Proves to servers who the player is; never log or store it.</summary>
    public string GetToken() => _token;

    public string GetAccountUID() => _user?.Id ?? "";

    public void SignOut(bool force)
    {
        _authenticate?.SignOut();
        _authenticate = null;
        _state = AuthenticateState.None;
        if (_user is null) return;
        _auth?.SignOut();
        _token = "";
        Log.Info("Signed out.");
    }
}
