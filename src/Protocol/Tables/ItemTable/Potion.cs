namespace TBL.ItemTable;

/// <summary>What a potion does. The order of the rows is that in which potions are offered.</summary>
[Sheet]
public sealed partial class Potion
{
    /// <summary>Item id of the potion.</summary>
    [Key] public readonly int ID;
    /// <summary>A fixed amount of health, or a share of it.</summary>
    public readonly eItemPotionType Type;
    /// <summary>The amount, or the share of the maximum health.</summary>
    public readonly float Value;
}
