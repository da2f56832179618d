namespace TBL.PathInfoTable;

/// <summary>Sound and effect of a step on a ground, told by its colour on the footstep map.</summary>
[Sheet]
public sealed partial class FootstepPath
{
    [Key] public readonly int ID;
    public readonly string GroundColor;
    [Length(4)] public readonly string[] FootStepSoundPath;
    public readonly string FootStepFXPath;
    public readonly bool IsMineOnly;
}
