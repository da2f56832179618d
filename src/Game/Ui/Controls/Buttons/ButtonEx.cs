using Engine.UI;

namespace Game;

/// <summary>Tells when it is pressed, released, and again and again while it is held.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class ButtonEx : UIComponent, IPointerDown, IPointerUp
{
    /// <summary>Seconds from one <see cref="onPress"/> to the next.</summary>
    public float pressPerTime = 1;

    private bool isPress;
    private float pressTimer;

    public Callbacks onPointerDown { get; } = new();

    public Callbacks onPress { get; } = new();

    public Callbacks onPointerUp { get; } = new();

    public void OnPointerDown(PointerEvent pointer)
    {
        isPress = true;
        pressTimer = 0;
        onPointerDown.Invoke();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        isPress = false;
        pressTimer = 0;
        onPointerUp.Invoke();
    }

    protected override void OnFrame()
    {
        if (!isPress) return;
        if (pressTimer > pressPerTime)
        {
            pressTimer -= pressPerTime;
            onPress.Invoke();
        }
        pressTimer += Clock.Delta;
    }

    /// <summary>The release of a hidden object is never heard.</summary>
    protected override void OnDisabled() => isPress = false;
}
