namespace TBL.ItemBuff;

/// <summary>The buff of a potion.</summary>
[Sheet]
public sealed partial class ItemBuff
{
    [Key] public readonly int ItemID; // item id of the potion
    public readonly int ItemBuffGroup; // item buff group of the potion
    public readonly int BuffGroupID; // buff group that the potion applies
    public readonly int Duration; // length of the buff in seconds
}
