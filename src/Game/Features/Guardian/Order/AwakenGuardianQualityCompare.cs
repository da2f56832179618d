using DB.game;

namespace Game;

/// <summary>Guardians that can be awakened come first.</summary>
public partial class AwakenGuardianQualityCompare : GuardianQualityCompare
{
    protected override int CompareUse(t_guardian x, t_guardian y) =>
        GuardianAwakenManager.IsUseGuardian(y).CompareTo(GuardianAwakenManager.IsUseGuardian(x));
}
