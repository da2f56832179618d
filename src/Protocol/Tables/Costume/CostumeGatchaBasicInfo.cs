namespace TBL.Costume;

/// <summary>Rules of costume gachas; the first row counts.</summary>
[Sheet]
public sealed partial class CostumeGatchaBasicInfo
{
    [Key] public readonly int InstantPurchaseID;
    public readonly TimeSpan FreeGatchaRefreshTime;
}
