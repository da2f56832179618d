namespace TBL.TokenExchange;

/// <summary>Rules of the exchange; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    [Key] public readonly short WalletCheckCoolTime; // seconds between two checks of a pending wallet transaction
}
