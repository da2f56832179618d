namespace Const;

/// <summary>What objects are tagged with.</summary>
public static class Tags
{
    public const string Player = "Player";
    public const string NonePlayer = "NPC";
}
