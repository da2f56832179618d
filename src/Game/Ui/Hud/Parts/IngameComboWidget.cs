using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>
/// Counts the blows with which the own character hits somebody, until none comes for a while. Every twentieth lets the number shine.
/// </summary>
public partial class IngameComboWidget : UIHUD
{
    private const int HighlightEach = 20;

    /// <summary>Brings the counter in, and backwards out.</summary>
    [Authored] private Tweener posGroup = null!;

    /// <summary>One pulse for each blow.</summary>
    [Authored] private Tweener scaleGroup = null!;
    [Authored] private TextGraphic countText = null!;
    [Authored] private Color normalColor = new(1, 0.5f, 0);
    [Authored] private Color highlightColor = new(1, 0, 0);

    /// <summary>Seconds for which the number shines.</summary>
    [Authored] private float _hightlightDur = 2;

    private int _comboCount;
    private double _lastHightlightColorEnter = double.MinValue;

    /// <summary>The counter is on its way out, or has gone.</summary>
    private bool _isLeaving = true;

    /// <summary>It waits for the first blow.</summary>
    public override void InitializeHUD()
    {
        base.InitializeHUD();
        // Numbers are written at their first use: not amid a fight.
        countText.Text = NumberTexts.Of(0);
        SetActive(false);
    }

    /// <summary>One blow.</summary>
    public void OnAddCombo(object[] evt)
    {
        if (++_comboCount % HighlightEach == 0) _lastHightlightColorEnter = Clock.GameTime;
        countText.Color = Clock.GameTime <= _lastHightlightColorEnter + _hightlightDur ? highlightColor : normalColor;
        countText.Text = NumberTexts.Of(_comboCount);
        if (_isLeaving) slideShow();
        scaleTween();
        CancelCall(nameof(slideHide));
        CallLater(nameof(slideHide), Const.Battle.RESET_COMBO_TIME);
    }

    public void slideShow()
    {
        _isLeaving = false;
        SetActive(true);
        posGroup.Finished.RemoveAll();
        posGroup.Play();
    }

    public void slideHide()
    {
        _comboCount = 0;
        _isLeaving = true;
        posGroup.Finished.Set(onSlideHideComplete);
        posGroup.Play(PlayDirection.Reverse);
    }

    public void onSlideHideComplete() => SetActive(false);

    protected override void OnCreated() => Global.EventTriggerManager.AddListener(OnAddCombo, QXEventTriggerType.PlayerChangeComboCount);

    protected override void OnDestroyed() => Global.EventTriggerManager?.DetachListener(OnAddCombo, QXEventTriggerType.PlayerChangeComboCount);

    private void scaleTween()
    {
        scaleGroup.Rewind();
        scaleGroup.Play();
    }
}
