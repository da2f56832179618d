namespace TBL.ItemTable;

/// <summary>What a potion does. The order of the rows is that in which potions are offered.</summary>
[Sheet]
public sealed partial class Potion
{
    [Key] public readonly int ID;
    public readonly eItemPotionType Type;
    public readonly float Value;
}
