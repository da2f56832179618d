namespace Game;

/// <summary>Whether the player's target changes by itself.</summary>
public enum eTargetLockType : byte
{
    None = 0,
    Free = 1,
    LockOn = 2,
}
