namespace MultiGame;

/// <summary>The answer to a party invitation.</summary>
public enum eInviteReason
{
    None = 0,
    Accept = 1,
    Reject = 2,
    Deny = 3,
}
