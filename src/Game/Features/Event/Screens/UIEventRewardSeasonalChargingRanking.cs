/*
 * Draws the ranking and the reward tiers from the group's table row and from what Manager holds,
 * then the player's own rank and amount. Manager also keeps the time of the next update. Until
 * then a countdown stands in place of the refresh button, and OnFrame redraws it when the second
 * changes.
 */
using System.Globalization;
using DB;
using DB.game.ranking;
using Engine.UI;
using TBL.EventReward;
using UIExtension;

namespace Game;

/// <summary>Who has bought or spent the most, and what the ranks bring at the end.</summary>
public sealed partial class UIEventRewardSeasonalChargingRanking : UIEventRewardBasePage
{
    private const int Bought = 66001011, Spent = 66001012, YouBought = 66001015, YouSpent = 66001016, Unranked = 66001027, NextCount = 66001033;

    [Authored] private Button _refreshBtn = null!;
    [Authored] private TextGraphic _refreshTimeText = null!;
    [Authored] private TextGraphic _amountTitleText = null!;
    [Authored] private SceneObject _noRankingObj = null!;
    [Authored] private ListView _rankingScrollView = null!;
    [Authored] private ListView _rewardScrollView = null!;
    [Authored] private TextGraphic _myInfoTitleText = null!;
    [Authored] private TextGraphic _myRankingText = null!;
    [Authored] private TextGraphic _myInfoText = null!;

    private ChargingRankingRewardInfo[] _tiers = [];
    private List<t_event_ranking> _eventRankingList = [];
    /// <summary>
    /// The whole second at which the countdown was last drawn; OnFrame compares against it.
    /// </summary>
    private int _secondShown = int.MinValue;

    /// <summary>
    /// Falls to zero and below once the update time has passed.
    /// </summary>
    private static int SecondsLeft => Manager.rankingUpdateTime - (int)Clock.RealTime;

    protected override void _SetRewardInfo(bool resetPos_)
    {
        // Without a row or without tiers the page stops here and leaves its contents as they were.
        if (SeasonalChargingRanking.Map_.GetValueOrDefault(Group) is not { Tiers: { Length: > 0 } tiers } row) return;
        _tiers = tiers;
        // Decides both titles: ChargingCash speaks of buying, any other type of spending.
        var isBought = row.SeasonalChargingRankingType == eChargingAccumulationType.ChargingCash;
        // Has to come before the lists are shown, since the row count, the empty notice and the
        // search for the player's own rank all read this list.
        Manager.GetEventRankingList(_eventManageInfo!.event_id, ref _eventRankingList);
        _amountTitleText.SetText(isBought ? Bought : Spent);
        _rankingScrollView.Show<UIEventRewardRankingSlot>(_eventRankingList.Count, (slot, index) => slot.SetData(_eventRankingList[index]), fromTop: true);
        _rewardScrollView.Show<UIEventRewardRankingRewardSlot>(_tiers.Length, (slot, index) => slot.SetData(_tiers[index]), fromTop: true);
        _noRankingObj.SetActive(_eventRankingList.Count == 0);

        _myInfoTitleText.SetText(isBought ? YouBought : YouSpent);
        // A player who isn't in the list has no entry here and gets the unranked text instead of a
        // number.
        var own = _eventRankingList.Find(static rank => rank.character_uid == RecordHost.Player.character_uid);
        _myRankingText.Text = own?.rank.ToString(CultureInfo.InvariantCulture) ?? TextExtension.GetText(Unranked);
        _myInfoText.Text = Manager.GetEventRecordValue(_eventManageInfo.event_id).ToString(CultureInfo.InvariantCulture);
        _refreshBtn.OnClick.Set(static () => Manager.RefreshEventRankingList(true));
        // Somebody has just paid, and wants to see where that brings him.
        if (Manager.needRefreshranking) Manager.RefreshEventRankingList(true);
        ShowRefresh();
    }

    protected override void OnFrame()
    {
        if (_eventManageInfo != null && (int)Clock.RealTime != _secondShown) ShowRefresh();
    }

    private void ShowRefresh()
    {
        _secondShown = (int)Clock.RealTime;
        var left = SecondsLeft;
        // Seconds are whole, so exactly one of button and countdown is visible. At 125 the text
        // gets 2 and 5; at 0 the button takes over.
        _refreshBtn.Show(left < 1);
        _refreshTimeText.Show(left > 0);
        if (left > 0) _refreshTimeText.Text = TextExtension.GetText(NextCount, left / 60, left % 60);
    }
}
