/*
 * Shows what each ranking rewards, in a popup with two levels of tabs. Open wires the group tabs
 * and forces the first on; ShowTabs then fills the kind tabs with table rows and forces the first
 * of those; ShowRows finally lists the rewards. Each level hands its rows to the next through the
 * closures it sets, so no field holds the current choice.
 */
using Engine.UI;
using TBL.Ranking;
using TBL.RewardTable;
using TBL.Title;
using UIExtension;

namespace Game;

/// <summary>What the rankings bring, by their kinds.</summary>
public sealed partial class UITotalRankingBenefitPopup : Component
{
    private const int RewardsText = 44000370;

    /// <summary>Battles, characters, dungeons, guilds; in each, the kinds as the tabs show them.</summary>
    private static readonly ContentsType[][] s_kinds =
    [
        [ContentsType.PvpCrimsonBattle_DailyRank, ContentsType.PvpHonor_SeasonRank, ContentsType.PVPKillCount_DailyRank],
        [ContentsType.BattlePower_DailyRank, ContentsType.ItemLevel_DailyRank],
        [ContentsType.BossKills_DailyRank],
        [ContentsType.GuildPoint_DailyRank, ContentsType.GuildBattlePower_DailyRank],
    ];

    [Authored] private TextGraphic textTitle = null!;
    [Authored] private QXToggle[] _tabs = null!;
    [Authored] private QXToggle[] _kindTabs = null!;
    [Authored] private ScrollView linkScrollBenefit = null!;
    [Authored] private Button linkBtnClose = null!;

    public bool IsActive => Owner.Active;

    public void Open()
    {
        linkBtnClose.OnClick.Set(Close);
        for (var i = 0; i < _tabs.Length; i++)
        {
            // Taken out of the loop because the closure runs later, when i has already moved past
            // the last tab. Each tab needs a group of its own in s_kinds, or this index fails.
            var kinds = s_kinds[i];
            _tabs[i].OnValueChanged.Set(isOn => ShowTabs(isOn, kinds));
        }
        Owner.SetActive(true);
        _tabs[0].SetForced(true);
    }

    public void Close() => Owner.SetActive(false);

    private void ShowTabs(bool isOn, ContentsType[] kinds)
    {
        if (!isOn) return;
        for (var i = 0; i < _kindTabs.Length; i++)
        {
            _kindTabs[i].Show(i < kinds.Length);
            // A group with fewer kinds than tabs hides the rest: dungeons have one kind, so just
            // tab 0 stays.
            if (i >= kinds.Length) continue;
            var rows = Array.FindAll(Ranking.Array_, row => row.ContentsType == kinds[i]);
            _kindTabs[i].SetText(NameOf(rows));
            _kindTabs[i].OnValueChanged.Set(isChosen => ShowRows(isChosen, rows));
        }
        _kindTabs[0].SetForced(true);
    }

    private void ShowRows(bool isOn, Ranking[] ranks)
    {
        if (!isOn) return;
        textTitle.Text = TextExtension.GetText(RewardsText, NameOf(ranks));
        // A rank whose Reward_ID has no fixed reward is skipped before Next is called, so it takes
        // up no row.
        using (var rows = new PooledRows<UIPVPCrimsonRewardSlot>(linkScrollBenefit.Content))
            foreach (var row in ranks)
                if (FixedReward.Map_.TryGetValue(row.Reward_ID, out var reward))
                    rows.Next().Init(new PvpReward($"{UIPVPCrimsonBattleScene.GetRankRangeText(row.Rank_Min, row.Rank_Max)}   {TitleTable.Find(reward.TitleID).GetTitleColorName()}", row.Reward_ID));
        linkScrollBenefit.VerticalPosition = 1;
    }

    /// <summary>
    /// The rows passed in belong to one kind, so the first can name them; without rows the name is
    /// empty.
    /// </summary>
    private static string NameOf(Ranking[] ranks) => ranks is [var first, ..] ? TextExtension.GetText(first.ContentsMsgID) : "";
}
