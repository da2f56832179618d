namespace TBL.TokenExchange;

/// <summary>Looks of a token.</summary>
[Sheet]
public sealed partial class TokenInfo
{
    /// <summary>The wallet token.</summary>
    [Key] public readonly eTokenUIType TokenType;
    /// <summary>Text id of the token's name.</summary>
    public readonly int Name;
    /// <summary>Text id of the token's description.</summary>
    public readonly int Desc;
    /// <summary>Name of the token's icon sprite.</summary>
    public readonly string IconName;
}
