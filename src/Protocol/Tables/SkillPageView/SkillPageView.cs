namespace TBL.SkillPageView;

/// <summary>How the skill page shows a class.</summary>
[Sheet]
public sealed partial class SkillPageView
{
    [Key] public readonly int CharacterID;
    public readonly float Position_X;
    public readonly float Position_Y;
    public readonly float Position_Z;
    /// <summary>Rotation about x.</summary>
    public readonly int Rotate_X;
    /// <summary>Rotation about y.</summary>
    public readonly int Rotate_Y;
    /// <summary>Rotation about z.</summary>
    public readonly int Rotate_Z;
}
