using TBL.Shop;

namespace DB.game;

public partial class t_monthly_amount
{
    private MonthlyAmountShop? _tblMonthlyAmountShop;

    public MonthlyAmountShop? tblMonthlyAmountShop => MonthlyAmountShop.Find(monthly_amount_shop_id, ref _tblMonthlyAmountShop);

    /// <summary>The last day of the supply; none for a product that is no longer known.</summary>
    public DateTime? expireDate => tblMonthlyAmountShop is { } row ? purchase_date.AddDays(row.RewardPeriod - 1) : null;

    public bool IsExpired(DateTime todayDate) => expireDate is not { } last || todayDate < purchase_date || last < todayDate;
}
