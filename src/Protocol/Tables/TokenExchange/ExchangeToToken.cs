namespace TBL.TokenExchange;

/// <summary>What a token costs.</summary>
[Sheet]
public sealed partial class ExchangeToToken
{
    /// <summary>What the player pays.</summary>
    [Key] public readonly eMWalletTokenExchangeArrayIndexType InputType;
    /// <summary>The item paid, for the item kinds.</summary>
    public readonly int InputItemID;
    /// <summary>How much of the currency or item one exchange costs.</summary>
    public readonly int InputValue;
    /// <summary>The token received.</summary>
    public readonly eTokenUIType TokenType;
    /// <summary>Tokens received per exchange.</summary>
    public readonly int OutputTokenQuantity;
    /// <summary>Exchanges allowed per day.</summary>
    public readonly int DailyOutputLimit;
}
