namespace TBL.GuardianExploration;

/// <summary>Rules of explorations; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly byte MaxAdGuardianCount;
    public readonly short PerLevelReduceTime; // seconds by which each guardian level above 1 shortens an exploration
    public readonly short PerEnchantReduceTime; // seconds by which each enchant level of the guardian shortens an exploration
}
