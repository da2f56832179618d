namespace Game;

/// <summary>What can be done with a package that pays every day.</summary>
public enum eMonthlyAmountState
{
    None = 0,
    AvailablePurchase = 1,
    GetReward = 2,
    AlreadyGetReward = 3,
    MonthlyAmountExpiresSoon = 4,
}
