namespace OutGame;

/// <summary>The guardians that a purchase drew.</summary>
[Wire(0xA4AB7065)]
public partial class ShopGuardianGachaInfo
{
    public List<GuardianUid> GuardianUIDList;
    public GuardianUid BonusGuardianUID;
}
