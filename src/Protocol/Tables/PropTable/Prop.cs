namespace TBL.PropTable;

/// <summary>A thing in the world; the other sheets add to the row of the same id.</summary>
[Sheet]
public sealed partial class Prop
{
    public readonly int ID;
    public readonly ePropType PropType;
    public readonly int Name;
    public readonly bool IsTrigger;
    public readonly bool IsBossDoor;
    [Length(3)] public readonly float[] Collider;
    public readonly float Scale;
    public readonly string DisplayIconSprite_path;
    public readonly string DisplayNameSprite_path;
    public readonly string MapIconName;
    [Key] public readonly string Path;
}
