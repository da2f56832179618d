/*
 * Shows the rewards of a mode in tabs, together with the player's standing and the time left in
 * the season. A derived popup builds its tabs and hands them to Show, which wires the toggles and
 * opens the first tab. SelectTab then swaps the rows, and OnUpdate keeps the season text current.
 */
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>What the points and ranks of a mode bring, and where the player stands.</summary>
public abstract partial class UIPvpRewardList : UIPopup
{
    private const int SeasonText = 40000056;

    [Authored] private Toggle[] linkTabs = null!;
    [Authored] private ListView mLoopListView = null!;
    [Authored] private TextGraphic linkRankingLabel = null!;
    [Authored] private TextGraphic linkSeasonEnd = null!;
    [Authored] private TextGraphic linkCommentTable = null!;

    private Tab[] _tabs = [];
    private PvpReward[] _shown = [];
    private DateTime seasonEndTime;
    /// <summary>
    /// Minutes written last; a season still running gives 0 or more, so -1 makes the first refresh
    /// write the text.
    /// </summary>
    private long _shownMinutes = -1;

    /// <param name="standing">Where the player stands.</param>
    /// <param name="comment">A message that explains the rewards.</param>
    protected readonly record struct Tab(string standing, int comment, PvpReward[] rewards);

    public void SelectTab(int index)
    {
        // Set before the list is shown, because the row callback reads this field by index.
        _shown = _tabs[index].rewards;
        linkRankingLabel.Text = _tabs[index].standing;
        linkCommentTable.Text = TextExtension.GetMessageText(_tabs[index].comment);
        mLoopListView.Show<UIPVPCrimsonRewardSlot>(_shown.Length, (row, i) => row.Init(_shown[i]), fromTop: true);
        // Index 0 is already in view as the list starts from the top, and -1 means that no row is
        // marked.
        if (Array.FindIndex(_shown, static row => row.IsPresent) is > 0 and var present) mLoopListView.MoveTo(present);
        RefreshSeason();
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        RefreshSeason();
    }

    protected void Show(DateTime seasonEnd, params Tab[] tabs)
    {
        (seasonEndTime, _tabs) = (seasonEnd, tabs);
        foreach (var (i, tab) in linkTabs.Index())
        {
            tab.OnValueChanged.Set(isOn =>
            {
                // The toggle that goes off reports too and must not select its tab.
                if (isOn) SelectTab(i);
            });
        }
        // Set silently so that the handler does not run; the next call selects the tab once.
        linkTabs[0].SetSilently(true);
        SelectTab(0);
    }

    /// <summary>The best rank that the player ever had.</summary>
    protected static int BestRank(eContentsInfoType type) => RecordHost.Player.contents_info.Find(known => known.type == type)?.value is > 0 and var rank ? rank : RankManager.NoRank;

    /// <summary>A rank in a sentence; a dash for none.</summary>
    protected static string Standing(int text, int? rank) => TextExtension.GetText(text, UIPVPCrimsonBattleScene.GetRankTextOnlyNumber(rank ?? RankManager.NoRank));

    private void RefreshSeason()
    {
        var left = seasonEndTime - NetworkDevice.Now;
        var minutes = (long)left.TotalMinutes;
        // The text has no seconds, so it is rebuilt when the whole minutes change and not in each
        // frame.
        if (minutes == _shownMinutes) return;
        _shownMinutes = minutes;
        linkSeasonEnd.Text = TextExtension.GetText(SeasonText, left.Days, left.Hours, left.Minutes);
    }
}
