namespace DB.trade;

/// <summary>A guardian that was sold.</summary>
[Wire(0x2766EB22)]
public partial class t_trade_sold_out_guardian : t_trade_guardian;
