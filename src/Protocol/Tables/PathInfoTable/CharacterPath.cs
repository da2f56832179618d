namespace TBL.PathInfoTable;

/// <summary>The body of a character: its model, controllers and sizes.</summary>
[Sheet]
public sealed partial class CharacterPath
{
    [Key] public readonly int Path_ID;
    public readonly float UIScale; // uniform scale of the model when shown in a UI character slot
    public readonly eCapsuleDirectionType CapsuleDirection;
    public readonly float OffsetX; // offset of the collider centre, x
    public readonly float OffsetY; // offset of the collider centre, y
    public readonly float OffsetZ; // offset of the collider centre, z
    public readonly float Radius; // collider radius
    public readonly float Height; // collider height
    public readonly float TargetCircleRadius; // radius of the target circle shown under a targeted character
    public readonly float TargetBracketOffsetRatio; // scale of the target bracket widget's offset
    public readonly bool TargetBracketUse; // whether the target bracket widget is shown for this character
    public readonly float TargetBracketOffsetX; // target bracket offset, x
    public readonly float TargetBracketOffsetY; // target bracket offset, y
    public readonly float TargetBracketOffsetZ; // target bracket offset, z
    public readonly float HitEffectScale; // scale of hit effects on this character (1 when the character has no row)
    public readonly float OffsetHitEffect;
    public readonly float Mass; // mass given to the body collider
    public readonly eCharacterWeight Weight; // weight class of the body collider: Light 0.85, Normal 1, Heavy 1.15
    public readonly string Path; // resource path (folder) of the character's model
    public readonly string InGameControllerPath; // animator controller used outside towns
    public readonly string TownGameControllerPath; // animator controller used in towns
    public readonly string PreviewControllerPath; // animator controller of the character-selection preview
    public readonly string UIControllerPath; // animator controller of UI character slots (dungeon lobby)
}
