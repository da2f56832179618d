/*
 * Finds the text for the class that can wear an item. An item that is null or has no row in
 * EquipItem counts as open to all classes.
 */
using TBL.ItemTable;
using TBL.PlayerTable;
using UIExtension;

namespace Game;

internal static class TradeTexts
{
    private const int AllClasses = 64100000;

    /// <summary>Who can wear an item.</summary>
    public static string ClassOf(Item? item) => ClassOf(item is not null && EquipItem.Map_.TryGetValue(item.ID, out var piece) ? piece.EquipClassType : eCharacterClassType.None);

    /// <summary>
    /// A class without a row falls back to AllClasses, just as None does.
    /// </summary>
    public static string ClassOf(eCharacterClassType type) =>
        TextExtension.GetText(type == eCharacterClassType.None ? AllClasses : Array.Find(Character.Array_, row => row.ClassType == type)?.Name ?? AllClasses);
}
