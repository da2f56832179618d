namespace Service;

/// <summary>The time of the game: what clocks show where the service runs, unless somebody tests what another day brings.</summary>
internal sealed class Clock(DateTime? start)
{
    // An hour that clocks are set back or forward while the service runs is left out.
    private TimeSpan _ahead = start is { } time ? time - DateTime.UtcNow : TimeZoneInfo.Local.GetUtcOffset(DateTime.UtcNow);

    public DateTime Now => DateTime.UtcNow + _ahead;

    public void Advance(TimeSpan time) => _ahead += time;
}
