namespace TBL.PotionTable;

/// <summary>The potions of the potion button, in the order of its steps.</summary>
[Sheet]
public sealed partial class QuickPotion
{
    [Key] public readonly short ID;
    /// <summary>Item id of the potion at this position.</summary>
    public readonly int ItemID;
}
