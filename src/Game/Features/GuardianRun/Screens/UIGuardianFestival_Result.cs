/*
 * Lists the player's race results with the total reward, the highest reward and the hit ratio.
 * Init hooks the two buttons and asks the race manager for the results; the answer comes through a
 * callback that redraws the list. The manager owns the results and the stat, and this screen only
 * remembers which stat it drew last. OnFrame compares the two, so results fetched elsewhere show
 * up here as well.
 */
using DB.festival;
using Engine.UI;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>What came of the player's encouragement, the latest race first.</summary>
public sealed partial class UIGuardianFestival_Result : UIComponent
{
    private const float SecondsBetweenLooks = 5;

    [Authored] private ScrollView _result_Scroll = null!;
    [Authored] private Transform _resultList_Transform = null!;
    [Authored] private Image _rewardTotalCountIcon_Image = null!;
    [Authored] private TextGraphic _rewardTotalCount_Text = null!;
    [Authored] private Image _rewardMaxRecordIcon_Image = null!;
    [Authored] private TextGraphic _rewardMaxRecord_Text = null!;
    [Authored] private TextGraphic _rewardHitRatio_Text = null!;
    [Authored] private Button _rewardListRefresh_Btn = null!;
    [Authored] private Button _rewardArrangement_Btn = null!;
    [Authored] private SceneObject _rewardEmpty_Obj = null!;

    /// <summary>Passes also while another tab or the shop is in front.</summary>
    private double _nextLook;

    /// <summary>Comes with the results that are listed.</summary>
    private t_guardian_run_pc_stat? _shown;

    private static GuardianFestivalGameManager? Race => UIGuardianFestival.Race;

    public void Init()
    {
        using (new PooledRows<RaceResultRow>(_resultList_Transform)) { }
        _rewardEmpty_Obj.SetActive(false);
        _rewardListRefresh_Btn.OnClick.Set(OnClick_RewardListRefresh);
        _rewardArrangement_Btn.OnClick.Set(OnClick_RewardArrangement);
        GetGuardianRunEncouragementResults(false);
    }

    /// <summary>
    /// Without force the manager may answer at once from what it holds. An answer from the server
    /// can come after this screen is gone, hence the test of this in the callback.
    /// </summary>
    public void GetGuardianRunEncouragementResults(bool force) => Race.Live()?.GetGuardianRunEncouragementResults(force, isKnown =>
    {
        if (isKnown && this) UpdateUI(true);
    });

    public void UpdateUI(bool initScroll)
    {
        if (Race.Live() is not { } race) return;
        // Remembered before drawing, or OnFrame would see a difference and redraw every frame.
        _shown = race.ResultStat;
        var total = 0L;
        using (var rows = new PooledRows<RaceResultRow>(_resultList_Transform))
        {
            foreach (var result in race.EncourageResult)
            {
                // A guardian that lacks a table row or a place in the run sequence gets no line
                // and adds nothing to the total.
                if (!GuardianRow.Map_.TryGetValue(result.guardian_id, out var guardian) || GuardianFestivalGameManager.FindEntry(result.guardian_id) is not { } entry) continue;
                total += result.reward_amount;
                rows.Next().Show(result.play_index, entry.EntryNumber, RaceTexts.NameOf(guardian), GuardianFestivalGameManager.UnitsOf(result.amount), result.reward_amount);
            }
        }
        _rewardEmpty_Obj.SetActive(race.EncourageResult.Count == 0);
        var coin = Global.UIManager.GetCostIconSprite(GuardianFestivalGameManager.Rules?.CostType ?? eCostType.None);
        _rewardTotalCountIcon_Image.ShowSprite(coin);
        _rewardMaxRecordIcon_Image.ShowSprite(coin);
        _rewardTotalCount_Text.Text = total.ToString("N0");
        _rewardMaxRecord_Text.Text = (race.ResultStat?.high_reward_amount ?? 0).ToString("N0");
        // Three hits in eight encouragements give 37.50%. Without a stat, or with a count of zero,
        // the ratio is 0 and nothing is divided.
        var hits = race.ResultStat is { encouragement_count: > 0 } stat ? stat.reward_hit_count * 100.0 / stat.encouragement_count : 0;
        _rewardHitRatio_Text.Text = $"{hits:0.00}%";
        if (initScroll) _result_Scroll.VerticalPosition = 1;
    }

    public void OnClick_RewardListRefresh()
    {
        GetGuardianRunEncouragementResults(true);
        // Counts from the press, not from the answer, so a slow reply does not lengthen the wait.
        _nextLook = Clock.RealTime + SecondsBetweenLooks;
    }

    public void OnClick_RewardArrangement() => Race.Live()?.ArrangementGuardianRunRewards(isDone =>
    {
        // The manager has just emptied its list and marked it as up to date, so this unforced call
        // redraws without asking the server again.
        if (isDone && this) GetGuardianRunEncouragementResults(false);
    });

    protected override void OnFrame()
    {
        RefreshBtnInteractable();
        // The race fetches them, too, to tell who has won.
        if (Race.Live() is { } race && race.ResultStat != _shown) UpdateUI(false);
    }

    private void RefreshBtnInteractable() => _rewardListRefresh_Btn.Interactable = Clock.RealTime >= _nextLook;
}
