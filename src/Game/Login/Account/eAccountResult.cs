namespace Game;

/// <summary>Whether an account may play.</summary>
public enum eAccountResult
{
    None = 0,
    Success = 1,

    /// <summary>Its owner wants it deleted; until then he may change his mind.</summary>
    SignOut = 2,

    /// <summary>It is locked.</summary>
    Block = 3,
    SignOutAndBlock = 4,
    Fail = 5,
}
