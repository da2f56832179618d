namespace TBL.ItemEnchant;

/// <summary>Limits of enchanting.</summary>
[Sheet]
public sealed partial class ItemEnchantInfo
{
    [Key] public readonly short ID;
    public readonly short MaxEnchantTryCount; // number of enchant attempts an item may use
    public readonly short MaxEnchantLv; // highest enchant level
    public readonly int RequireCountDownBonusCash; // price, in the BonusCash currency, of taking back one used enchant attempt
    public readonly float InitializeDiscountRate;
    public readonly short BigSuccessUpMin;
    public readonly short BigSuccessUpMax;
    public readonly short SuccessUpMin;
    public readonly short SuccessUpMax;
    public readonly short FailDownMin;
    public readonly short FailDownMax;
    public readonly short BigFailDownMin;
    public readonly short BigFailDownMax;
    public readonly float ItemLevelCoefficient; // item level added per enchant level
}
