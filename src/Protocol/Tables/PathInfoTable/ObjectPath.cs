namespace TBL.PathInfoTable;

/// <summary>Models of objects.</summary>
[Sheet]
public sealed partial class ObjectPath
{
    [Key] public readonly int Path_ID;
    public readonly string EffectPath;
    public readonly string MapIconName;
}
