namespace TBL.Costume;

/// <summary>Rules of costume gachas; the first row counts.</summary>
[Sheet]
public sealed partial class CostumeGatchaBasicInfo
{
    /// <summary>Instant-purchase row that sells gacha tickets.</summary>
    [Key] public readonly int InstantPurchaseID;
    /// <summary>Time after the character's last free pull until the next free pull.</summary>
    public readonly TimeSpan FreeGatchaRefreshTime;
}
