/*
 * Announces a floor by playing the sign and then, if the walls are new, the start effect. Open
 * prepares the objects and starts the routine; onFinish is called only when the animations are
 * over, and VelmarchGameManager uses it to ask the server for the next floor.
 */
using System.Collections;
using Engine.Tweens;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The number of the next floor.</summary>
public sealed partial class UIVelmarchZoneSignHUD : UIHUD
{
    private const int FloorText = 43000060;

    [Authored] private SceneObject _firstClear_Object = null!;
    [Authored] private TextGraphic _floor_text = null!;
    [Authored] private Tweener _zoneSignAnimation = null!;

    /// <summary>Shown when the walls have changed.</summary>
    [Authored] private SceneObject _startEffect = null!;
    [Authored] private Tweener _startEffectAnimation = null!;

    public void Open(int floor, bool firstClear, bool isMaterialChanged, Action onFinish)
    {
        _firstClear_Object.SetActive(firstClear);
        _floor_text.SetText(FloorText, floor);
        // Hidden first, so that an effect from an earlier floor does not show during the sign.
        _startEffect.SetActive(false);
        SetActive(true);
        StartRoutine(PlayCoroutine(isMaterialChanged, onFinish));
    }

    public void Close(bool isImmediate) => FinalizeHUD();

    private IEnumerator PlayCoroutine(bool showStartEffect, Action onFinish)
    {
        yield return PlayOut(_zoneSignAnimation);
        if (showStartEffect)
        {
            _startEffect.SetActive(true);
            yield return PlayOut(_startEffectAnimation);
        }
        onFinish();
        FinalizeHUD();
    }

    /// <summary>
    /// Rewinds so that each floor plays from the start, then waits frame by frame until the tween
    /// is disabled or gone.
    /// </summary>
    private static IEnumerator PlayOut(Tweener tween)
    {
        tween.Rewind();
        tween.Play();
        while (tween && tween.Enabled) yield return null;
    }
}
