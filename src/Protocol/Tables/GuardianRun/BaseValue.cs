namespace TBL.GuardianRun;

/// <summary>Rules of the race; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ScenePathID;
    public readonly int GameModeID;
    public readonly int Title;
    public readonly int EntryLimitLevel;
    public readonly TimeSpan StartRaceTime;
    public readonly TimeSpan EndRaceTime;
    public readonly TimeSpan WaitTime;
    public readonly TimeSpan RunTime;
    public readonly TimeSpan RelaxTime;
    public readonly eCostType CostType;
    public readonly short ExchangeCostValue;
    public readonly int MaxEncouragement;
    public readonly float CommissionRatio;
    public readonly float GuardianScale;
    public readonly int RewardReplaceItemID;
}
