/*
 * Gathers the units that the player wants to add to each lane, shows their cost, and sends them
 * after a question. Card buttons call AddEncourageCount, which changes _encourageAddCount and
 * redraws through UpdateUI; OnClick_Encourage checks choice and purse, and Send passes the units
 * to the race. Counts are kept by lane number, while cards are matched to runners by their place
 * in RunnerInfos. A change of the race's state empties the counts, since the lanes may then belong
 * to others.
 */
using DB;
using Engine.UI;
using MultiGame;
using MultiGame.GuardianRun;
using UIExtension;
using RunnerInfo = Game.GuardianFestivalGameManager.GuardianRunnerInfo;

namespace Game;

/// <summary>Cheers runners on: gathers what the player adds to each lane, and asks once before it is sent.</summary>
public sealed partial class UIGuardianFestival_Encourage : UIComponent
{
    private const int NobodyChosen = 20000040, ClearQuestion = 20000050, NothingToClear = 20000051, LineText = 68500026, EndText = 68500027;

    [Authored] private RunnerCard[] _runnerCards = [];
    [Authored] private Image _encourageCostIcon_Image = null!;
    [Authored] private TextGraphic _encourageCost_Text = null!;
    [Authored] private Button _clearEncourage_Btn = null!;
    [Authored] private Button _encourage_Btn = null!;
    [Authored] private SceneObject _encourageConfirm_Obj = null!;
    [Authored] private TextGraphic _encourageConfirm_Desc_Text = null!;
    [Authored] private Button _encourageConfirm_OK_Btn = null!;
    [Authored] private Button _encourageConfirm_Cancel_Btn = null!;
    [Authored] private Button _encourageConfirm_Exit_Btn = null!;

    /// <summary>Units by lane; a lane without any is not there.</summary>
    private readonly Dictionary<int, int> _encourageAddCount = [];

    private static GuardianFestivalGameManager? Race => UIGuardianFestival.Race;

    private static eCostType CostType => GuardianFestivalGameManager.Rules?.CostType ?? eCostType.None;

    private static bool IsOpen => Race is { IsOpen: true };

    public void Init()
    {
        UpdateUI();
        HideEncourageConfirm();
        // Listening begins with the first opening of the tab and ends only when this object is
        // destroyed.
        Listen(true);
    }

    /// <summary>
    /// The cost of what is not sent yet: 3 units on one lane and 2 on another at a price of 10 make
    /// 50.
    /// </summary>
    public int GetAddEncourageCost() => _encourageAddCount.Values.Sum() * GuardianFestivalGameManager.UnitPrice;

    public void UpdateUI()
    {
        if (Race is not { ChannelState: { } state } race) return;
        var canPay = CanPay();
        for (var i = 0; i < _runnerCards.Length; i++)
        {
            // A place beyond the last runner gives null, as does the time of choosing, and the
            // card is then drawn empty.
            var runner = state.State == eGuardianRunChannelState.SELECTING_RUNNERS ? null : race.RunnerInfos.ElementAtOrDefault(i);
            _runnerCards[i].Show(runner, IsOpen, AddEncourageCount);
            // An empty card adds 0 and is never red, whatever is in the purse.
            _runnerCards[i].ShowAdded(Added(runner), runner is null || canPay);
        }
        ShowCost(canPay);
        _clearEncourage_Btn.Interactable = _encourage_Btn.Interactable = IsOpen;
    }

    /// <summary>The purse may have changed.</summary>
    public void SetEncourageCostValue()
    {
        // Works like UpdateUI but leaves runners, icons and button handlers alone; only the added
        // units and the cost are written again.
        var canPay = CanPay();
        if (Race is { ChannelState: { } state } race)
        {
            for (var i = 0; i < _runnerCards.Length; i++)
            {
                var runner = state.State == eGuardianRunChannelState.SELECTING_RUNNERS ? null : race.RunnerInfos.ElementAtOrDefault(i);
                _runnerCards[i].ShowAdded(Added(runner), runner is null || canPay);
            }
        }
        ShowCost(canPay);
    }

    /// <summary>Up to the most that one race takes; beyond it nothing happens.</summary>
    public void AddEncourageCount(int laneNumber, int addValue)
    {
        if (Race.Live() is not { } race) return;
        var price = GuardianFestivalGameManager.UnitPrice;
        // Units already on the runners and the new ones are priced here, and the gathered ones
        // come priced from GetAddEncourageCost. With a price of 10, 7 units placed, 3 gathered and
        // 2 new: (7 + 2) * 10 + 30 = 120.
        var total = (race.RunnerInfos.Sum(static runner => runner.encourageTotalCount) + addValue) * price + GetAddEncourageCost();
        // Exactly the maximum is still allowed. Without rules the comparison with null is false,
        // and no limit holds here.
        if (total > GuardianFestivalGameManager.Rules?.MaxEncouragement) return;
        // Taking away more than is there removes the lane: 1 and -5 give -4, which is not stored.
        // So each stored count is at least 1, and an empty dictionary means that nothing is
        // chosen.
        var count = _encourageAddCount.GetValueOrDefault(laneNumber) + addValue;
        if (count > 0) _encourageAddCount[laneNumber] = count;
        else _encourageAddCount.Remove(laneNumber);
        // The whole page is redrawn, because one lane's change moves the total cost and with it
        // the colour on the other cards.
        UpdateUI();
    }

    public void OnClick_ClearEncourage()
    {
        if (!IsOpen) return;
        if (GetAddEncourageCost() < 1) Global.UIManager.OpenMsgPopup(NothingToClear);
        else Global.UIManager.OpenMsgPopup(ClearQuestion, null, () =>
        {
            // The popup can outlive this component, so it is checked again when the answer comes.
            if (this) Clear();
        });
    }

    public void OnClick_Encourage()
    {
        if (!IsOpen) return;
        // The empty choice is asked about first; its cost would be 0, and the purse check alone
        // would not tell it apart.
        if (_encourageAddCount.Count == 0) Global.UIManager.OpenMsgPopup(NobodyChosen);
        else if (CanPay()) ShowEncourageConfirm();
        else ShopUtility.ShowBuyCostPopup(CostType);
    }

    public void ShowEncourageConfirm()
    {
        if (Race.Live() is not { } race) return;
        _encourageConfirm_Obj.SetActive(true);
        // Lines follow the order of the runners, not that in which lanes were chosen. Lanes count
        // from 0 inside and from 1 in the text, so lane 0 is written as 1.
        var lines = race.RunnerInfos.Where(runner => _encourageAddCount.ContainsKey(runner.laneNumber)).Select(runner => TextExtension.GetText(
            LineText, runner.laneNumber + 1, runner.entryNumber, RaceTexts.NameOf(runner.tblGuardian), _encourageAddCount[runner.laneNumber]));
        _encourageConfirm_Desc_Text.Text = string.Concat(lines.Select(static line => line + "\n")) + "\n" + TextExtension.GetText(EndText);
    }

    public void HideEncourageConfirm() => _encourageConfirm_Obj.SetActive(false);

    /// <summary>True when it only closed the question.</summary>
    public bool OnBackButton()
    {
        if (!_encourageConfirm_Obj.Active) return false;
        HideEncourageConfirm();
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _clearEncourage_Btn.OnClick.Set(OnClick_ClearEncourage);
        _encourage_Btn.OnClick.Set(OnClick_Encourage);
        _encourageConfirm_OK_Btn.OnClick.Set(Send);
        _encourageConfirm_Cancel_Btn.OnClick.Set(HideEncourageConfirm);
        _encourageConfirm_Exit_Btn.OnClick.Set(HideEncourageConfirm);
    }

    /// <summary>Behind another tab and the shop it goes on listening: the next race has other runners in its lanes.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Listen(false);
    }

    /// <summary>
    /// One method both adds and removes, so the two lists of events cannot come to differ. An event
    /// added here is also given up in OnDestroyed.
    /// </summary>
    private void Listen(bool on)
    {
        Global.EventTriggerManager?.Hear(on, QXEventTriggerType.GuardianFestivalStateChanged, OnChangeGuardianFestivalStatus);
        Global.EventTriggerManager?.Hear(on, QXEventTriggerType.Add, OnGuardianRunnerJoin);
    }

    /// <summary>What was not sent by then counts for nobody.</summary>
    private void OnChangeGuardianFestivalStatus(object[] args)
    {
        // The question closes only when cheering is no longer open, but the counts go at each
        // change of state. A question still open may thus stand over an empty choice, which Send
        // checks for.
        if (!IsOpen) HideEncourageConfirm();
        Clear();
    }

    private void OnGuardianRunnerJoin(object[] args)
    {
        // The Add event also brings other objects, and only a runner matters here. Its lane colour
        // can be read only once its body is there, so the cards are drawn again.
        if (args is [NetGuardianRunner, ..]) UpdateUI();
    }

    private void Clear()
    {
        _encourageAddCount.Clear();
        UpdateUI();
    }

    private void Send()
    {
        HideEncourageConfirm();
        // The counts may have been emptied while the question was open, and then nothing is sent.
        if (Race.Live() is not { } race || _encourageAddCount.Count == 0) return;
        // The race is told the cost, not the units: 3 units at a price of 10 go out as 30. ToArray
        // fixes the list now; left lazy, it would be read again after Clear and be empty.
        var sent = _encourageAddCount.Select(static lane => new Encouragement { LaneNumber = lane.Key, Amount = lane.Value * GuardianFestivalGameManager.UnitPrice }).ToArray();
        race.SetGuardianRunEncouragement(sent, isDone =>
        {
            // The answer comes later, when this component may be gone. After a refusal the counts
            // stay, so the player can try again.
            if (!isDone || !this) return;
            Clear();
            // Must follow Clear, which redraws the cards and so switches this effect off. Runners
            // and cards are paired by place, as in UpdateUI.
            foreach (var (runner, card) in race.RunnerInfos.Zip(_runnerCards))
                if (Array.Exists(sent, stake => stake.LaneNumber == runner.laneNumber)) card.ShowAddEncourageEffect();
        });
    }

    private int Added(RunnerInfo? runner) => runner is null ? 0 : _encourageAddCount.GetValueOrDefault(runner.laneNumber);

    /// <summary>
    /// Asks for the whole gathered cost at once, so the cards and the total turn red together.
    /// </summary>
    private bool CanPay() => RecordHost.Player.CheckPlayerGoods(CostType, GetAddEncourageCost());

    private void ShowCost(bool canPay)
    {
        _encourageCostIcon_Image.ShowSprite(Global.UIManager.GetCostIconSprite(CostType));
        (_encourageCost_Text.Text, _encourageCost_Text.Color) = (GetAddEncourageCost().ToString("N0"), canPay ? Palette.Text : Palette.Danger);
    }
}
