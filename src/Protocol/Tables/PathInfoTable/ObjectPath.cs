namespace TBL.PathInfoTable;

/// <summary>Models of objects.</summary>
[Sheet]
public sealed partial class ObjectPath
{
    [Key] public readonly int Path_ID;
    /// <summary>Effect path of the object.</summary>
    public readonly string EffectPath;
    /// <summary>Map icon name of the object.</summary>
    public readonly string MapIconName;
}
