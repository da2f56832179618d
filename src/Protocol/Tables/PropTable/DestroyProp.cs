namespace TBL.PropTable;

/// <summary>A prop to destroy.</summary>
[Sheet]
public sealed partial class DestroyProp
{
    [Key] public readonly int ID;
    public readonly int HitCount; // hit points of the destroyable prop (the hits it takes)
    public readonly string HitSound_path;
}
