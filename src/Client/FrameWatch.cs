/*
 * Turns running totals of driver, compiling and collector time into costs of single frames. At the
 * end of each frame Note subtracts the totals in _before from the present ones, stores the
 * differences while there is room, and keeps the present totals for the next frame.
 */
using System.Runtime;
using Engine;
using Game;

namespace Client;

/// <summary>Notes what the frames cost, until somebody takes the notes or there is no room for more.</summary>
internal sealed class FrameWatch
{
    private const int MostFrames = 10_000;

    private readonly List<FrameCost> _costs = new(MostFrames);
    private readonly TimedGraphics _graphics;
    private (TimeSpan Driver, TimeSpan Compiling, TimeSpan Collecting) _before;

    public FrameWatch(Host host, TimedGraphics graphics)
    {
        _graphics = graphics;
        _before = Totals;
        host.FrameEnded += Note;
    }

    private (TimeSpan Driver, TimeSpan Compiling, TimeSpan Collecting) Totals =>
        (_graphics.Spent, JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration());

    /// <summary>
    /// The list has no lock, so this belongs on the thread that ends the frames; Inspector gets
    /// there through InNextFrame.
    /// </summary>
    public FrameCost[] Take()
    {
        var costs = _costs.ToArray();
        _costs.Clear();
        return costs;
    }

    private void Note(FrameTime frame)
    {
        var now = Totals;
        if (_costs.Count < MostFrames)
            _costs.Add(new FrameCost(
                frame.Whole.TotalMilliseconds,
                (now.Driver - _before.Driver + frame.Presenting).TotalMilliseconds,
                _graphics.Draws,
                _graphics.Triangles,
                (now.Compiling - _before.Compiling).TotalMilliseconds,
                (now.Collecting - _before.Collecting).TotalMilliseconds,
                Global.Instance.Live() is null ? LoginSequence.None : Global.LoginManager.loginSequence.currentTask?.sequence ?? LoginSequence.None));
        // Done even when the list is full, so that the first frame noted after a Take bears only
        // its own cost.
        _graphics.Draws = _graphics.Triangles = 0;
        _before = now;
    }
}
