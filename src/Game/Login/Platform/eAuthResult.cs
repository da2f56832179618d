namespace Game;

/// <summary>What the lobby said of the account that signed in.</summary>
public enum eAuthResult
{
    None = 0,
    NeedReSignIn = 1,
    Fail_AuthTime = 2,
    Success = 3,
    Fail = 4,
}
