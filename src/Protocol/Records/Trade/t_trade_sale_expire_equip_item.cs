namespace DB.trade;

/// <summary>A piece of equipment that nobody bought in time.</summary>
[Wire(0x5D88800A)]
public partial class t_trade_sale_expire_equip_item : t_trade_equip_item;
