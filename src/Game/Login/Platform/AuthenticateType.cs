namespace Game;

/// <summary>The kinds of accounts that players sign in with.</summary>
public enum AuthenticateType
{
    None = -1,
    AppleId = 3,
    Facebook = 4,
    GoogleId = 5,

    /// <summary>A developer's id.</summary>
    UserId = 100,
}
