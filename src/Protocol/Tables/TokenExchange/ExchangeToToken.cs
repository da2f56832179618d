namespace TBL.TokenExchange;

/// <summary>What a token costs.</summary>
[Sheet]
public sealed partial class ExchangeToToken
{
    [Key] public readonly eMWalletTokenExchangeArrayIndexType InputType;
    public readonly int InputItemID;
    public readonly int InputValue;
    public readonly eTokenUIType TokenType;
    public readonly int OutputTokenQuantity;
    public readonly int DailyOutputLimit;
}
