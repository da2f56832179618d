namespace TBL.PathInfoTable;

/// <summary>Sound and effect of a step on a ground, told by its colour on the footstep map.</summary>
[Sheet]
public sealed partial class FootstepPath
{
    [Key] public readonly int ID;
    /// <summary>A ground colour written as six hexadecimal digits of red, green and blue.</summary>
    public readonly string GroundColor;
    /// <summary>Sound asset paths.</summary>
    [Length(4)] public readonly string[] FootStepSoundPath;
    /// <summary>Effect asset path spawned per footstep.</summary>
    public readonly string FootStepFXPath;
    /// <summary>The row applies only to the local player's own character.</summary>
    public readonly bool IsMineOnly;
}
