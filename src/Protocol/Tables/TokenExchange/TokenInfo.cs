namespace TBL.TokenExchange;

/// <summary>Looks of a token.</summary>
[Sheet]
public sealed partial class TokenInfo
{
    [Key] public readonly eTokenUIType TokenType;
    public readonly int Name;
    public readonly int Desc;
    public readonly string IconName;
}
