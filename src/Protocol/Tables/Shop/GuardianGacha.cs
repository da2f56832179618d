namespace TBL.Shop;

/// <summary>What a guardian gacha draws from.</summary>
[Sheet(IsNamed = true)]
public sealed partial class GuardianGacha
{
    [Key] public readonly int ID;
    [Length(10)] public readonly int[] GuardianRandomGroupID;
    /// <summary>The random group of the bonus draw.</summary>
    public readonly int BonusRandomGroupID;
}
