/*
 * Drives one action button from offer to result. ShowInteract stores the object and its
 * ReactionGroup row, then resets the gauge and fades the button in. A tap or the key goes through
 * Press to OnTap, which either calls OnInteract at once or starts the gauge that OnFrame fills.
 * Once the gauge is full, FillGauge makes that call instead. Hide closes the button to taps first
 * and deactivates its owner when the fade ends.
 */
using Engine.Tweens;
using Engine.UI;
using MultiGame;
using TBL.ContentsTable;
using TBL.Reaction;
using UIExtension;

namespace Game;

/// <summary>Offers one thing that the player can do here: at once, or by holding out until a gauge is full.</summary>
public partial class UIActionControlButton : Component
{
    private const int FirstTalkTask = 100;

    [Authored] private Button _btnTap = null!;
    [Authored] private TweenAlpha tweenAlpha = null!;

    /// <summary>Takes taps while the button is shown.</summary>
    [Authored] private Graphic _imgTouchBound = null!;
    [Authored] private Image _imgIcon = null!;
    [Authored] private TextGraphic _txtDesc = null!;
    [Authored] private Image _imgProgress = null!;

    /// <summary>Does the same as a tap.</summary>
    [Authored] private Key _key;

    private eProgressType _isProgressMode;
    /// <summary>
    /// Seconds to fill the gauge; at zero the first frame of progress fills it.
    /// </summary>
    private float _gaugeTime;
    private IInteract? _interactObject;
    private ReactionGroup? _tbl;

    /// <summary>Whoever comes nearer takes the buttons over, and may need fewer.</summary>
    public bool IsShow { get => field && Owner.ActiveSelf; private set; }

    /// <summary>The player is at it.</summary>
    public bool IsInProgress => _isProgressMode == eProgressType.Progress;

    /// <summary>What it opens; none for talks and things.</summary>
    public string? Screen => _tbl is { ContentsID: > 0 } service ? Contents.Find(service.ContentsID)?.UIMainClassName : null;

    public void ShowInteract(IInteract obj, int tblID)
    {
        Owner.SetActive(true);
        _interactObject = obj;
        SetShown(true);
        Fade(from: 0, to: 1);
        SetProgressMode(eProgressType.None);
        _imgProgress.FillAmount = 0;
        _gaugeTime = 0;
        // For an unknown id the lookup sets _tbl to null, so OnTap does nothing rather than use
        // the row of an earlier offer.
        if (!ReactionGroup.Map_.TryGetValue(tblID, out _tbl)) return;
        _txtDesc.Text = TextExtension.GetText(_tbl.CastingMessage);
        _imgIcon.Sprite = Global.UIManager.GetIconSprite(_tbl.CastingIcon, true);
        if (_tbl.InteractType > 0) _gaugeTime = _tbl.CastingTime;
    }

    /// <summary>Lets the button fade away.</summary>
    public void Hide()
    {
        SetProgressMode(eProgressType.None);
        SetShown(false);
        Fade(from: 1, to: 0);
        // Must follow Fade, which clears Finished. For the same reason a ShowInteract during the
        // fade drops this handler, and the button stays active.
        tweenAlpha.Finished.Set(() => Owner.SetActive(false));
    }

    public void OnTap()
    {
        if (_interactObject.Live() is not { } offering || _tbl is null) return;
        if (_tbl.InteractType == 0)
        {
            offering.OnInteract(_tbl.ID);
            if (offering is NonPlayer { CurQuestTBL.TaskID: FirstTalkTask }) AppsFlyerController.Ins.Live()?.SendEvent(AppsFlyerController.TUTORIAL_00_03);
        }
        else if (_isProgressMode == eProgressType.None)
        {
            OwnPlayer.Current?.InteractAction(_tbl.InteractType, offering.GetNetworkSceneID());
            SetProgressMode(eProgressType.Progress);
        }
    }

    public void SetProgressMode(eProgressType mode)
    {
        _isProgressMode = mode;
        _imgProgress.Enabled = mode != eProgressType.None;
    }

    /// <summary>Offers to talk, and nothing else.</summary>
    public bool IsReactionConversation() => IsShow && _tbl is { InteractType: 0, ContentsID: < 1, Conversation: > 0 };

    protected override void OnCreated()
    {
        _btnTap.OnClick.Add(Press);
    }

    protected override void OnFrame()
    {
        if (!IsShow) return;
        if (_isProgressMode == eProgressType.Progress) FillGauge();
        // Hide clears IsShow, so the check above keeps this from restarting the fade each frame.
        if (OwnPlayer.Current is { Battle.IsDeathState: true }) Hide();
        else if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) Press();
    }

    /// <summary>The player presses it, and would not do so to walk past.</summary>
    private void Press()
    {
        Global.AutoMoveManager.StopAutoMove();
        OnTap();
    }

    private void FillGauge()
    {
        if (_imgProgress == null) return;
        // With a gauge time of 2 and frames of 0.02 seconds, each frame adds 0.01, which makes
        // about 100 frames.
        _imgProgress.FillAmount = _gaugeTime > 0 ? _imgProgress.FillAmount + Clock.Delta / _gaugeTime : 1;
        if (_imgProgress.FillAmount < 1) return;
        // Complete is set before the call, so OnFrame fills no further and a new offer made inside
        // OnInteract keeps its own mode.
        SetProgressMode(eProgressType.Complete);
        _interactObject.Live()?.OnInteract(_tbl!.ID);
    }

    private void SetShown(bool shown)
    {
        IsShow = shown;
        // While fading out the button is still visible but no longer takes taps.
        _imgTouchBound.HitTarget = shown;
    }

    private void Fade(float from, float to)
    {
        if (tweenAlpha == null) return;
        tweenAlpha.Finished.RemoveAll();
        (tweenAlpha.From, tweenAlpha.To) = (from, to);
        tweenAlpha.Rewind();
        tweenAlpha.Play();
    }
}
