/// <summary>What is exchanged for tokens; the value is its place among the daily counts.</summary>
public enum eMWalletTokenExchangeArrayIndexType : byte
{
    YellowCash = 0,
    LowerItem = 1,
    UpperItem = 2,
    TopItem = 3,
    YellowCashPruvo = 4,
    TopItemPruvo = 5,
}
