/*
 * Uses up items from a stack and applies what their use type stands for. ItemUse takes the pieces
 * first, because Take also returns the item row that the switch needs, and a failed Need in any
 * branch ends the deed. Boxes go on to Unpack or Hatch, which gather a reward and show it to the
 * client through deed.Then.
 */
using OutGame;
using Shared;
using TBL.ItemBuff;
using TBL.ItemTable;
using TBL.RewardTable;

namespace Service;

internal sealed partial class FieldSession
{
    private const int MostAtOnce = 100, Baskets = 1, OrdinaryGuardians = 11;

    public override void ItemUse(ItemUIDInfo info, Delegate_ItemUse__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            int count = info.item_count;
            Need(count is > 0 and <= MostAtOnce);
            var item = deed.Mine.Take(info.item_uid, count);
            // Only potions and group buffs need a living character; the dead can still open boxes.
            Need(IsAlive || item.ItemUseType is not (eItemUseType.Potion or eItemUseType.GroupBuff), eSERVER_ERROR.ITEM_BUFF_FAILURE_2_1);
            deed.Mine.Tally(eAchievementType.Use_Item_ID_Quantity, count, item.ID);
            deed.Mine.Tally(eAchievementType.Use_Item_UseType_Quantity, count, (int)item.ItemUseType);
            switch (item.ItemUseType)
            {
                // Potions and group buffs go one at a time: a count of 2 matches neither case and
                // falls to the default, which refuses it.
                case eItemUseType.Potion when count == 1: DrinkPotion(deed, Need(Potion.Map_.GetValueOrDefault(item.ID))); break;
                case eItemUseType.GroupBuff when count == 1: DrinkTonic(deed, Need(ItemBuff.Map_.GetValueOrDefault(item.ID))); break;
                case eItemUseType.RandomNormalBox or eItemUseType.PackageItem: Unpack(deed, item, count); break;
                case eItemUseType.RandomGuardianBox: Hatch(deed, Need(RandomGuardianBox.Map_.GetValueOrDefault(item.ID)).GuardianRandomGroup, count); break;
                // The cast loses nothing, as count is at most MostAtOnce.
                case eItemUseType.SkillPoint: deed.Mine.Tables.skillPoint.etc_point += (short)count; break;
                case eItemUseType.SkillPointInitialize:
                    var points = deed.Mine.Tables.skillPoint;
                    // With no points spent there is nothing to give back, so the item is not used
                    // up for nothing.
                    Need(points.use_point + points.etc_use_point > 0, eSERVER_ERROR.ITEM_USE_SKILL_POINT_INITIALIZE_FAILURE_1_1);
                    FirstSkills.Relearn(deed.Mine.Tables);
                    break;
                case eItemUseType.VIPPoint: deed.Mine.GiveVipPoints(Need(VIPPoint.Map_.GetValueOrDefault(item.ID)).VIPPointValue * count); break;
                default: Need(false); break;
            }
        }, return_action__.Invoke);

    /// <summary>A reward of this kind is shown in a window.</summary>
    private void Unpack(Deed deed, Item box, int count)
    {
        var reward = deed.Mine.Reward(eRewardReasonType.ItemRandomNormalBox);
        // AddDraws asks for room for the whole count before the first draw. A box with rows in
        // both tables gives both contents.
        if (RandomNormalBox.Map_.TryGetValue(box.ID, out var random)) reward.AddDraws(random.ItemDropID, count);
        for (var i = 0; i < count && PackageItem.Map_.TryGetValue(box.ID, out var package); i++)
        {
            // Zip pairs each id with the quantity at the same index and stops at the shorter list.
            foreach (var (id, quantity) in package.Item.Zip(package.Quantity)) reward.AddItem(id, quantity);
            foreach (var group in package.ClassItemGroupID) reward.AddItem(ClassItems.Find(group, deed.Mine.Tables.class_type), 1);
        }
        deed.Then(() => Client!.OnDropReward(0, SceneId, reward.Shown));
    }

    /// <summary>The second guardian is there to join the first, which nobody has joined yet, so it is none that one would miss.</summary>
    private void Hatch(Deed deed, int group, int count)
    {
        // Asked for the whole count at once, so ten boxes need room for ten guardians before any
        // is drawn.
        Need(deed.Mine.HasRoomForGuardians(count), eSERVER_ERROR.MAIL_REWARD_GUARDIAN_INVENTORY_FULL);
        var reward = deed.Mine.Reward(eRewardReasonType.ItemRandomGuardianBox);
        for (var i = 0; i < count; i++)
        {
            // The pattern fits a list of exactly one guardian at level 1. Group 1 is then drawn as
            // group 11; with no guardian, two, or one at level 2 it stays 1. The list is looked at
            // anew for each box.
            var guardian = Draws.Guardian(deed.Random, group == Baskets && deed.Mine.Tables.guardianList is [{ level: 1 }] ? OrdinaryGuardians : group);
            Need(guardian > 0);
            reward.Add(new RewardPart(RewardKind.Guardian, guardian, 1));
        }
        deed.Then(() => Client!.OnDropReward(0, SceneId, reward.Shown));
    }
}
