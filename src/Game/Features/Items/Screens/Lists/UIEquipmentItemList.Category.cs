/*
 * Folds the finer inventory types into the four groups by which the equipment list is filtered.
 */
namespace Game;

public sealed partial class UIEquipmentItemList
{
    /// <summary>
    /// The numbers follow the toggles: FindCategoryToggle takes the one at category minus 1, so
    /// Armor, 2, is the second.
    /// </summary>
    public enum Category
    {
        None = 0,
        Weapon = 1,
        Armor = 2,
        Accessory = 3,
        Jewel = 4,
    }

    /// <summary>None for what is no equipment.</summary>
    public static Category GetCategory(eInvenItemType itemType) => itemType switch
    {
        eInvenItemType.Weapon => Category.Weapon,
        eInvenItemType.Armor or eInvenItemType.Belt or eInvenItemType.Gloves or eInvenItemType.Shoes => Category.Armor,
        eInvenItemType.Necklace or eInvenItemType.Earring or eInvenItemType.Ring => Category.Accessory,
        eInvenItemType.Rune or eInvenItemType.Charm => Category.Jewel,
        _ => Category.None,
    };
}
