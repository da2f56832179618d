namespace TBL.EnumStat;

public sealed partial class Info
{
    /// <summary>What a value of a stat is worth in battle; 0 for a stat without a row.</summary>
    internal static decimal GetBattlePower(eStatType type, float value) =>
        Map_.TryGetValue(type, out var row) ? (decimal)value * (decimal)row.BattlePowerCoefficientRatio : 0;
}
