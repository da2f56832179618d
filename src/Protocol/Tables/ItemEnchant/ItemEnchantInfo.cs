namespace TBL.ItemEnchant;

/// <summary>Limits of enchanting.</summary>
[Sheet]
public sealed partial class ItemEnchantInfo
{
    [Key] public readonly short ID;
    /// <summary>Number of enchant attempts an item may use.</summary>
    public readonly short MaxEnchantTryCount;
    /// <summary>Highest enchant level.</summary>
    public readonly short MaxEnchantLv;
    /// <summary>Price, in the BonusCash currency, of taking back one used enchant attempt.</summary>
    public readonly int RequireCountDownBonusCash;
    public readonly float InitializeDiscountRate;
    public readonly short BigSuccessUpMin;
    public readonly short BigSuccessUpMax;
    public readonly short SuccessUpMin;
    public readonly short SuccessUpMax;
    public readonly short FailDownMin;
    public readonly short FailDownMax;
    public readonly short BigFailDownMin;
    public readonly short BigFailDownMax;
    /// <summary>Item level added per enchant level.</summary>
    public readonly float ItemLevelCoefficient;
}
