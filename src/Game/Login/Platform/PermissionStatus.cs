namespace Game;

/// <summary>What the system says to a permission.</summary>
public enum PermissionStatus
{
    None = 0,
    Allow = 1,
    Deny = 2,

    /// <summary>Only the player can change it, in the system's settings.</summary>
    DenyAndNeverAskAgain = 3,
}
