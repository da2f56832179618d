namespace TBL.TokenExchange;

/// <summary>What a token buys.</summary>
[Sheet]
public sealed partial class ExchangeToCost
{
    [Key] public readonly int ID;
    public readonly eTokenUIType TokenType;
    public readonly int InputTokenQuantity; // tokens paid per exchange unit
    public readonly int OneTimeMaxQuantity; // the most units one exchange may take
    public readonly eMWalletTokenExchangeArrayIndexType OutputType; // what the player receives
    public readonly int OutputValue; // how much of it per unit
    public readonly int OutputID; // the item received, for the item kinds
}
