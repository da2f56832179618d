namespace DB.trade;

/// <summary>A stack of consumables that was sold.</summary>
[Wire(0x7709E03C)]
public partial class t_trade_sold_out_consume_item : t_trade_consume_item;
