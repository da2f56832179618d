using TBL.PveDailyDungeon;

namespace Game;

/// <summary>The errand that a character runs, or has run last.</summary>
internal sealed class DailyRun
{
    public int Done { get; set; }

    public int Objective { get; set; }

    public TimeSpan Left { get; set; } = TimeSpan.MinValue;

    /// <summary>Of the level that was chosen; 0 for none.</summary>
    public int ChosenId { get; set; }

    public DateTime ServerStart { get; set; }

    public DateTime ServerEnd { get; set; }

    public DateTime Start { get; set; }

    public DateTime Limit { get; set; }

    /// <summary>None before it has begun.</summary>
    public DailyDungeonTotalInfo? Kind { get; set; }

    public DungeonPlayInfo? Play { get; set; }
}
