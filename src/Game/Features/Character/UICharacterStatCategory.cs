/*
 * Heads a block with the icon and name of a stat category and fills it with one expandable row for
 * each stat. SetData builds the rows and keeps them, so that RefreshStat can renew the values
 * without building again.
 */
using Engine.UI;
using TBL.ClientOnlyTable;
using UIExtension;

namespace Game;

/// <summary>All values of a kind.</summary>
public sealed partial class UICharacterStatCategory : UIComponent
{
    [Authored] private Image imgCategoryIcon = null!;
    [Authored] private TextGraphic txtCategoryName = null!;
    [Authored] private Transform tfStatRoot = null!;

    private readonly List<UICharacterDetailStat> _stats = [];

    public void SetData(UIStatCategoryOrder kind, List<eStatType> stats, ScrollView list)
    {
        imgCategoryIcon.ShowSprite(Global.UIManager.GetIconSprite(kind.StatCategoryIcon, true));
        txtCategoryName.Text = TextExtension.GetText(kind.CategoryTypeNameID);
        using var rows = new PooledRows<UICharacterDetailStat>(tfStatRoot);
        foreach (var type in stats)
        {
            // Rows are only added to the list, so SetData is meant for one call per block.
            _stats.Add(rows.Next());
            _stats[^1].SetStat(type, list);
        }
    }

    public void RefreshStat()
    {
        foreach (var stat in _stats) stat.RefreshStat();
    }
}
