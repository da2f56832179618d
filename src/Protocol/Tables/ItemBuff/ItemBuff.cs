namespace TBL.ItemBuff;

/// <summary>The buff of a potion.</summary>
[Sheet]
public sealed partial class ItemBuff
{
    [Key] public readonly int ItemID;
    public readonly int ItemBuffGroup;
    public readonly int BuffGroupID;
    public readonly int Duration;
}
