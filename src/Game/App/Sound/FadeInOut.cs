using System.Collections;
using System.Drawing;
using Color = Maths.Color;

namespace Game;

/// <summary>
/// The curtain over the whole screen. Each fade ends the one before it. The curtain stays as the last fade left it, so that a scene can
/// change behind it.
/// </summary>
public sealed partial class FadeInOut : Component
{
    private static FadeInOut? _current;
    private static bool fadeInOutDisable;
    private Color _color = Color.Black;

    /// <summary>True while a fade holds the characters.</summary>
    private bool _stopsActions;

    /// <summary>The program's one curtain.</summary>
    public static FadeInOut current
    {
        get
        {
            if (_current == null) _current = Scenes.FindComponent<FadeInOut>();
            if (_current == null)
            {
                _current = new SceneObject("_FadeInOut").AddComponent<FadeInOut>();
                _current.Owner.SurviveLoads();
            }
            return _current;
        }
    }

    /// <summary>0 shows everything, 1 nothing.</summary>
    public float alpha { get; private set; }

    /// <summary>Whoever has lost the connection in the middle of a film reads that at once, and not when the film is over.</summary>
    internal bool IsSeen => alpha > 0 && !fadeInOutDisable && Main.Instance.Live() is not { IsInExceptionTransitionScene: true };

    /// <summary>Hides the curtain, although fades go on.</summary>
    public static void SetFadeInOutDisable(bool disable) => fadeInOutDisable = disable;

    /// <summary>Shows the screen again.</summary>
    public void FadeIn(float time) => FadeIn(time, Color.Black);

    public void FadeIn(float time, Color color) => Begin(Fade(1, 0, time), color);

    /// <summary>Covers the screen.</summary>
    public void FadeOut(float time) => FadeOut(time, Color.Black);

    public void FadeOut(float time, Color color) => Begin(Fade(0, 1, time), color);

    /// <summary>Covers the screen for a while, in which the characters stand still.</summary>
    public void FadeInOutWait(float fadeOutTime, float fadeWaitTime, float fadeInTime) =>
        FadeInOutWait(fadeOutTime, fadeWaitTime, fadeInTime, Color.Black);

    public void FadeInOutWait(float fadeOutTime, float fadeWaitTime, float fadeInTime, Color color) =>
        Begin(CoverFor(fadeOutTime, fadeWaitTime, fadeInTime), color);

    public void ForceStopFade(float alphaValue)
    {
        Interrupt();
        alpha = alphaValue;
    }

    protected override void OnEnabled() => Gui.Draws += Draw;

    protected override void OnDisabled()
    {
        Gui.Draws -= Draw;
        StopActions(false);
    }

    private void Begin(IEnumerator fade, Color color)
    {
        Interrupt();
        _color = color;
        StartRoutine(fade);
    }

    /// <summary>Whoever cuts a fade short lets the characters go too, or they would stand still for good.</summary>
    private void Interrupt()
    {
        StopAllRoutines();
        StopActions(false);
    }

    private IEnumerator CoverFor(float fadeOutTime, float fadeWaitTime, float fadeInTime)
    {
        StopActions(true);
        yield return Fade(0, 1, fadeOutTime);
        yield return Wait.Seconds(fadeWaitTime);
        yield return Fade(1, 0, fadeInTime);
        StopActions(false);
    }

    private IEnumerator Fade(float from, float to, float time)
    {
        alpha = time > 0 ? from : to;
        while (alpha != to)
        {
            yield return null;
            alpha = Numbers.Towards(alpha, to, Clock.UnscaledDelta / time);
        }
    }

    private void StopActions(bool stop)
    {
        if (_stopsActions == stop) return;
        _stopsActions = stop;
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live() is { } game) game.IsStopAllAction = stop;
    }

    private void Draw()
    {
        if (!IsSeen) return;
        Gui.Tint = _color.WithAlpha(alpha);
        Gui.Picture(new RectangleF(0, 0, Screen.Width, Screen.Height));
        Gui.Tint = Color.White;
    }
}
