using OutGame;
using TBL.ItemTable;
using TBL.RewardTable;

namespace Service;

// What a character does, counted for its missions and achievements.
internal sealed partial class Hand
{
    public Missions Missions => new(deed, this);

    public Achievements Achievements => new(deed, Tables);

    /// <summary>
    /// Counts something that happened. Whoever writes what makes it happen calls this there, so that missions and achievements that ask
    /// for it need nothing but rows. What quests ask for, too, <see cref="Advance(eQuestObjectiveTargetType, int, int)"/> counts for all.
    /// </summary>
    /// <param name="facts">What it was: the numbers of the monster, item or place, and of its kind. Rows that name none count every one.</param>
    public void Tally(eAchievementType what, long count = 1, params ReadOnlySpan<int> facts)
    {
        // Nobody earns anything with what he is born with.
        if (what == eAchievementType.NONE || !Missions.HaveBegun) return;
        Missions.Renew();
        Missions.Count(MissionKinds.ForMissions(what), count, facts);
        Achievements.Count(what, count, facts);
    }

    /// <summary>The character has come by something, wherever from.</summary>
    private void TallyFind(Item item, int count)
    {
        Tally(eAchievementType.Get_Item_ID_Quantity, count, item.ID);
        Tally(eAchievementType.Get_Item_UseType_Quantity, count, (int)item.ItemUseType);
        Tally(eAchievementType.Get_Item_InventoryType_Quantity, count, (int)item.InventoryType);
        if (!EquipItem.Map_.TryGetValue(item.ID, out var equipment)) return;
        Tally(eAchievementType.Get_Item_EquipSlot_Quantity, count, (int)equipment.EquipSlot);
        Tally(eAchievementType.Get_Item_Equip_Grade_Quantity, count, item.Grade);
    }

    /// <summary>Gives fixed rewards, as long as the purse can hold them.</summary>
    public RewardInfo GiveFixed(eRewardReasonType reason, IEnumerable<int> rewards, eSERVER_ERROR otherwise)
    {
        var given = Reward(reason);
        foreach (var id in rewards)
        {
            if (FixedReward.Map_.TryGetValue(id, out var reward))
                foreach (var (type, value) in reward.CostType.Zip(reward.CostValue)) Need(type == eCostType.None || Tables.CanRecieveGoods(type, value), otherwise);
            given.AddFixed(id);
        }
        return given.Shown;
    }
}
