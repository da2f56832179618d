namespace TBL.ClientOnlyTable;

/// <summary>Guardians that fill up the roulette of a compose.</summary>
[Sheet]
public sealed partial class GuardianComposeSpareList
{
    [Key] public readonly int GuardianGroupID;
}
