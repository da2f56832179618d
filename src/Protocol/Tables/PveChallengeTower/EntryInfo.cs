namespace TBL.PveChallengeTower;

/// <summary>Entries a day and their price; the first row counts.</summary>
[Sheet]
public sealed partial class EntryInfo
{
    [Key] public readonly int GameModeTableID;
    public readonly short EntryLimitType;
    public readonly int EntryLimitValue;
    [Length(5)] public readonly short[] AdditionalCostType;
    [Length(5)] public readonly short[] AdditionalCost;
    public readonly TimeSpan ResetTime;
    public readonly bool MonsterDrop;
    public readonly int DayMaxCount;
}
