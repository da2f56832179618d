namespace DB.trade;

/// <summary>A stack of consumables for sale.</summary>
[Wire(0x6C40551C)]
public partial class t_trade_sale_consume_item : t_trade_consume_item;
