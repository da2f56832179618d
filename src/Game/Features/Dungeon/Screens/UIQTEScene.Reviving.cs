/*
 * Handles the fall and revival of the own player while the scene is open. BeginReviving listens
 * for changes of the revive state and applies the present one; SetReviveState then chooses the
 * visible parts and resets the timers. UpdateReviving, called each frame, moves the gauge or the
 * countdown, and the latter ends in Revive, which the buttons call too. EndReviving stops the
 * listening.
 */
using Engine.UI;

namespace Game;

// While the scene is open it says what the part for the fallen says otherwise.
public sealed partial class UIQTEScene
{
    [Authored] private SceneObject _dead_object = null!;
    [Authored] private TextGraphic _deadstate_text = null!;
    [Authored] private TextGraphic _deadcomment_text = null!;
    [Authored] private SceneObject _revivegauge_object = null!;
    [Authored] private Image _revivegauge_image = null!;
    [Authored] private SceneObject _gameend_object = null!;
    [Authored] private TextGraphic _gameendcount_text = null!;
    [Authored] private SceneObject _deadstate_object = null!;
    [Authored] private UICostButton _revivenow_button = null!;
    [Authored] private SceneObject _revivestate_object = null!;
    [Authored] private Button _revive_button = null!;
    [Authored] private TextGraphic _autorevivecount_text = null!;
    [Authored] private Image _vignette_image = null!;
    [Authored] private Button giveupBtn = null!;
    [Authored] private Color _vignetteColor_death = new(0.6603774f, 0.04672481f, 0.04672481f);
    [Authored] private Color _vignetteColor_alive = Color.Black;

    private eReviveState _state;
    private bool _sendRevive;
    private float _reviveProcTime;
    private float _autoReviveRemainTime;
    private int _shownSeconds;

    public void SetResultCount(int nCount) => _gameendcount_text.Text = $"{nCount}";

    /// <summary>
    /// The first argument must be a boxed eReviveState, since the cast throws on anything else.
    /// </summary>
    public void SetReviveState(object[] args)
    {
        _state = (eReviveState)args[0];
        var isFallen = _state != eReviveState.eNone;
        _dead_object.Show(isFallen);
        // Hiding this also blocks the keys, because OnClick_Touch checks whether it is active: who
        // has fallen can't press.
        _touchmode_object.Show(!isFallen && _isRunning);
        _vignette_image.Color = isFallen ? _vignetteColor_death : _vignetteColor_alive;
        if (!isFallen || OwnPlayer.Current is not { } player) return;

        var isHelped = _state == eReviveState.eReviveComplete;
        (_sendRevive, _reviveProcTime, _shownSeconds) = (false, 0, 0);
        // The extra second matches the floor of 1 in UpdateReviving. With a constant of 10 the
        // count starts at 11, and the request goes out once just over 10 seconds have passed.
        _autoReviveRemainTime = eConstValue.WAITING_NORMAL_REVIVAL.GetConstFloatValue() + 1;
        _revivegauge_object.Show(_state == eReviveState.eReviveWating);
        _gameend_object.Show(_state == eReviveState.eDead);
        _deadstate_object.Show(!isHelped);
        _revivestate_object.Show(isHelped);
        _deadstate_text.Text = ReviveTexts.Title(_state);
        _deadcomment_text.Text = ReviveTexts.Comment(_state, player);
        _revivenow_button.ShowPrice(eCostType.BonusCash, player.Battle.GetReviveCost());
    }

    public void _OnGiveUp() => Global.UIManager.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut)?.SetReturnTownPopup();

    private void BeginReviving()
    {
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.ChangeReviveState, SetReviveState);
        _revivenow_button.onClickCallBack = _ => Revive(isCash: true).LeaveRunning();
        _revive_button.OnClick.Set(() => Revive(isCash: false).LeaveRunning());
        giveupBtn.OnClick.Set(_OnGiveUp);
        // The event tells only of changes, so a player who already lies dead when the scene starts
        // is caught here.
        SetReviveState([OwnPlayer.Current?.Battle.CurrentReviveState ?? eReviveState.eNone]);
    }

    private void EndReviving() => Global.EventTriggerManager.Hear(false, QXEventTriggerType.ChangeReviveState, SetReviveState);

    private void UpdateReviving(float passed)
    {
        if (_state == eReviveState.eReviveWating)
        {
            _reviveProcTime += passed;
            // Only a positive help time is used, which avoids dividing by zero. After 1.5 of 3
            // seconds the gauge stands at 0.5, and it stops at 1.
            if (OwnPlayer.Current is { Battle.reviveHelpTime: > 0 and var needed }) _revivegauge_image.FillAmount = MathF.Min(_reviveProcTime / needed, 1);
        }
        else if (_state == eReviveState.eReviveComplete)
        {
            _autoReviveRemainTime -= passed;
            // Holding the rest at 1 lets this come true again on later frames. _sendRevive keeps
            // that from sending twice, while a refused request is repeated.
            if (_autoReviveRemainTime < 1) Revive(isCash: false).LeaveRunning();
            _autoReviveRemainTime = MathF.Max(_autoReviveRemainTime, 1);
            var seconds = (int)MathF.Ceiling(_autoReviveRemainTime);
            // The text is written only when the whole second changes. A new state resets
            // _shownSeconds to 0, which the clamped count never reaches, so its first number is
            // always written.
            if (seconds != _shownSeconds) _autorevivecount_text.Text = ReviveTexts.Countdown(_shownSeconds = seconds);
        }
    }

    /// <summary>One request for each fall; who is refused may ask again.</summary>
    private async Task Revive(bool isCash)
    {
        if (_sendRevive || OwnPlayer.Current is not { } player) return;
        // Set before the await, so that a second click or the countdown finds it while the answer
        // is pending. After success it stays set until the next change of state.
        _sendRevive = true;
        if (!await player.Battle.SendRevive(isCash)) _sendRevive = false;
    }
}
