using Engine.UI;
using UIExtension;

namespace Game;

// What the player reads: whether somebody can help, does, or has.
public partial class UIReviveWidget
{
    private const int LostInSeconds = 10000087;

    /// <summary>Enough to decide, and few enough that companions who only walk to their next fight disturb nobody.</summary>
    private const int SecondsToDecide = 10;

    /// <summary>A countdown that is silent for so long was called off.</summary>
    private const float LongestSilence = 2;

    [Authored] private TextGraphic stateText = null!;
    [Authored] private TextGraphic commentText = null!;
    [Authored] private SceneObject deadStateObj = null!;
    [Authored] private SceneObject reviveStateObj = null!;
    [Authored] private TextGraphic autoReviveCountText = null!;
    [Authored] private SceneObject resultCountObj = null!;
    [Authored] private TextGraphic resultCountText = null!;
    [Authored] private SceneObject revivieGaugeObj = null!;
    [Authored] private SceneObject reviveObjectViewMode = null!;
    [Authored] private Image gaugeImage = null!;
    [Authored] private Image gaugeImageView = null!;

    private eReviveState _state;
    private float reviveHelpTime;
    private float autoReviveTime;
    private int _shownSeconds = -1;
    private bool _hasCount;

    /// <summary>Until all is lost, as last told; 0 while somebody fights on.</summary>
    private int _secondsLeft;
    private float _silence;

    public void SetReviveMessage(int messageID) => stateText.Text = Message(messageID);

    public void SetReviveCommentMessage(int messageID, params object[] args) => commentText.Text = Message(messageID, args);

    /// <summary>So many seconds until one rises by himself; elsewhere until all is lost.</summary>
    public void SetResultCount(int nCount)
    {
        if (!Global.GameManager.IngameSetting.World.RisesByItself)
        {
            if (_state == eReviveState.eDead) CountDown(nCount);
            return;
        }
        _hasCount = true;
        resultCountText.Text = $"{nCount}";
        resultCountObj.Show(_state == eReviveState.eDead);
    }

    public override void OnUpdate(float deltaTime)
    {
        if (_state == eReviveState.eReviveWating) UpdateHelp(deltaTime);
        else if (_state == eReviveState.eReviveComplete) UpdateCountdown(deltaTime);
        else if (_secondsLeft > 0) AwaitNumber(deltaTime);
    }

    private void SetReviveState(object[] args)
    {
        _state = (eReviveState)args[0];
        // Perhaps nobody is left to watch.
        SetViewMode(Battle?.ViewMode == true);
    }

    /// <summary>Whoever watches the others has to learn of it, once: then he may go on watching.</summary>
    private void CountDown(int seconds)
    {
        if (seconds <= SecondsToDecide && _secondsLeft > SecondsToDecide) SetViewMode(false);
        (_secondsLeft, _silence) = (seconds, 0);
        SetReviveCommentMessage(LostInSeconds, seconds);
    }

    private void AwaitNumber(float deltaTime)
    {
        if ((_silence += deltaTime) < LongestSilence) return;
        _secondsLeft = 0;
        SetReviveUI();
    }

    private void SetReviveUI()
    {
        cashReviveBtn.ShowPrice(eCostType.BonusCash, _needCash);
        cashReviveBtnViewMode.ShowPrice(eCostType.BonusCash, _needCash);
        reviveHelpTime = 0;
        BeginCountdown();
        if (_state == eReviveState.eNone) return;

        viewBtn.Show(Battle?.IsAlivecompanionCharacter() == true);
        var (isHelped, isBeingHelped) = (_state == eReviveState.eReviveComplete, _state == eReviveState.eReviveWating);
        deadStateObj.Show(!isHelped);
        reviveStateObj.Show(isHelped);
        revivieGaugeObj.Show(isBeingHelped);
        reviveObjectViewMode.Show(isBeingHelped);
        resultCountObj.Show(_state == eReviveState.eDead && _hasCount);
        gaugeImage.FillAmount = gaugeImageView.FillAmount = 0;
        stateText.Text = ReviveTexts.Title(_state);
        commentText.Text = ReviveTexts.Comment(_state, _ownerCharacter);
    }

    private void BeginCountdown()
    {
        autoReviveTime = eConstValue.WAITING_NORMAL_REVIVAL.GetConstFloatValue() + 1;
        _shownSeconds = -1;
    }

    private void UpdateHelp(float deltaTime)
    {
        reviveHelpTime += deltaTime;
        if (_ownerCharacter.Live()?.Battle.reviveHelpTime is { } needed && reviveHelpTime < needed)
            gaugeImage.FillAmount = gaugeImageView.FillAmount = reviveHelpTime / needed;
    }

    /// <summary>Then the character stands up by itself.</summary>
    private void UpdateCountdown(float deltaTime)
    {
        autoReviveTime -= deltaTime;
        var seconds = (int)MathF.Ceiling(Math.Max(0, autoReviveTime));
        if (seconds != _shownSeconds) autoReviveCountText.Text = ReviveTexts.Countdown(_shownSeconds = seconds);
        if (autoReviveTime < 1) OnRevive();
    }

    private static string Message(int id, params object[] values) => id < 0 ? "" : TextExtension.GetMessageText(id, values);
}
