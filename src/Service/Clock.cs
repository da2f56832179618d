namespace Service;

/// <summary>The time of the game: that of the machine, unless somebody tests what another day brings.</summary>
internal sealed class Clock(DateTime? start)
{
    private TimeSpan _ahead = start is { } time ? time - DateTime.UtcNow : TimeSpan.Zero;

    public DateTime Now => DateTime.UtcNow + _ahead;

    public void Advance(TimeSpan time) => _ahead += time;
}
