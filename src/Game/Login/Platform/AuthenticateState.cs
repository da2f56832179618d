namespace Game;

/// <summary>How far a sign-in is.</summary>
public enum AuthenticateState
{
    None = 0,
    Begin = 1,
    Successed = 2,
    Failed = 3,
    Logout = 4,
    Timeout = 5,
    Canceled = 6,
}
