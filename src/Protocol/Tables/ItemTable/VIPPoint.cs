namespace TBL.ItemTable;

/// <summary>Items that give VIP points.</summary>
[Sheet]
public sealed partial class VIPPoint
{
    [Key] public readonly int ID;
    /// <summary>VIP points the item grants.</summary>
    public readonly int VIPPointValue;
}
