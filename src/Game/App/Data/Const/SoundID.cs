namespace Const;

/// <summary>The sounds of steps.</summary>
public static class SoundID
{
    public const string FootstepPC = "FOOT_PC";
    public const string FootstepNPC = "FOOT_NPC";
}
