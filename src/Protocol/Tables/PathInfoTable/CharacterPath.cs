namespace TBL.PathInfoTable;

/// <summary>The body of a character: its model, controllers and sizes.</summary>
[Sheet]
public sealed partial class CharacterPath
{
    [Key] public readonly int Path_ID;
    public readonly float UIScale;
    public readonly eCapsuleDirectionType CapsuleDirection;
    public readonly float OffsetX;
    public readonly float OffsetY;
    public readonly float OffsetZ;
    public readonly float Radius;
    public readonly float Height;
    public readonly float TargetCircleRadius;
    public readonly float TargetBracketOffsetRatio;
    public readonly bool TargetBracketUse;
    public readonly float TargetBracketOffsetX;
    public readonly float TargetBracketOffsetY;
    public readonly float TargetBracketOffsetZ;
    public readonly float HitEffectScale;
    public readonly float OffsetHitEffect;
    public readonly float Mass;
    public readonly eCharacterWeight Weight;
    public readonly string Path;
    public readonly string InGameControllerPath;
    public readonly string TownGameControllerPath;
    public readonly string PreviewControllerPath;
    public readonly string UIControllerPath;
}
