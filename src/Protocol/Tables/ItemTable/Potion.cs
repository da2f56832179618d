namespace TBL.ItemTable;

/// <summary>What a potion does. The order of the rows is that in which potions are offered.</summary>
[Sheet]
public sealed partial class Potion
{
    [Key] public readonly int ID; // item id of the potion
    public readonly eItemPotionType Type; // a fixed amount of health, or a share of it
    public readonly float Value; // the amount, or the share of the maximum health
}
