using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Sparks, light and their sound: begins anew whenever it is shown.</summary>
public sealed partial class ForgeBurst : UIComponent
{
    protected override void OnEnabled()
    {
        foreach (var tween in Owner.GetComponentsInChildren<Tweener>(includeInactive: true))
        {
            tween.Rewind();
            tween.ShowStart();
            tween.Play();
        }
        if (GetComponent<UISound>() is { } sound) sound.PlaySound();
    }
}
