using OutGame;

namespace Game;

/// <summary>A row of runs through the same dungeon.</summary>
internal sealed class RepeatedRuns
{
    public bool IsOn { get; set; }

    /// <summary>The row ends with the present run.</summary>
    public bool IsStopped { get; set; }

    public int Count { get; set; }

    public int StartLevel { get; set; }

    public List<RewardInfo> Rewards { get; } = [];
}
