using DB.game;

namespace TBL.Guardian;

public sealed partial class GradeUp
{
    /// <summary>The awakening that a guardian is ready for; null for none.</summary>
    public static GradeUp? For(t_guardian? guardian) =>
        guardian is null ? null : Array.Find(Array_, row => row.BaseGrade == guardian.grade && row.EnchantLevel == guardian.EnchantLevel);

    /// <summary>How likely it succeeds, from 0 to 1.</summary>
    public float Chance => SuccessProb / Math.Max(1, (int)PercentageProbType);
}
