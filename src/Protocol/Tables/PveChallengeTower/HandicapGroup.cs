/*
 * Holds a group's handicaps in three parallel arrays of five.
 */
namespace TBL.PveChallengeTower;

/// <summary>Handicaps to draw from.</summary>
[Sheet(IsNamed = true)]
public sealed partial class HandicapGroup
{
    [Key] public readonly int HandicapGroupID;
    public readonly short HandicapQuantity;
    /// <summary>
    /// Element i belongs with HandicapArgument[i] and HandicapRate[i].
    /// </summary>
    [Length(5)] public readonly eHandicapType[] Hadicap;
    [Length(5)] public readonly float[] HandicapArgument;
    [Length(5)] public readonly float[] HandicapRate;
}
