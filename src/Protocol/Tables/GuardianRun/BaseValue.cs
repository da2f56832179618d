namespace TBL.GuardianRun;

/// <summary>Rules of the race; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    /// <summary>Area-path row of the race scene.</summary>
    [Key] public readonly int ScenePathID;
    /// <summary>Game-mode row of the race world.</summary>
    public readonly int GameModeID;
    public readonly int Title;
    /// <summary>Lowest character level that may enter the race world from the minimap's race button.</summary>
    public readonly int EntryLimitLevel;
    public readonly TimeSpan StartRaceTime;
    public readonly TimeSpan EndRaceTime;
    public readonly TimeSpan WaitTime;
    public readonly TimeSpan RunTime;
    public readonly TimeSpan RelaxTime;
    /// <summary>Currency of encouragements and of the race rewards shown in the result.</summary>
    public readonly eCostType CostType;
    /// <summary>Price of one encouragement.</summary>
    public readonly short ExchangeCostValue;
    /// <summary>Most currency that the player may put into encouragements.</summary>
    public readonly int MaxEncouragement;
    public readonly float CommissionRatio;
    /// <summary>Uniform scale of every runner model in the race.</summary>
    public readonly float GuardianScale;
    public readonly int RewardReplaceItemID;
}
