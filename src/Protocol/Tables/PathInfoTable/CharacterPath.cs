namespace TBL.PathInfoTable;

/// <summary>The body of a character: its model, controllers and sizes.</summary>
[Sheet(IsNamed = true)]
public sealed partial class CharacterPath
{
    [Key] public readonly int Path_ID;
    /// <summary>Uniform scale of the model when shown in a UI character slot.</summary>
    public readonly float UIScale;
    public readonly eCapsuleDirectionType CapsuleDirection;
    /// <summary>Offset of the collider centre, x.</summary>
    public readonly float OffsetX;
    /// <summary>Offset of the collider centre, y.</summary>
    public readonly float OffsetY;
    /// <summary>Offset of the collider centre, z.</summary>
    public readonly float OffsetZ;
    /// <summary>Collider radius.</summary>
    public readonly float Radius;
    /// <summary>Collider height.</summary>
    public readonly float Height;
    /// <summary>Radius of the target circle shown under a targeted character.</summary>
    public readonly float TargetCircleRadius;
    /// <summary>Scale of the target bracket widget's offset.</summary>
    public readonly float TargetBracketOffsetRatio;
    /// <summary>Whether the target bracket widget is shown for this character.</summary>
    public readonly bool TargetBracketUse;
    /// <summary>Target bracket offset, x.</summary>
    public readonly float TargetBracketOffsetX;
    /// <summary>Target bracket offset, y.</summary>
    public readonly float TargetBracketOffsetY;
    /// <summary>Target bracket offset, z.</summary>
    public readonly float TargetBracketOffsetZ;
    /// <summary>Scale of hit effects on this character (1 when the character has no row).</summary>
    public readonly float HitEffectScale;
    public readonly float OffsetHitEffect;
    /// <summary>Mass given to the body collider.</summary>
    public readonly float Mass;
    /// <summary>Weight class of the body collider: Light 0.85, Normal 1, Heavy 1.15.</summary>
    public readonly eCharacterWeight Weight;
    /// <summary>Resource path (folder) of the character's model.</summary>
    public readonly string Path;
    /// <summary>Animator controller used outside towns.</summary>
    public readonly string InGameControllerPath;
    /// <summary>Animator controller used in towns.</summary>
    public readonly string TownGameControllerPath;
    /// <summary>Animator controller of the character-selection preview.</summary>
    public readonly string PreviewControllerPath;
    /// <summary>Animator controller of UI character slots (dungeon lobby).</summary>
    public readonly string UIControllerPath;
}
