namespace TBL.Costume;

/// <summary>Rules of costume gachas; the first row counts.</summary>
[Sheet]
public sealed partial class CostumeGatchaBasicInfo
{
    [Key] public readonly int InstantPurchaseID; // instant-purchase row that sells gacha tickets
    public readonly TimeSpan FreeGatchaRefreshTime; // time after the character's last free pull until the next free pull
}
