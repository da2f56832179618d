using OutGame;

namespace Game;

/// <summary>
/// One attempt after another to sign in with one kind of account. It brings the account's token to <see cref="FirebaseManager"/>, which
/// owns it; everybody else asks there.
/// </summary>
public abstract class Authentication
{
    private const int NotSupported = 9900000;

    private bool initialized;

    public abstract AuthenticateType Type { get; }

    public AuthenticateState state { get; set; }

    /// <summary>No attempt has succeeded or is under way. Giving up is no failure.</summary>
    public bool IsAuthenticateFailed => state is AuthenticateState.None or AuthenticateState.Failed or AuthenticateState.Timeout;

    /// <summary>Hears how the attempt ended.</summary>
    public Action<bool, string>? onAuthenticateCallBack { get; private set; }

    protected static ISignInPlatform Platform => Global.FirebaseManager.Platform;

    public void Initialize()
    {
        if (initialized) return;
        initialized = true;
        Initialize_Setup();
    }

    /// <summary>Begins an attempt; false when one has succeeded already.</summary>
    public bool SignIn(Action<bool, string>? callback)
    {
        Initialize();
        onAuthenticateCallBack = callback;
        if (state == AuthenticateState.Successed) return false;
        state = AuthenticateState.Begin;
        Begin();
        return true;
    }

    public virtual void SignOut()
    {
        if (state != AuthenticateState.Successed) return;
        Platform.Forget(Type);
        state = AuthenticateState.None;
    }

    public void ResetState() => state = AuthenticateState.None;

    /// <summary>The lobby takes the token of the service, not of the account.</summary>
    public virtual AuthBase? CreateAuth() => null;

    public virtual void OnSingInSuccessCallback() { }

    public virtual void OnSingInFailCallback(bool canceled, string error) { }

    /// <summary>For developers; never names a token.</summary>
    public virtual string ToStringInfo() => "";

    /// <summary>Providers are made by <see cref="FirebaseManager.CreateExternalProvider"/>.</summary>
    public static Authentication? CreateExternalProvider(AuthenticateType type) => null;

    public static void DevelopmentSignIn(AuthenticateType type) =>
        Global.UIManager.OpenMsgPopup(NotSupported, null, null, "This way to sign in is not supported.");

    protected virtual void Initialize_Setup() { }

    protected abstract void Begin();

    protected virtual bool HasGivenUp(Exception exception) => exception is OperationCanceledException;

    protected void OnAuthenticateDispatch(bool success, string result)
    {
        state = success ? AuthenticateState.Successed : AuthenticateState.Failed;
        onAuthenticateCallBack?.Invoke(success, result);
    }

    /// <summary>Shows the account's dialog; the token goes on to the service.</summary>
    protected async Task AskPlayer(string success, Action<string> signIn)
    {
        string token;
        try
        {
            token = await Platform.AskPlayer(Type);
        }
        catch (Exception exception) when (HasGivenUp(exception))
        {
            state = AuthenticateState.Canceled;
            return;
        }
        catch (Exception exception)
        {
            Log.Info($"{GetType().Name}: {exception.Message}");
            OnAuthenticateDispatch(false, exception.Message);
            return;
        }
        OnAuthenticateDispatch(true, success);
        signIn(token);
    }
}
