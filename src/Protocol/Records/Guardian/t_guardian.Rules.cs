using Maths;
using TBL;
using TBL.Guardian;

namespace DB.game;

public partial class t_guardian
{
    private Guardian? _tblGuardian;
    private BaseGrowth? _tblBaseGrowth;

    public Guardian? tblGuardian => Guardian.Find(id, ref _tblGuardian);

    /// <summary>What the guardian has at its level.</summary>
    public BaseGrowth? tblBaseGrowth => tblGuardian is { } row ? BaseGrowth.Find(row.GrowthTypeID + level, ref _tblBaseGrowth) : null;

    public bool IsMaxLevel => tblGuardian is { } row && level >= row.MaxLevel;
    public int accumulatedExp => (tblBaseGrowth?.MinExp ?? 0) + exp;
    public Color nameColor => tblGuardian?.NameColor ?? Color.White;
    public bool tradeable => tblGuardian?.Tradeable ?? false;
    public eGuardianGradeType grade => tblGuardian?.GuardianGrade ?? eGuardianGradeType.None;

    /// <summary>Whether the player has put anything into the guardian that would be lost with it.</summary>
    public bool IsImportant => level > 1 || Array.Exists(passive_level, passive => passive != 0);

    /// <summary>All that its passive skills have learned.</summary>
    public int EnchantLevel
    {
        get
        {
            var sum = 0;
            foreach (var level in passive_level) sum += level;
            return sum;
        }
    }

    public bool isExploring => exploration_id >= 1 && !exploration_reward;

    public string GetName() => tblGuardian is { } row ? TableHost.GetText(row.Name) : "";
    public string GetIconName() => tblGuardian?.IconResourcePath ?? "";
}
