/*
 * Glides an image's fill to 1 or 0 as a QXToggle reports its state. OnCreated finds the toggle,
 * shows its state without a glide and subscribes; OnUpdateStatus then notes the start and goal of
 * each change, and OnFrame moves the fill along the curve until the duration has passed.
 */
using Engine.UI;

namespace Game;

/// <summary>Lets an image fill and empty with the state of the toggle beside it.</summary>
public sealed partial class QXToggleSlider : UIComponent
{
    public Image? imgFill;
    public Curve curve = Curve.Linear;
    public float duration = 0.2f;
    public QXToggle? toggle;

    private float from;
    private float to;
    private float elaspedTime;
    private bool play;

    public float fillAmount
    {
        get => imgFill ? imgFill.FillAmount : 0;
        set
        {
            if (imgFill) imgFill.FillAmount = value;
        }
    }

    public void OnUpdateStatus(bool isOn, bool isAnimated)
    {
        elaspedTime = 0;
        play = isAnimated;
        // Starts from the fill as it stands, so a switch back at 0.4 turns round there.
        from = fillAmount;
        to = isOn ? 1 : 0;
        if (!isAnimated) fillAmount = to;
    }

    protected override void OnCreated()
    {
        if (toggle == null) toggle = GetComponent<QXToggle>();
        if (toggle == null) return;
        OnUpdateStatus(toggle.IsOn, isAnimated: false);
        toggle.onUpdateStatus -= OnUpdateStatus;
        toggle.onUpdateStatus += OnUpdateStatus;
    }

    protected override void OnFrame()
    {
        if (!play) return;
        elaspedTime += Clock.Delta;
        if (elaspedTime >= duration)
        {
            elaspedTime = duration;
            play = false;
        }
        // A duration of 0 goes straight to the curve's end, as 0 / 0 would give no number.
        fillAmount = from + (to - from) * curve.At(duration == 0 ? 1 : elaspedTime / duration);
    }
}
