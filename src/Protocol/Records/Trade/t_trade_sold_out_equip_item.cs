namespace DB.trade;

/// <summary>A piece of equipment that was sold.</summary>
[Wire(0xEA331353)]
public partial class t_trade_sold_out_equip_item : t_trade_equip_item;
