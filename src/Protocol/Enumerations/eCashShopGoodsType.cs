/// <summary>What a product's id names.</summary>
public enum eCashShopGoodsType : byte
{
    None = 0,
    Item = 10,
    Guardian = 20,
}
