/*
 * Shows the achievements of one category at a time, with tabs, a button that claims all and a bar
 * of the total progress. Opening builds the tabs and chooses one; its toggle calls UpdateUI, which
 * fills _shown and the rows in the same order. A change event refreshes the existing rows where
 * they stand, while a claim sorts the list anew through UpdateUI. Both ways end in UpdateNews,
 * which redraws the signs, the button and the total.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.AchievementTable;

namespace Game;

/// <summary>All achievements by category: first what can be claimed, last what has been.</summary>
public sealed partial class UIAchievePage : UIScene
{
    [Authored] private Transform _categoryToggleList = null!;
    [Authored] private Rect _achieveSlotList = null!;
    [Authored] private ScrollView _achieveSlotListScrollRect = null!;
    [Authored] private Button _rewardAllBtn = null!;
    [Authored] private Slider totalProgress_Slider = null!;
    [Authored] private TextGraphic totalProgress_Text = null!;

    private readonly List<AchieveTab> _tabs = [];
    /// <summary>
    /// In the order of the rows on screen: an index here is also the child index under
    /// _achieveSlotList, which SelectAchievement relies on. Held is null where the player has no
    /// record of the achievement.
    /// </summary>
    private readonly List<(Achievement Row, t_achievement? Held)> _shown = [];
    private eAchievementCategory _curCategory = eAchievementCategory.None;

    private static List<t_achievement> Held => RecordHost.Player.achievement;

    /// <summary>Shows a category, and in it an achievement.</summary>
    public void SelectAchievement(eAchievementCategory achievementCategory_, int id_)
    {
        // Choosing the tab runs UpdateUI through its toggle, so _shown holds this category when it
        // is searched below. A category without a tab leaves the list as it is.
        _tabs.Find(tab => tab.Category == achievementCategory_)?.Choose();
        // Row 0 is already at the top and −1 means that the id is not in the list, so neither
        // needs scrolling.
        if (_shown.FindIndex(shown => shown.Row.AchievementID == id_) is not (> 0 and var index)) return;
        // The rows have just been filled; their positions are measured below, so the layout has to
        // run first.
        Canvas.UpdateAll();
        var (list, row) = (_achieveSlotList, _achieveSlotList.GetChild(index));
        // How far the row lies below the first one, in the list's own coordinates. Y grows
        // upwards, so a lower row gives a positive distance.
        var way = list.ToLocal(list.GetChild(0).Position).Y - list.ToLocal(row.Position).Y;
        // Never moves further than the part of the list that does not fit. With a list of 1000 and
        // a viewport of 600, a row 700 down moves it by 400 only; a list shorter than the viewport
        // does not move.
        list.AnchoredPosition += new System.Numerics.Vector2(0, Math.Min(way, Math.Max(0, list.Height - _achieveSlotListScrollRect.Viewport.Height)));
    }

    public void UpdateUI(eAchievementCategory category)
    {
        _curCategory = category;
        _shown.Clear();
        // Sorted by state, then by id, so that equal states keep a fixed order. An unfinished 10,
        // a claimed 5 and a completed but unclaimed 30 are listed as 30, 10, 5.
        _shown.AddRange(Achievement.Array_.Where(row => row.Category == category).Select(static row => (row, Find(row))).OrderBy(static shown => OrderOf(shown.Item2)).ThenBy(static shown => shown.row.AchievementID));
        using (var rows = new PooledRows<AchieveSlot>(_achieveSlotList))
            foreach (var (row, held) in _shown)
                rows.Next().SetAchieveInfo(row, held?.level ?? 0, held is { is_completed: true }, held is { is_reward: true }, held?.count ?? 0, () => UpdateUI(category));
        _achieveSlotListScrollRect.VerticalPosition = 1;
        UpdateNews();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _rewardAllBtn.OnClick.Set(() => OnClick_RewardAll().LeaveRunning());
        InitToggles();
        Global.EventTriggerManager.AddListener(OnAchievementChange, QXEventTriggerType.AchievementChange);
    }

    protected override void OnDestroyed()
    {
        // The manager can be null by the time the page is destroyed, hence the check that opening
        // does without.
        Global.EventTriggerManager?.DetachListener(OnAchievementChange, QXEventTriggerType.AchievementChange);
        base.OnDestroyed();
    }

    private static t_achievement? Find(Achievement row) => Held.Find(held => held.achievement_id == row.AchievementID);

    /// <summary>
    /// Claimed is tested first, because a claimed record can be completed too and would otherwise
    /// go to the top. No record counts the same as an unfinished one.
    /// </summary>
    private static int OrderOf(t_achievement? held) => held switch
    {
        { is_reward: true } => 2,
        { is_completed: true } => 0,
        _ => 1,
    };

    /// <summary>
    /// A record whose id is not in the table has a null category here, which equals none, so it
    /// raises no sign.
    /// </summary>
    private static bool HasReward(eAchievementCategory category) =>
        Held.Exists(held => held is { is_completed: true, is_reward: false } && Achievement.Map_.GetValueOrDefault(held.achievement_id)?.Category == category);

    /// <summary>
    /// Choosing a tab at the end is what first fills the list: the first tab with a waiting reward,
    /// or else the first of all. Without any tab nothing is chosen.
    /// </summary>
    private void InitToggles()
    {
        _tabs.Clear();
        using (var tabs = new PooledRows<AchieveTab>(_categoryToggleList))
            foreach (var category in Enum.GetValues<eAchievementCategory>())
            {
                // A category without achievements gets no tab; otherwise its first row in the
                // table lends the tab its icon and name.
                if (category == eAchievementCategory.None || Array.Find(Achievement.Array_, row => row.Category == category) is not { } first) continue;
                var tab = tabs.Next();
                tab.Fill(first, UpdateUI);
                _tabs.Add(tab);
            }
        (_tabs.Find(static tab => HasReward(tab.Category)) ?? _tabs.FirstOrDefault())?.Choose();
    }

    private void OnAchievementChange(object[] args)
    {
        // Their order stays, so that nothing moves away from under the pointer. The page may lie behind the shop.
        foreach (var row in _achieveSlotList.Owner.GetComponentsInChildren<AchieveSlot>(includeInactive: true)) row.Refresh();
        UpdateNews();
    }

    private void UpdateNews()
    {
        foreach (var tab in _tabs) tab.ShowNew(HasReward(tab.Category));
        _rewardAllBtn.Interactable = RecordHost.Player.IsRewardsAchievement();
        UpdateTotalProgress();
    }

    /// <summary>Levels come by themselves, so they do not count.</summary>
    private void UpdateTotalProgress()
    {
        var (done, total) = (0, 0);
        foreach (var row in Achievement.Array_)
        {
            if (row.Category is eAchievementCategory.LevelUp or eAchievementCategory.None) continue;
            total += row.TypeAmount.Length;
            // The level counts the finished steps, and the last one is added when the achievement
            // is completed and its reward taken. With three amounts and level 2, that is 2 of 3
            // while the reward waits and 3 of 3 afterwards.
            if (Find(row) is { } held) done += held.level + (held is { is_completed: true, is_reward: true } ? 1 : 0);
        }
        // At least 1, so that the bar keeps a valid range when nothing counts; the text then still
        // says 0 / 0.
        totalProgress_Slider.Max = Math.Max(1, total);
        totalProgress_Slider.Value = done;
        totalProgress_Text.Text = $"{done} / {total}";
    }

    private async Task OnClick_RewardAll()
    {
        // A completed achievement is left out when its table row is missing or does not have
        // IsAllClear, so the button may leave some rewards to be claimed one by one.
        var claimed = Held.FindAll(static held => held is { is_completed: true, is_reward: false } && Achievement.Map_.GetValueOrDefault(held.achievement_id) is { IsAllClear: true });
        // The page may be destroyed while the claim is under way, so it is checked before the
        // redraw. UpdateUI then moves the claimed rows to the end.
        if (await AchievementRewards.Claim([.. claimed.Select(static held => held.achievement_id)], all: true) && this) UpdateUI(_curCategory);
    }
}
