namespace Game;

/// <summary>Which guardians can be awakened.</summary>
public static partial class GuardianAwakenManager
{
    public static void Clear() => Unbuilt.Tell();
}
