/*
 * Shows battle power, a short choice of stats and the skill points, and beside them a block for
 * each stat category. The blocks are built once at the start from UIStatCategoryOrder. Refresh
 * only sets a flag; the next frame clears it and renews both sides, so a burst of change events
 * costs one update.
 */
using System.Globalization;
using DB;
using Engine.UI;
using TBL.ClientOnlyTable;
using UIExtension;

namespace Game;

/// <summary>What matters most of the character's values, and beside it all of them by kind.</summary>
public sealed partial class UICharacterStatInfo : UIComponent
{
    private const int SkillPoints = 100086, OfAll = 150028;

    /// <summary>
    /// The order here is the order of the rows on the screen.
    /// </summary>
    private static readonly eStatType[] s_important =
    [
        eStatType.AttackPower, eStatType.Critical_Rate, eStatType.IgnoreDefense, eStatType.Give_Damage_Ratio,
        eStatType.Max_Hp, eStatType.DefensePower, eStatType.Take_Damage_Ratio,
    ];

    [Authored] private TextGraphic simpleBattlePower = null!;
    [Authored] private Transform _basicStats = null!;
    [Authored] private ScrollView scrollViewDetailInfo = null!;

    private readonly List<UICharacterStatCategory> _categories = [];
    /// <summary>
    /// Starts as true so that the first frame fills the page without a call to Refresh.
    /// </summary>
    private bool _isOutdated = true;

    /// <summary>With the next frame, however often it is called before.</summary>
    public void Refresh() => _isOutdated = true;

    protected override void OnStarted()
    {
        using var kinds = new PooledRows<UICharacterStatCategory>(scrollViewDetailInfo.Content);
        // Rows with a sort order of 0 or less are left out. The rest are grouped by category in
        // ascending order, and within a group the stats keep the order of the table.
        foreach (var kind in UIStatCategoryOrder.Array_.Where(static row => row.CategoryTypeSortOrder > 0).GroupBy(static row => row.StatCategoryType).OrderBy(static kind => kind.Key))
        {
            _categories.Add(kinds.Next());
            // The last row of a group supplies the icon and name for the whole block.
            _categories[^1].SetData(kind.Last(), [.. kind.Select(static row => row.Type)], scrollViewDetailInfo);
        }
    }

    protected override void OnFrame()
    {
        if (!_isOutdated) return;
        _isOutdated = false;
        RefreshBasicStat();
        foreach (var category in _categories) category.RefreshStat();
    }

    private void RefreshBasicStat()
    {
        var player = RecordHost.Player;
        simpleBattlePower.Text = player.battlePower.value.ToString("n0", CultureInfo.InvariantCulture);
        using var rows = new PooledRows<UICharacterStat>(_basicStats);
        foreach (var type in s_important) rows.Next().SetPlayerCharacterStat(type);
        // Skill points are no stat with a row, so their text is put together here, the remaining
        // ones before the total.
        rows.Next().SetBasicStat(SkillPoints, TextExtension.GetText(OfAll, player.GetRemainSkillPoint(), player.GetTotalSkillPoint()));
    }
}
