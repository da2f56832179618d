namespace Game;

/// <summary>How a step of the way into the lobby ended.</summary>
public enum eLoginResult
{
    Success = 0,
    DevelopGetOTPFailed = 1,
    CreateExternalProviderFailed = 2,
    AlreadySignIn = 3,
    SignInCanceled = 4,
    AuthenticateFailed = 5,
    CreateAuthFailed = 6,

    /// <summary>Another wait for the same sign-in has taken its outcome.</summary>
    AlreadyAuthenticateFinished = 7,

    /// <summary>The player has begun to sign in with another kind of account.</summary>
    OtherAuthenticateInProgress = 8,
    GameServerLoginFailed = 9,
    RequestCharacterInfoFailed = 10,
}
