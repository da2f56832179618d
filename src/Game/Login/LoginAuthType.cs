namespace Game;

/// <summary>Which sign-in the login page shows.</summary>
public enum LoginAuthType
{
    None = 0,
    UserId = 1,
    SocialPlatforms = 2,
}
