namespace Game;

/// <summary>The visit of the random shop's trader.</summary>
public sealed class VisitRandomShopTrader(string name, EventJob.OnEventJobCallBack? callback)
    : VisitShopTrader(name, callback, COMMAND_VISIT_RANDOM_SHOP_TRADER)
{
    public const string COMMAND_VISIT_RANDOM_SHOP_TRADER = "VISIT_RANDOM_SHOP_TRADER";
}
