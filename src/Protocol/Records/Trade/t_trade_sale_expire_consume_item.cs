namespace DB.trade;

/// <summary>A stack of consumables that nobody bought in time.</summary>
[Wire(0x9C62D3CE)]
public partial class t_trade_sale_expire_consume_item : t_trade_consume_item;
