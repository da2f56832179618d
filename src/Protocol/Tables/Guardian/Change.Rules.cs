using DB.game;

namespace TBL.Guardian;

public sealed partial class Change
{
    /// <summary>What it takes to change a guardian; null when it cannot be changed as it is.</summary>
    public static Change? For(t_guardian? guardian) =>
        guardian is null ? null : Array.Find(Array_, row => row.BaseGrade == guardian.grade && row.EnchantLevel == guardian.EnchantLevel);
}
