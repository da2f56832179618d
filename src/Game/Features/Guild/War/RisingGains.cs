/*
 * Shows each gain in the next of a fixed set of texts, hidden at creation, and restarts the
 * movement and fading found on it.
 */
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Lets a "+3" rise and fade; several at once take turns.</summary>
public sealed partial class RisingGains : UIComponent
{
    private const float Seconds = 0.75f;

    [Authored] private TextGraphic[] _texts = [];

    private int _next;

    public void Show(int gain)
    {
        if (_texts.Length == 0) return;
        // With three texts the gains use 0, 1, 2 and then 0 again, so a fourth in quick succession
        // takes over the oldest.
        var text = _texts[_next++ % _texts.Length];
        text.Show(true);
        text.Transform.SetAsFirstSibling();
        text.Text = $"+{gain}";
        Restart(text.GetComponent<TweenAnchoredPosition>());
        Restart(text.GetComponent<TweenAlpha>());
    }

    protected override void OnCreated()
    {
        foreach (var text in _texts) text.Show(false);
    }

    private static void Restart(Tweener? tween)
    {
        if (tween == null) return;
        tween.Rewind();
        (tween.Duration, tween.SnapsToStart) = (Seconds, true);
        tween.Play();
    }
}
