namespace TBL.TokenExchange;

/// <summary>What a token buys.</summary>
[Sheet]
public sealed partial class ExchangeToCost
{
    [Key] public readonly int ID;
    public readonly eTokenUIType TokenType;
    public readonly int InputTokenQuantity;
    public readonly int OneTimeMaxQuantity;
    public readonly eMWalletTokenExchangeArrayIndexType OutputType;
    public readonly int OutputValue;
    public readonly int OutputID;
}
