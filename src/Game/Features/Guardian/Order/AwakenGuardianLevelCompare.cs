using DB.game;

namespace Game;

/// <summary>Guardians that can be awakened come first.</summary>
public partial class AwakenGuardianLevelCompare : GuardianLevelCompare
{
    protected override int CompareUse(t_guardian x, t_guardian y) =>
        GuardianAwakenManager.IsUseGuardian(y).CompareTo(GuardianAwakenManager.IsUseGuardian(x));
}
