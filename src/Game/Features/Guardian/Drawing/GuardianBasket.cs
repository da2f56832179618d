using System.Collections;
using Engine.UI;

namespace Game;

/// <summary>A basket in which something moves, until it opens.</summary>
public sealed partial class GuardianBasket : UIComponent
{
    private const float UsualSeconds = 1.3f, PreciousSeconds = 2.2f;

    [Authored] private SceneObject _basket = null!;

    /// <summary>Tells beforehand that somebody great is in it.</summary>
    [Authored] private SceneObject _precious = null!;
    [Authored] private SceneObject _burst = null!;

    private Action? _opened;

    /// <param name="opened">Called once, however it is opened.</param>
    public void Play(bool isPrecious, Action opened)
    {
        _opened = opened;
        _burst.Show(false);
        _precious.Show(isPrecious);
        _basket.Show(true);
        this.Show(true);
        StartRoutine(Wriggle(isPrecious ? PreciousSeconds : UsualSeconds), waitsWhileHidden: true);
    }

    public void Open()
    {
        if (_opened is not { } opened) return;
        _opened = null;
        StopAllRoutines();
        _basket.Show(false);
        _precious.Show(false);
        _burst.Show(true);
        opened();
    }

    private IEnumerator Wriggle(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        Open();
    }
}
