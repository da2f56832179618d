namespace TBL.PveChallengeTower;

/// <summary>Entries a day and their price; the first row counts.</summary>
[Sheet]
public sealed partial class EntryInfo
{
    [Key] public readonly int GameModeTableID; // game mode of the tower
    public readonly short EntryLimitType;
    public readonly int EntryLimitValue;
    [Length(5)] public readonly short[] AdditionalCostType; // currency of the entries beyond DayMaxCount
    [Length(5)] public readonly short[] AdditionalCost; // price of the k-th entry beyond DayMaxCount (k counted from 0)
    public readonly TimeSpan ResetTime;
    public readonly bool MonsterDrop;
    public readonly int DayMaxCount; // entries per day without extra cost
}
