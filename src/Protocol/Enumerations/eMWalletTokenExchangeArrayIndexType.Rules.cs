/// <summary>What the kinds of goods have in common.</summary>
public static class MWalletTokenExchangeArrayIndexTypeExtension
{
    /// <summary>A currency changes hands, and no item.</summary>
    public static bool IsAmber(this eMWalletTokenExchangeArrayIndexType type) =>
        type is eMWalletTokenExchangeArrayIndexType.YellowCash or eMWalletTokenExchangeArrayIndexType.YellowCashPruvo;
}
