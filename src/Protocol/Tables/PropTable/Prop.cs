namespace TBL.PropTable;

/// <summary>A thing in the world; the other sheets add to the row of the same id.</summary>
[Sheet]
public sealed partial class Prop
{
    /// <summary>The prop's table id (the table id of the prop's network object).</summary>
    [Key] public readonly int ID;
    public readonly ePropType PropType;
    /// <summary>Text id of the display name.</summary>
    public readonly int Name;
    /// <summary>The prop's box collider is a trigger (applied together with Collider).</summary>
    public readonly bool IsTrigger;
    /// <summary>The prop's object is tagged "BossDoor".</summary>
    public readonly bool IsBossDoor;
    /// <summary>Size x, y, z of the prop's box collider, whose centre is raised by half of y.</summary>
    [Length(3)] public readonly float[] Collider;
    /// <summary>Uniform scale of the prop.</summary>
    public readonly float Scale;
    public readonly string DisplayIconSprite_path;
    public readonly string DisplayNameSprite_path;
    /// <summary>Sprite name of the map icon in the "AT_HUD" atlas.</summary>
    public readonly string MapIconName;
    /// <summary>Asset-bundle key of the prop's visual object.</summary>
    public readonly string Path;
}
