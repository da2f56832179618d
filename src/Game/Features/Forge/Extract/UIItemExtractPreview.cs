/*
 * Works out what the given pieces would yield under the authored preview type and fills one slot
 * for each different item. Show gathers raw entries through CalculateItemExtractResult, adds up
 * those of the same item, sorts the sums, and then writes the rows or shows the empty description.
 */
using DB.game;
using Engine.UI;
using TBL.ItemExtract;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>What the chosen pieces yield: at most this much of what they are made of, or what was put into them.</summary>
public sealed partial class UIItemExtractPreview : UIComponent
{
    private const int AtMost = 912000105;

    [Authored] private ExtractPreviewType previewType;

    /// <summary>Its first child is copied for each item.</summary>
    [Authored] private Transform _slots = null!;
    [Authored] private SceneObject objEmptyPreviewDesc = null!;

    public enum ExtractPreviewType
    {
        None = 0,
        Default = 1,
        Return = 2,
    }

    public void Show(IEnumerable<t_equip_item> pieces)
    {
        List<(Item Item, int Count)> yields = [];
        foreach (var piece in pieces)
        {
            // With None neither calculation runs, so the list stays empty and the empty
            // description appears.
            if (previewType == ExtractPreviewType.Default) CalculateItemExtractResult.DefulatExtractCalculate(piece, ref yields);
            else if (previewType == ExtractPreviewType.Return) CalculateItemExtractResult.ReturnExtractCalculate(piece, ref yields);
        }
        // Several pieces can yield the same item: entries of 3 and 2 for it become one row of 5.
        var sums = yields.GroupBy(static entry => entry.Item).Select(static same => (Item: same.Key, Count: same.Sum(static entry => entry.Count))).ToList();
        sums.Sort(ItemExtractUtil.Sorting);
        objEmptyPreviewDesc.Show(sums.Count == 0);
        using var slots = new PooledRows<UIItemExtractPreviewSlot>(_slots);
        foreach (var (item, count) in sums) slots.Next().SetData(item, previewType == ExtractPreviewType.Default ? TextExtension.GetText(AtMost, count) : $"{count}");
    }
}
