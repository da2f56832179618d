namespace TBL.PathInfoTable;

/// <summary>Sound and effect of a step on a ground, told by its colour on the footstep map.</summary>
[Sheet]
public sealed partial class FootstepPath
{
    [Key] public readonly int ID;
    public readonly string GroundColor; // a ground colour written as six hexadecimal digits of red, green and blue
    [Length(4)] public readonly string[] FootStepSoundPath; // sound asset paths
    public readonly string FootStepFXPath; // effect asset path spawned per footstep
    public readonly bool IsMineOnly; // the row applies only to the local player's own character
}
