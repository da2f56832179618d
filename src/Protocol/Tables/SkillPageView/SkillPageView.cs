namespace TBL.SkillPageView;

/// <summary>How the skill page shows a class.</summary>
[Sheet]
public sealed partial class SkillPageView
{
    [Key] public readonly int CharacterID;
    public readonly float Position_X;
    public readonly float Position_Y;
    public readonly float Position_Z;
    public readonly int Rotate_X; // rotation about x
    public readonly int Rotate_Y; // rotation about y
    public readonly int Rotate_Z; // rotation about z
}
