namespace DB.trade;

/// <summary>A piece of equipment for sale.</summary>
[Wire(0x2855C1D0)]
public partial class t_trade_sale_equip_item : t_trade_equip_item;
