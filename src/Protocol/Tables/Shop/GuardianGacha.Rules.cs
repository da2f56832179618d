using TBL.Guardian;

namespace TBL.Shop;

public sealed partial class GuardianGacha
{
    /// <summary>The groups to draw from in their order, each once.</summary>
    public IReadOnlyList<int> getGaurdianRandomGroupIdSet => field ??= [.. GuardianRandomGroupID.Append(BonusRandomGroupID).Distinct()];

    /// <summary>Every guardian that these groups can give, with its chance.</summary>
    public List<(Guardian.Guardian Guardian, float Rate)> guardianRandomInfoList =>
        field ??= GuardianRandomList.FindGuardianRandomGroupList(getGaurdianRandomGroupIdSet);
}
