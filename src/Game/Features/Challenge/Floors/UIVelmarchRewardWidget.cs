/*
 * Shows rewards in two settings: after a floor in the game, with a countdown, and after a sweep
 * from the lobby, with a single confirm button. Either SetReward method fills the page through
 * Fill and stores what follows in _then. Buttons, back and the end of time all finish in EndWith,
 * which answers once, runs the next step and closes. UIVelmarchHUD watches IsAnswered and opens
 * the page again if it went away without an answer.
 */
using Engine.UI;
using OutGame;
using TBL.PveVelmarch;
using UIExtension;

namespace Game;

/// <summary>What a floor has brought, or many at once. In the game it goes on by itself after a while.</summary>
public sealed partial class UIVelmarchRewardWidget : UIPopup
{
    private const int SweepTitle = 43000210, FloorTitle = 43000330, Seconds = 43000270, LeaveQuestion = 4100100;

    [Authored] private float _autoNextRemainTime = 5;
    [Authored] private float _lastFloorExitTime = 10;
    [Authored] private TextGraphic _title_text = null!;
    [Authored] private RewardSummary _rewards = null!;
    [Authored] private SceneObject _remaintime_obj = null!;
    [Authored] private TextGraphic _remaintime_text = null!;
    [Authored] private Button _out_btn = null!;
    [Authored] private Button _justenter_btn = null!;
    [Authored] private Button _confirm_btn = null!;

    private bool _isInGame, _waitOutConfirm, _isLastFloor;
    private float _remainTime;
    private int _shownSeconds = -1;

    /// <summary>What the character has not taken yet.</summary>
    private List<RewardInfo> _brought = [];
    /// <summary>
    /// Runs when the player goes on. Quitting passes another action instead.
    /// </summary>
    private Action? _then;

    /// <summary>The player has gone on or left, or his time was over.</summary>
    public bool IsAnswered { get; private set; }

    public void SetRewardListInGame(bool isSweep, int clearFloor, List<RewardInfo> rewardList, Action onNextStage)
    {
        // Must be known before Fill, which hides the button for the next floor on the last one.
        _isLastFloor = clearFloor >= Floor.Array_.Max(static floor => floor.ID);
        Fill(true, rewardList, onNextStage);
        _title_text.SetText(isSweep ? SweepTitle : FloorTitle, clearFloor);
        _remainTime = _isLastFloor ? _lastFloorExitTime : _autoNextRemainTime;
        ShowTime();
    }

    public void SetRewardListOutGame(List<RewardInfo> rewardList, Action? onConfirm)
    {
        Fill(false, rewardList, onConfirm);
        _title_text.SetText(SweepTitle);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // Time stands still while the question about leaving is open. Outside the game there is no
        // countdown at all.
        if (!_isInGame || _waitOutConfirm || IsAnswered) return;
        _remainTime -= deltaTime;
        if (_remainTime > 0) ShowTime();
        else GoOn();
    }

    /// <summary>A player who wants to leave has time to think about it.</summary>
    public void OnClick_Out()
    {
        // Nothing follows the last floor, so leaving needs no question.
        if (_isLastFloor)
        {
            GotoQuit();
            return;
        }
        _waitOutConfirm = true;
        // The first answer lets the countdown run on from where it stopped, the second leaves.
        Global.UIManager.OpenMsgPopup(LeaveQuestion, () => _waitOutConfirm = false, GotoQuit);
    }

    public void OnClick_JustEnter() => GotoNextStage();

    public void OnClick_Confirm() => GotoNextStage();

    /// <summary>After a sweep it only closes.</summary>
    public void OnBackButton()
    {
        // Without this, back would start the floor that was to follow the sweep.
        if (!_isInGame) _then = null;
        GoOn();
    }

    public void GotoNextStage() => EndWith(_then);

    public void GotoQuit() => EndWith(static () => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone());

    protected override void OnStarted()
    {
        base.OnStarted();
        _out_btn.OnClick.Set(OnClick_Out);
        _justenter_btn.OnClick.Set(OnClick_JustEnter);
        _confirm_btn.OnClick.Set(OnClick_Confirm);
    }

    /// <summary>No floor follows the last one.</summary>
    private void GoOn()
    {
        if (_isInGame && _isLastFloor) GotoQuit();
        else GotoNextStage();
    }

    /// <summary>Whatever comes first, and only once, or a floor would be left out.</summary>
    private void EndWith(Action? then)
    {
        if (IsAnswered) return;
        // Set before the next step and the closing: a call that comes back here ends above, and
        // UIVelmarchHUD finds the answer once the page is gone.
        IsAnswered = true;
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live() is { } game) _brought.ForEach(game.TakeReward);
        then?.Invoke();
        OnClose(false);
    }

    /// <summary>
    /// In the game _brought stays empty, because VelmarchGameManager has taken the rewards before
    /// the page opens; they would be taken twice. After a sweep they wait here for EndWith.
    /// </summary>
    private void Fill(bool isInGame, List<RewardInfo> rewards, Action? then)
    {
        (_isInGame, _waitOutConfirm, IsAnswered, _brought, _then) = (isInGame, false, false, isInGame ? [] : rewards, then);
        _rewards.Show(rewards);
        _remaintime_obj.SetActive(isInGame);
        _out_btn.Show(isInGame);
        _justenter_btn.Show(isInGame && !_isLastFloor);
        _confirm_btn.Show(!isInGame);
    }

    private void ShowTime()
    {
        // Rounds to the nearest second, and halves to the even one: 3.5 reads 4, 2.5 reads 2, and
        // 0.4 already reads 0.
        var seconds = (int)MathF.Round(_remainTime, MidpointRounding.ToEven);
        if (seconds != _shownSeconds) _remaintime_text.SetText(Seconds, _shownSeconds = seconds);
    }
}
