namespace TBL.PropTable;

/// <summary>A thing in the world; the other sheets add to the row of the same id.</summary>
[Sheet]
public sealed partial class Prop
{
    [Key] public readonly int ID; // the prop's table id (the table id of the prop's network object)
    public readonly ePropType PropType;
    public readonly int Name; // text id of the display name
    public readonly bool IsTrigger; // the prop's box collider is a trigger (applied together with Collider)
    public readonly bool IsBossDoor; // the prop's object is tagged "BossDoor"
    [Length(3)] public readonly float[] Collider; // size x, y, z of the prop's box collider, whose centre is raised by half of y
    public readonly float Scale; // uniform scale of the prop
    public readonly string DisplayIconSprite_path;
    public readonly string DisplayNameSprite_path;
    public readonly string MapIconName; // sprite name of the map icon in the "AT_HUD" atlas
    public readonly string Path; // asset-bundle key of the prop's visual object
}
