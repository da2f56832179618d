using DB.game;
using TBL.Guardian;

namespace Service;

// Guardians become better when others join them, for gold.
internal sealed partial class Hand
{
    private const int MostJoinGrowth = 10, MostTeach = 5;

    /// <summary>Makes a guardian the companion.</summary>
    public void Befriend(GuardianUid uid)
    {
        var guardian = Guardian(uid);
        Need(!guardian.isExploring, eSERVER_ERROR.GUARDIAN_CHANGE_FAILURE_2_1);
        Need(Tables.guardianInfo.equip_guardian_uid != uid, eSERVER_ERROR.GUARDIAN_CHANGE_FAILURE_3_1);
        Tables.guardianInfo.equip_guardian_uid = uid;
        Advance(eQuestObjectiveTargetType.GuardianEquipment, guardian.id);
        Advance(eQuestObjectiveTargetType.GuardianEquipCount, guardian.id);
    }

    public void LockGuardian(GuardianUid uid, bool isLocked)
    {
        var guardian = Guardian(uid);
        Need(!guardian.isExploring && guardian.is_lock != isLocked);
        guardian.is_lock = isLocked;
    }

    /// <param name="step">The one to reach, so that a second press changes nothing.</param>
    public void BuyRoomForGuardians(int step)
    {
        var (info, steps) = (Tables.guardianInfo, GuardianInventory.Array_);
        Need(step > info.InventoryAddCount, eSERVER_ERROR.FAILURE_IGNORE);
        Need(step < steps.Length, eSERVER_ERROR.GUARDIAN_INVENTORY_BUY_FAILURE_2_1);
        foreach (var costs in steps[(info.InventoryAddCount + 1)..(step + 1)].GroupBy(static row => row.UseCostType)) Pay(costs.Key, PriceNow(eCostValueDiscountContentsType.GuardianInventoryExpandCost, costs.Sum(static row => row.UseCostValue)));
        info.InventoryAddCount = (byte)step;
    }

    /// <summary>The others bring all that they have seen of the world.</summary>
    public void RaiseGuardian(GuardianUid uid, List<GuardianUid> others)
    {
        var guardian = Guardian(uid);
        Need(!guardian.isExploring && !guardian.IsMaxLevel);
        var joining = TakeThoseWhoJoin(uid, others, MostJoinGrowth);
        Pay(eCostType.Gold, (long)Need(guardian.tblBaseGrowth).RequireGold * joining.Count);
        Grow(guardian, guardian.accumulatedExp + joining.Sum(static other => other.tblBaseGrowth?.GiveExp ?? 0));
        Advance(eQuestObjectiveTargetType.GuardianLevelUp, guardian.id);
    }

    /// <summary>Each of the others teaches it a level of something that it does not know yet.</summary>
    public void TeachGuardian(GuardianUid uid, List<GuardianUid> others)
    {
        var guardian = Guardian(uid);
        Need(!guardian.isExploring);
        var joining = TakeThoseWhoJoin(uid, others, MostTeach);
        Need(joining.TrueForAll(other => other.grade == guardian.grade));
        Pay(eCostType.Gold, (long)Need(guardian.tblBaseGrowth).EnchantRequireGold * joining.Count);
        foreach (var _ in joining)
        {
            var open = OpenSkills(guardian);
            Need(open.Count > 0);
            guardian.passive_level[open[deed.Random.Next(open.Count)]]++;
        }
        Advance(eQuestObjectiveTargetType.GuardianEnchant, guardian.id);
        // Who lets a guardian join another has done it here, too, and may have no second one to spare.
        Advance(task => task.ObjectiveType == eQuestObjectiveTargetType.GuardianLevelUp && IsMeant(task, guardian.id));
    }

    private static List<int> OpenSkills(t_guardian guardian)
    {
        var groups = Need(guardian.tblGuardian).PassiveGroupID;
        return [.. Enumerable.Range(0, Math.Min(groups.Length, guardian.passive_level.Length)).Where(place => guardian.passive_level[place] < Passive.GePassiveMaxLevel(groups[place]))];
    }

    private List<t_guardian> TakeThoseWhoJoin(GuardianUid uid, List<GuardianUid> others, int most)
    {
        Need(others.Count > 0 && others.Count <= most && !others.Contains(uid) && others.Distinct().Count() == others.Count);
        var joining = others.ConvertAll(SpareGuardian);
        Tables.guardianList.RemoveAll(joining.Contains);
        return joining;
    }
}
