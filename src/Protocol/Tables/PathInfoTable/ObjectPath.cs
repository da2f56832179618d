namespace TBL.PathInfoTable;

/// <summary>Models of objects.</summary>
[Sheet]
public sealed partial class ObjectPath
{
    [Key] public readonly int Path_ID;
    public readonly string EffectPath; // effect path of the object
    public readonly string MapIconName; // map icon name of the object
}
