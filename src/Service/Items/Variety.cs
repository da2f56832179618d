using DB.game;
using TBL.ItemTable;

namespace Service;

/// <summary>Whoever has a piece of equipment rather finds another one than the same again. How likely its grade is stays with the list.</summary>
internal sealed class Variety(PCTables tables, int[] items, int[] weights)
{
    private readonly List<t_equip_item> _held = [.. tables.equipment.Concat(tables.inventory).Where(piece => Array.IndexOf(items, piece.item_id) >= 0)];

    /// <summary>The same list without what the character would rather not find, if this was drawn from it.</summary>
    /// <returns>Its weights; none when what was drawn stays.</returns>
    public int[]? WeightsInsteadOf(int drawn)
    {
        if (GradeOf(items[drawn]) is not { } grade || CountHeld(items[drawn]) == 0) return null;
        var kin = Enumerable.Range(0, items.Length).Where(i => weights[i] > 0 && GradeOf(items[i]) == grade).ToList();
        var fewest = kin.Min(i => CountHeld(items[i]));
        kin.RemoveAll(i => CountHeld(items[i]) > fewest);
        // Of what he has equally often not what he got last.
        if (fewest > 0 && kin.Count > 1 && _held.MaxBy(static piece => piece.item_uid.Value) is { } last) kin.RemoveAll(i => items[i] == last.item_id);
        return [.. weights.Select((weight, i) => kin.Contains(i) ? weight : 0)];
    }

    private int CountHeld(int item) => _held.Count(piece => piece.item_id == item);

    /// <summary>None for what is no equipment.</summary>
    private static int? GradeOf(int item) => Item.Map_.GetValueOrDefault(item) is { ItemGroupType: eItemGroupType.Equipment } row ? row.Grade : null;
}
