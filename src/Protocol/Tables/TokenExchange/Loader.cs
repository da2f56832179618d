namespace TBL.TokenExchange;

[TableFile(typeof(BasicInfo), typeof(ExchangeToToken), typeof(ExchangeToCost), typeof(TokenInfo))]
public sealed partial class Loader;
