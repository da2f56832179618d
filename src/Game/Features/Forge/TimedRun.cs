namespace Game;

/// <summary>Work that takes its time, one piece after another. The player may stop it at any moment.</summary>
internal sealed class TimedRun
{
    private float _length;
    private float _elapsed;

    public bool IsActive { get; private set; }

    /// <summary>A piece is asked for, or its result is shown.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>The piece that is being worked on, from 1 on.</summary>
    public int Number { get; private set; }

    public int Goal { get; private set; }

    public bool IsDone => Number > Goal;

    /// <summary>How much of the time of a piece is over.</summary>
    public float Share => _length > 0 ? Math.Clamp(_elapsed / _length, 0, 1) : 0;

    public void Begin(int goal, float seconds)
    {
        (IsActive, IsWaiting, Number, Goal, _elapsed, _length) = (true, false, 1, goal, 0, seconds);
    }

    /// <summary>True when the time of a piece is over; then the run waits for <see cref="Continue"/>.</summary>
    public bool Advance()
    {
        if (!IsActive || IsWaiting) return false;
        _elapsed += Clock.Delta;
        IsWaiting = _elapsed >= _length;
        return IsWaiting;
    }

    public void Count() => Number++;

    public void Continue(float seconds) => (IsWaiting, _elapsed, _length) = (false, 0, seconds);

    public void End() => (IsActive, IsWaiting, _elapsed) = (false, false, 0);
}
