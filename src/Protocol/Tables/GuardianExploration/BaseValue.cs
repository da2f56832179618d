namespace TBL.GuardianExploration;

/// <summary>Rules of explorations; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly byte MaxAdGuardianCount;
    /// <summary>Seconds by which each guardian level above 1 shortens an exploration.</summary>
    public readonly short PerLevelReduceTime;
    /// <summary>Seconds by which each enchant level of the guardian shortens an exploration.</summary>
    public readonly short PerEnchantReduceTime;
}
