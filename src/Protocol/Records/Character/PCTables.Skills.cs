using TBL.PlayerLevelTable;
using TBL.VIP;

namespace DB.game;

public partial class PCTables
{
    /// <summary>The dots of the fight ask for this every second, so it takes no memory.</summary>
    public int GetTotalSkillPoint()
    {
        int total = skillPoint.etc_point;
        foreach (var row in Character.Array_)
            if (row.ClassType == class_type && row.Level <= character.level) total += row.LevelUpRewardSkillPoint;
        return total;
    }

    public int GetRemainSkillPoint() => Math.Max(0, GetTotalSkillPoint() - skillPoint.use_point - skillPoint.etc_use_point);

    public bool IsAvailableLearnSkill(int skillLearnLevel_, int needSkillPoint_, int needGold_) =>
        character?.level >= skillLearnLevel_ && GetRemainSkillPoint() >= needSkillPoint_ && GetCostType(eCostType.Gold) >= needGold_;

    /// <summary>What the level costs this character; patrons pay less.</summary>
    public int GetSkillGold(TBL.PlayerSkillLevel.Info level) => Reduce(level.NeedGold, VIPInfo.Map_.GetValueOrDefault(vipInfo.level)?.PlayerSkillNeedGoldRatio);

    /// <inheritdoc cref="GetSkillGold(TBL.PlayerSkillLevel.Info)"/>
    public int GetSkillGold(TBL.PlayerPassive.Info level) => Reduce(level.NeedGold, VIPInfo.Map_.GetValueOrDefault(vipInfo.level)?.PlayerPassiveNeedGoldRatio);

    private static int Reduce(int gold, float? ratio) => (int)MathF.Floor((ratio ?? 1) * gold);
}
