using System.Collections;
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>The screen that hides a world while it loads.</summary>
public sealed partial class LoadingWidget : Component
{
    /// <summary>What the alpha loses a second, for each second that the screen takes to go.</summary>
    private const float FadeRate = 1.5f;

    private const int FirstPictures = 4;

    public float hideDelayTime = 0.2f;
    public CanvasGroup CanvasGroup = null!;

    [Authored] private RawImage _loadingImage = null!;
    [Authored] private RichText _loadingTip = null!;
    [Authored] private Slider _loadingProgress = null!;
    private Action? _onLoadingComplete;
    private Routine? _hiding;

    public bool IsShow { get; private set; }

    /// <summary>Shows a picture and a tip for the world. A screen that is about to go stays.</summary>
    public void Show(eWorldType worldType)
    {
        if (IsShow && _hiding is null) return;
        _hiding?.Stop();
        _hiding = null;
        Owner.SetActive(true);
        UIManager.SwitchWorldCamera(false);
        CanvasGroup.Alpha = 1;
        ShowLoadingTipAndImage(worldType);
        IsShow = true;
    }

    public void Hide()
    {
        if (IsShow && _hiding is null) _hiding = Global.UIManager.Setting.StartRoutine(OnHide(hideDelayTime));
    }

    /// <summary>Called once when the screen has gone.</summary>
    public void SetOnLoadingComplete(Action? action) => _onLoadingComplete = action;

    public void SetProgress(float progress)
    {
        _loadingProgress.Value = progress;
    }

    private IEnumerator OnHide(float delayTime)
    {
        SetProgress(1);
        yield return null;
        for (var elapsed = 0f; elapsed < delayTime;)
        {
            elapsed += Clock.Delta;
            if (CanvasGroup) CanvasGroup.Alpha -= Clock.Delta * delayTime * FadeRate;
            yield return null;
        }
        UIManager.SwitchWorldCamera(true);
        IsShow = false;
        _hiding = null;
        Owner.SetActive(false);
        _loadingImage.Texture?.Rest();
        var done = _onLoadingComplete;
        _onLoadingComplete = null;
        done?.Invoke();
        if (DrawQuality.Index > 0) yield break;
        // Drawn in software, the first pictures of a world take far more memory than all others.
        for (var picture = 0; picture < FirstPictures; picture++) yield return null;
        Host.Current.Tidy();
    }
}
