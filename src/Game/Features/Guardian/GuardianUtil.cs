using DB;
using DB.game;
using TBL.ContentsTable;
using TBL.Guardian;
using TBL.NPCTable;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;
using ReactionGroup = TBL.Reaction.ReactionGroup;

namespace Game;

/// <summary>Rules of guardians that screens need.</summary>
public static class GuardianUtil
{
    private const int LastLevel = 99, LookTwice = 6000290;

    private static readonly (GuardianWarningFlag Flag, int Text)[] s_warnings =
    [
        (GuardianWarningFlag.Level, 10101396), (GuardianWarningFlag.Enchant, 10101397), (GuardianWarningFlag.Rare, 10101398), (GuardianWarningFlag.SameGrade, 10101399),
    ];

    /// <summary>The guardians that can be drawn from these groups, with their chances.</summary>
    public static List<(GuardianRow Guardian, float Chance)> FindGuardianRandomGroupList(HashSet<int> guardianRandomGroupIdSet) =>
        GuardianRandomList.FindGuardianRandomGroupList(guardianRandomGroupIdSet);

    /// <summary>Whether guardians can be chosen and changed in this world.</summary>
    public static bool IsValidGameMode_ChangeGuardian() =>
        Global.GameManager.IngameSetting.TblGameMode is { ChangeGuardian: true, IsResetGuardianActiveSkill: false };

    /// <summary>The character stands before somebody who looks after guardians.</summary>
    public static bool IsNearGuardianNpc() =>
        Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl).Live() is { IsShow: true, InteractObject: NonPlayer person }
        && NPC.Map_.TryGetValue(person.tableIDX, out var row) && Array.Exists(row.ReactionID, static reaction =>
            ReactionGroup.Map_.TryGetValue(reaction, out var offer) && Contents.Map_.GetValueOrDefault(offer.ContentsID)?.UIMainClassName == nameof(UIGuardianScene));

    /// <summary>Fills the list with all that a guardian can do, its active skill first.</summary>
    public static void MakeGuardianSkillList(t_guardian? guardian, List<UIGuardianSkillData> guardianSkillList)
    {
        guardianSkillList.Clear();
        if (guardian?.tblGuardian is not { } row) return;
        if (row.ActiveID > 0) guardianSkillList.Add(UIGuardianSkillData.MakeActiveSkillData(row.ActiveID));
        AddPassives(row, guardian.passive_level, guardianSkillList);
    }

    /// <summary>As nobody has it yet: nothing passive is learnt.</summary>
    public static void MakeGuardianSkillList(GuardianRow? tblGuardian, List<UIGuardianSkillData> guardianSkillList)
    {
        guardianSkillList.Clear();
        if (tblGuardian is null) return;
        if (tblGuardian.ActiveID > 0) guardianSkillList.Add(UIGuardianSkillData.MakeActiveSkillData(tblGuardian.ActiveID));
        AddPassives(tblGuardian, new byte[tblGuardian.PassiveGroupID.Length], guardianSkillList);
    }

    /// <summary>The level, from this one on, in which so much experience lies; none beyond the last.</summary>
    public static BaseGrowth? FindTblBaseGrowthByExp(BaseGrowth startBaseGrowth, int accumulatedExp)
    {
        for (int level = startBaseGrowth.Level; level <= LastLevel; level++)
        {
            if (!BaseGrowth.Map_.TryGetValue(startBaseGrowth.GrowthTypeID + level, out var row)) return null;
            if (row.MinExp <= accumulatedExp && accumulatedExp < row.MaxExp) return row;
        }
        return null;
    }

    /// <summary>All levels of the guardian's passive skills, and how many there can be.</summary>
    public static (int Current, int Max) FindGuardianSkillLevel(t_guardian? guardian)
    {
        var (current, max) = (0, 0);
        if (guardian?.tblGuardian is not { } row) return default;
        foreach (var (level, group) in guardian.passive_level.Zip(row.PassiveGroupID))
        {
            if (group <= 0) continue;
            current += level;
            max += Passive.GePassiveMaxLevel(group);
        }
        return (current, max);
    }

    /// <summary>Whether every skill that a guardian has is at its highest level.</summary>
    public static bool KnowsEverything(int guardian, byte[] levels) =>
        GuardianRow.Map_.TryGetValue(guardian, out var row) && Array.Exists(row.PassiveGroupID, static group => group > 0)
        && !row.PassiveGroupID.Where((group, place) => levels.ElementAtOrDefault(place) < Passive.GePassiveMaxLevel(group)).Any();

    /// <summary>Whether a guardian can learn more than so many others can teach it.</summary>
    public static bool CheckGuardianEnchant(t_guardian guardian, int enchantMaterialCount) =>
        FindGuardianSkillLevel(guardian) is var (current, max) && enchantMaterialCount + current < max;

    /// <summary>What more room costs, by currency.</summary>
    /// <param name="extensionAddCount">The step to reach.</param>
    /// <param name="calculateCostfunc">Makes a price lower.</param>
    public static List<(eCostType Type, int Cost)> GetInventoryExtentsionCosts(int extensionAddCount, Func<int, int>? calculateCostfunc) =>
    [
        .. Enumerable.Range(RecordHost.Player.guardianInfo.InventoryAddCount + 1, Math.Max(0, extensionAddCount - RecordHost.Player.guardianInfo.InventoryAddCount))
            .Select(static step => GuardianInventory.Map_.GetValueOrDefault((short)step)).OfType<GuardianInventory>()
            .GroupBy(static step => step.UseCostType, step => calculateCostfunc?.Invoke(step.UseCostValue) ?? step.UseCostValue)
            .Select(static costs => (costs.Key, costs.Sum())),
    ];

    /// <summary>Lets the character feel what has become of its companion.</summary>
    /// <param name="prevEquipGuardian">As it was before.</param>
    public static void UpdateEquippedGuardianStat(t_guardian? prevEquipGuardian)
    {
        if (prevEquipGuardian is null || OwnPlayer.Current is not { } player || RecordHost.Player.guardianInfo.equip_guardian_uid != prevEquipGuardian.guardian_uid) return;
        player.Stat.SetupGuardianStat(prevEquipGuardian, isUnEquipment: true);
        player.Stat.SetupGuardianStat(RecordHost.Player.FindEquipGuardian(), isUnEquipment: false);
    }

    /// <summary>How grandly a guardian is presented as a reward.</summary>
    public static GuardianRewardDirectingEffectType GuardianGetRewardEffectStep(t_guardian? guardian) => guardian?.grade switch
    {
        null or eGuardianGradeType.Common or eGuardianGradeType.UnCommon => GuardianRewardDirectingEffectType.Normal,
        eGuardianGradeType.Rare => GuardianRewardDirectingEffectType.Rare,
        eGuardianGradeType.Hero => GuardianRewardDirectingEffectType.Hero,
        eGuardianGradeType.Legend => GuardianRewardDirectingEffectType.Legend,
        _ => GuardianRewardDirectingEffectType.Unique,
    };

    /// <summary>Adds what the player may regret about a guardian that is to join another; true when there is anything, also from before.</summary>
    public static bool CheckGuardianWarningFlag(t_guardian guardian, ref DirtyFlag result)
    {
        if (guardian.level > 1) result.Add((ulong)GuardianWarningFlag.Level);
        if (Array.Exists(guardian.passive_level, static level => level != 0)) result.Add((ulong)GuardianWarningFlag.Enchant);
        if (guardian.grade > eGuardianGradeType.UnCommon) result.Add((ulong)GuardianWarningFlag.Rare);
        return result.IsValid();
    }

    /// <summary>Tells the player what there is to regret; goes on when he is sure.</summary>
    public static void ShowGuardianWarningMessage(DirtyFlag checkFlag, Action callback)
    {
        var reasons = string.Concat(s_warnings.Where(warning => checkFlag.Has((ulong)warning.Flag)).Select(static warning => "\n" + TextExtension.GetMessageText(warning.Text)));
        Global.UIManager.OpenMsgPopup(LookTwice, null, callback, reasons);
    }

    private static void AddPassives(GuardianRow row, byte[] levels, List<UIGuardianSkillData> skills)
    {
        foreach (var (level, group) in levels.Zip(row.PassiveGroupID))
            if (group > 0) skills.Add(UIGuardianSkillData.MakePassiveSkillData(group, level));
    }
}
