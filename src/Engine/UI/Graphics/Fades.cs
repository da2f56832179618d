/*
 * Holds at most one fade for a graphic: Begin drops the running one and starts from the present
 * FadeColor, so an interrupted fade does not jump. Advance moves the fades on by one frame's time
 * and drops those that are finished or whose graphic is gone.
 */
using Maths;

namespace Engine.UI;

/// <summary>The colour cross-fades under way.</summary>
internal sealed class Fades
{
    private readonly List<Fade> _running = [];

    public void Begin(Graphic graphic, Color to, float seconds, bool unscaled)
    {
        for (var i = _running.Count - 1; i >= 0; i--)
            if (ReferenceEquals(_running[i].Graphic, graphic)) _running.RemoveAt(i);
        if (seconds <= 0 || graphic.FadeColor == to) graphic.FadeColor = to;
        else _running.Add(new Fade(graphic, graphic.FadeColor, to, seconds, unscaled));
    }

    public void Advance()
    {
        // Runs backwards so that RemoveAt does not shift entries still to be visited. The entry is
        // a struct copy, so Passed is lost unless it is written back.
        for (var i = _running.Count - 1; i >= 0; i--)
        {
            var fade = _running[i];
            fade.Passed += fade.Unscaled ? Clock.UnscaledDelta : Clock.Delta;
            if (fade.Graphic) fade.Graphic.FadeColor = Color.Lerp(fade.From, fade.To, fade.Passed / fade.Seconds);
            if (!fade.Graphic || fade.Passed >= fade.Seconds) _running.RemoveAt(i);
            else _running[i] = fade;
        }
    }

    private struct Fade(Graphic graphic, Color from, Color to, float seconds, bool unscaled)
    {
        public readonly Graphic Graphic = graphic;
        public readonly Color From = from;
        public readonly Color To = to;
        public readonly float Seconds = seconds;
        public readonly bool Unscaled = unscaled;
        public float Passed;
    }
}
