namespace TBL.PropTable;

/// <summary>A prop to destroy.</summary>
[Sheet]
public sealed partial class DestroyProp
{
    [Key] public readonly int ID;
    /// <summary>Hit points of the destroyable prop (the hits it takes).</summary>
    public readonly int HitCount;
    public readonly string HitSound_path;
}
