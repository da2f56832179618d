namespace Game;

/// <summary>The visit of the hidden shop's trader.</summary>
public sealed class VisitHiddenShopTrader(string name, EventJob.OnEventJobCallBack? callback)
    : VisitShopTrader(name, callback, COMMAND_VISIT_HIDDEN_SHOP_TRADER)
{
    public const string COMMAND_VISIT_HIDDEN_SHOP_TRADER = "VISIT_HIDDEN_SHOP_TRADER";
}
