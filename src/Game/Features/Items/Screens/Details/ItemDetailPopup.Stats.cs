/*
 * Lists the stats of a piece and, if asked, sets them against what the player wears in the same
 * slot. Begin calls HideStats first, so the verdict and losses of the last item are gone when
 * ShowStats makes no comparison.
 */
using DB;
using DB.game;

namespace Game;

public sealed partial class ItemDetailPopup
{
    [Authored] private ItemDetailVerdict _verdict = null!;

    [Authored] private Transform itemBaseOptionDescTransform = null!;

    /// <summary>What the worn piece has and this one lacks.</summary>
    [Authored] private Transform _lostStats = null!;

    /// <param name="isCompared">With what the player wears in its place, unless it is this piece.</param>
    private void ShowStats(t_equip_item piece, bool isCompared)
    {
        var worn = RecordHost.Player.equipment.Find(other => other.GetEquipSlot() == piece.GetEquipSlot());
        // An empty slot still counts as a comparison, and the verdict then gets null for the worn
        // piece.
        isCompared &= worn is null || worn.item_uid != piece.item_uid;
        if (isCompared) _verdict.SetData(piece, worn);
        using var lines = ItemDetailPopupDesc.Below(itemBaseOptionDescTransform);
        using var lost = ItemDetailPopupDesc.Below(_lostStats);
        foreach (var type in Const.ItemEnchant.StatTypes)
        {
            var basic = CharUtil.GetWrittenOptionValue(piece, 0, type);
            var value = CharUtil.GetWrittenOptionValue(piece, piece.enchant_level, type);
            var wornValue = CharUtil.GetWrittenOptionValue(worn, worn?.enchant_level ?? 0, type);
            if (basic != 0 || value != 0)
            {
                var line = lines.Next();
                // Comes before SetAddValue and SetChange because it clears what they write. With
                // 100 unenchanted, 130 now and 150 worn, the line tells 130, (+30) and -20.
                line.SetItemDesc(type, value, isCompared && value > wornValue);
                line.SetAddValue(type, value - basic);
                if (isCompared) line.SetChange(type, value - wornValue);
            }
            else if (isCompared && wornValue != 0)
            {
                var line = lost.Next();
                line.SetItemDesc(type, 0, false);
                line.SetChange(type, -wornValue);
            }
        }
        // Has to be read before the rows are disposed at the end of the method.
        _lostStats.Show(lost.Count > 0);
    }

    private void HideStats()
    {
        _verdict.Show(false);
        _lostStats.Show(false);
        ItemDetailPopupDesc.Below(itemBaseOptionDescTransform).Dispose();
    }
}
