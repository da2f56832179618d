using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>
/// Sparks, light and their sound: begins anew whenever it is shown. A disabled one begins only when it is played, and is what it was
/// when something has covered it.
/// </summary>
public sealed partial class LightBurst : UIComponent
{
    /// <summary>Tells of what has happened just now: goes out with whatever hides it, and does not come back with that.</summary>
    [Authored] private bool _isNews;

    public void Play()
    {
        foreach (var tween in Owner.GetComponentsInChildren<Tweener>(includeInactive: true))
        {
            tween.Rewind();
            tween.ShowStart();
            tween.Play();
        }
        if (GetComponent<UISound>() is { } sound) sound.PlaySound();
    }

    protected override void OnEnabled() => Play();

    protected override void OnDisabled()
    {
        if (_isNews) Owner.SetActive(false);
    }
}
