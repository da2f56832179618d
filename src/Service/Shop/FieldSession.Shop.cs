using TBL.Shop;

namespace Service;

internal sealed partial class FieldSession
{
    /// <summary>Some things are sold in packs of one size only, whatever number is asked for.</summary>
    public override void ShopInstantPurchase(int instantPurchaseID, short quantity, Delegate_ShopInstantPurchase__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var goods = Need(InstantPurchase.Map_.GetValueOrDefault(instantPurchaseID));
            var count = goods.QuantityType == ePurchaseQuantityType.Fixed ? goods.Quantity : quantity;
            Need(count > 0 && count <= Math.Max(goods.Quantity, (short)1));
            deed.Once((instantPurchaseID, quantity));
            deed.Mine.Pay(goods.CostType, goods.CostValue * count);
            Need(deed.Mine.Give(goods.GoodsItemID, count));
        }, return_action__.Invoke);
}
