namespace DB.trade;

/// <summary>A guardian that nobody bought in time.</summary>
[Wire(0x4FFE37A4)]
public partial class t_trade_sale_expire_guardian : t_trade_guardian;
