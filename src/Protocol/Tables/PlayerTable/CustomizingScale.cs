namespace TBL.PlayerTable;

/// <summary>How far the body of a class may be scaled.</summary>
[Sheet]
public sealed partial class CustomizingScale
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    public readonly float Xmin;
    public readonly float Xmax;
    public readonly float Ymin;
    public readonly float Ymax;
}
