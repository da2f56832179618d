namespace TBL.GuardianRun;

/// <summary>Rules of the race; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ScenePathID; // area-path row of the race scene
    public readonly int GameModeID; // game-mode row of the race world
    public readonly int Title;
    public readonly int EntryLimitLevel; // lowest character level that may enter the race world from the minimap's race button
    public readonly TimeSpan StartRaceTime;
    public readonly TimeSpan EndRaceTime;
    public readonly TimeSpan WaitTime;
    public readonly TimeSpan RunTime;
    public readonly TimeSpan RelaxTime;
    public readonly eCostType CostType; // currency of encouragements and of the race rewards shown in the result
    public readonly short ExchangeCostValue; // price of one encouragement
    public readonly int MaxEncouragement; // most currency that the player may put into encouragements
    public readonly float CommissionRatio;
    public readonly float GuardianScale; // uniform scale of every runner model in the race
    public readonly int RewardReplaceItemID;
}
