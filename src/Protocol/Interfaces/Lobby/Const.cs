namespace OutGame;

public static class Const
{
    /// <summary>The version of the lobby's operations that this build speaks.</summary>
    public const int PROTOCOL_VERSION = 1;
}
