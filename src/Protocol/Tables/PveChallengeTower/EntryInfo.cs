namespace TBL.PveChallengeTower;

/// <summary>Entries a day and their price; the first row counts.</summary>
[Sheet]
public sealed partial class EntryInfo
{
    /// <summary>Game mode of the tower.</summary>
    [Key] public readonly int GameModeTableID;
    public readonly short EntryLimitType;
    public readonly int EntryLimitValue;
    /// <summary>Currency of the entries beyond DayMaxCount.</summary>
    [Length(5)] public readonly short[] AdditionalCostType;
    /// <summary>Price of the k-th entry beyond DayMaxCount (k counted from 0).</summary>
    [Length(5)] public readonly short[] AdditionalCost;
    public readonly TimeSpan ResetTime;
    public readonly bool MonsterDrop;
    /// <summary>Entries per day without extra cost.</summary>
    public readonly int DayMaxCount;
}
