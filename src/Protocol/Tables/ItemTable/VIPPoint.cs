namespace TBL.ItemTable;

/// <summary>Items that give VIP points.</summary>
[Sheet]
public sealed partial class VIPPoint
{
    [Key] public readonly int ID;
    public readonly int VIPPointValue; // VIP points the item grants
}
