using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>
/// Repeats the click of a button while it is held. It stands before the button on its object, so that a press that repeated does not
/// end in one more click.
/// </summary>
public sealed partial class QXButtonRepeat : UIComponent, IPointerDown, IPointerUp, IPointerClick
{
    public QXButton? button;

    /// <summary>Its running value is the time between two repeats; one that falls makes them faster and faster.</summary>
    public ValueTweener? tweenValue;
    public bool repeatEnabled;

    /// <summary>Seconds between two repeats without a tween.</summary>
    public float repeatTime = 0.3f;

    private float elaspeTime;
    private float _held;
    private bool pressed;
    private int clickCount;

    /// <summary>What a repeat asked of the server is answered before the next one.</summary>
    private static bool IsAwaitingAnswer => Global.UIManager is { } manager && manager.IsNetworkCommunicationProgress();

    public void OnPointerDown(PointerEvent pointer)
    {
        clickCount = 0;
        elaspeTime = _held = 0;
        pressed = true;
        if (tweenValue == null) return;
        tweenValue.Rewind();
        tweenValue.ShowStart();
        tweenValue.Play();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (tweenValue) tweenValue.Enabled = false;
        pressed = false;
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (clickCount == 0 && !pressed) return;
        pointer.MayClick = false;
        clickCount = 0;
    }

    protected override void OnFrame()
    {
        if (!repeatEnabled || !pressed || IsAwaitingAnswer) return;
        _held += Clock.UnscaledDelta;
        if (tweenValue)
        {
            if (_held < tweenValue.Delay) return;
            repeatTime = tweenValue.Value;
        }
        elaspeTime += Clock.Delta;
        if (elaspeTime <= repeatTime) return;
        elaspeTime = 0;
        clickCount++;
        if (button) button.OnClick.Invoke();
    }

    protected override void OnDisabled() => pressed = false;
}
