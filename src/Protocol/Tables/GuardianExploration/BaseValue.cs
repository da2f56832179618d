namespace TBL.GuardianExploration;

/// <summary>Rules of explorations; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly byte MaxAdGuardianCount;
    public readonly short PerLevelReduceTime;
    public readonly short PerEnchantReduceTime;
}
