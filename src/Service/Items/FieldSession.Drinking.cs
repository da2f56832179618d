using DB.game;
using Shared;
using TBL.ItemBuff;
using TBL.ItemTable;
using TBL.PotionTable;

namespace Service;

// Potions heal at once and then rest. Tonics work for minutes, also in the next field and after a fall.
internal sealed partial class FieldSession
{
    /// <summary>Clients count from their press on, and no message takes quite as long as the last one.</summary>
    private static readonly TimeSpan s_tolerance = TimeSpan.FromSeconds(0.5);

    /// <summary>Gives back what the character drank somewhere else and what still works.</summary>
    private void ResumeTonics()
    {
        var now = Service.Now;
        foreach (var drunk in Tables.itemBuffGroupList)
            if (drunk.end_date > now && ItemBuff.Map_.TryGetValue(drunk.item_id, out var tonic)) Hero.Buffs.Resume(tonic.BuffGroupID, Hero, drunk.end_date);
    }

    private void DrinkPotion(Deed deed, Potion potion)
    {
        var earlier = Hero.NextPotion;
        Need(deed.Now + s_tolerance >= earlier, eSERVER_ERROR.ITEM_BUFF_FAILURE_1_1);
        deed.Otherwise(() => Hero.NextPotion = earlier);
        Hero.NextPotion = deed.Now + TimeSpan.FromSeconds(PotionRest.Seconds(deed.Mine.Tables.vipInfo.level));
        deed.Then(() =>
        {
            var health = potion.Type == eItemPotionType.HpRatio ? potion.Value * Hero.MaxHealth : potion.Value;
            Hero.Heal((int)(health * (1 + Hero.Stats.GetStatValue(eStatType.Potion_Recovery_Add_Ratio))), Hero, eHealType.Potion);
        });
    }

    /// <summary>One of a kind works at a time: a second one takes the place of the first. When it is over, the kind has to rest.</summary>
    private void DrinkTonic(Deed deed, ItemBuff tonic)
    {
        var drunk = deed.Mine.Tables.itemBuffGroupList;
        drunk.RemoveAll(row => !ItemBuff.Map_.TryGetValue(row.item_id, out var other) || row.end_date + RestOf(other) - s_tolerance <= deed.Now);
        var same = drunk.Find(row => ItemBuff.Map_[row.item_id].ItemBuffGroup == tonic.ItemBuffGroup);
        Need(same == null || same.end_date > deed.Now, eSERVER_ERROR.ITEM_BUFF_FAILURE_1_1);
        Need(same != null || drunk.Count(row => row.end_date > deed.Now) < BasicInfo.Array_[0].MaxItemBuffGroupQuantity, eSERVER_ERROR.ITEM_BUFF_FAILURE_1_5);
        if (same != null) drunk.Remove(same);
        drunk.Add(new t_item_buff_group { item_id = tonic.ItemID, end_date = deed.Now.AddSeconds(tonic.Duration) });
        var replaced = same != null && same.item_id != tonic.ItemID ? ItemBuff.Map_[same.item_id] : null;
        deed.Then(() =>
        {
            if (replaced != null) Hero.Buffs.End(replaced.BuffGroupID);
            Hero.Buffs.Receive(tonic.BuffGroupID, Hero);
        });
    }

    private static TimeSpan RestOf(ItemBuff tonic) =>
        ItemBuffGroupAttribution.Map_.GetValueOrDefault(tonic.ItemBuffGroup) is { OverlapUse: false } kind ? TimeSpan.FromSeconds(kind.CoolTime) : TimeSpan.Zero;
}
