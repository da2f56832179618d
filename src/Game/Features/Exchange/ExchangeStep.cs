namespace Game;

/// <summary>What the player asks for when the wallet has done its work.</summary>
internal enum ExchangeStep
{
    None,
    TakeTokens,
    ConfirmSpent,
    TakeGoods,
}
