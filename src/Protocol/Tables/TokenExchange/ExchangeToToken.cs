namespace TBL.TokenExchange;

/// <summary>What a token costs.</summary>
[Sheet]
public sealed partial class ExchangeToToken
{
    [Key] public readonly eMWalletTokenExchangeArrayIndexType InputType; // what the player pays
    public readonly int InputItemID; // the item paid, for the item kinds
    public readonly int InputValue; // how much of the currency or item one exchange costs
    public readonly eTokenUIType TokenType; // the token received
    public readonly int OutputTokenQuantity; // tokens received per exchange
    public readonly int DailyOutputLimit; // exchanges allowed per day
}
