/// <summary>The currencies.</summary>
public enum eCostType : short
{
    None = 0,
    Gold = 1,
    BonusCash = 2,
    HonorPoint = 3,
    ShopMileage = 4,
    Cash = 10,
    /// <summary>
    /// eCostShopSubType.BonusCash is 20 too, so a cast from there turns it into YellowCash.
    /// </summary>
    YellowCash = 20,
}
