namespace TBL.TokenExchange;

/// <summary>What a token buys.</summary>
[Sheet]
public sealed partial class ExchangeToCost
{
    [Key] public readonly int ID;
    public readonly eTokenUIType TokenType;
    /// <summary>Tokens paid per exchange unit.</summary>
    public readonly int InputTokenQuantity;
    /// <summary>The most units one exchange may take.</summary>
    public readonly int OneTimeMaxQuantity;
    /// <summary>What the player receives.</summary>
    public readonly eMWalletTokenExchangeArrayIndexType OutputType;
    /// <summary>How much of it per unit.</summary>
    public readonly int OutputValue;
    /// <summary>The item received, for the item kinds.</summary>
    public readonly int OutputID;
}
