namespace TBL.TokenExchange;

/// <summary>Looks of a token.</summary>
[Sheet]
public sealed partial class TokenInfo
{
    [Key] public readonly eTokenUIType TokenType; // the wallet token
    public readonly int Name; // text id of the token's name
    public readonly int Desc; // text id of the token's description
    public readonly string IconName; // name of the token's icon sprite
}
