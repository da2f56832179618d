namespace TBL.Shop;

/// <summary>A row that sells something.</summary>
public interface IShopProduct
{
    /// <summary>What one purchase gives to the character in play: worked out once and kept, not to be changed.</summary>
    ShopRewardInfo? shopRewards { get; }

    /// <summary>Forgets what was worked out, since it depends on the class of the character.</summary>
    void ClearRewardInfos();
}
