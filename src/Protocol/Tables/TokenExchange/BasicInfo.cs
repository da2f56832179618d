namespace TBL.TokenExchange;

/// <summary>Rules of the exchange; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    /// <summary>Seconds between two checks of a pending wallet transaction.</summary>
    [Key] public readonly short WalletCheckCoolTime;
}
