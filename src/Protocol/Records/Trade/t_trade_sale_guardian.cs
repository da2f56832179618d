namespace DB.trade;

/// <summary>A guardian for sale.</summary>
[Wire(0xFB5A02BC)]
public partial class t_trade_sale_guardian : t_trade_guardian;
