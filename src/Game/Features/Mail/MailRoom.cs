/*
 * Keeps a running tally of currencies, free stack space, bag places and guardians, read from the
 * player once at the start. Take adds a letter to a trial copy and keeps that copy only if nothing
 * the letter raised goes over its limit, so the order of the letters matters. A refused letter
 * leaves the tally alone but records its reason, and Tell sums the reasons up in one message. The
 * player's tables are only read here.
 */
using DB;
using DB.game;
using DB.game.mail;
using TBL.CostTable;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Tries which letters fit together into purse, bag and stable, one after the other.</summary>
internal sealed class MailRoom
{
    private const int NoRoom = 9000051, PurseFull = 9000053, Both = 9000055;

    /// <summary>
    /// Currencies outside this list never hold a letter back. The order also decides which full
    /// currency Tell names.
    /// </summary>
    private static readonly eCostType[] s_purse = [eCostType.Gold, eCostType.BonusCash, eCostType.HonorPoint, eCostType.Cash, eCostType.ShopMileage, eCostType.YellowCash];

    private readonly PCTables _player;
    private readonly HashSet<eCostType> _full = [];
    private bool _hasNoRoom;
    private Held _held;

    public MailRoom(PCTables player)
    {
        _player = player;
        var loose = new Dictionary<int, int>();
        // Adds up the free space of all stacks of an item; a stack above its size counts as 0 and
        // takes nothing from the others.
        foreach (var stack in player.consume_inventory)
            if (stack.tbl_item is { } item) loose[stack.item_id] = loose.GetValueOrDefault(stack.item_id) + Math.Max(0, PCTables.SizeOfStack(item) - stack.count);
        _held = new Held(s_purse.ToDictionary(static type => type, player.GetCostType), loose, player.UsedRoom, player.guardianList.Count);
    }

    /// <summary>Takes a letter's contents in, if all of them fit.</summary>
    public bool Take(t_mail mail)
    {
        // Copying the struct alone would share both dictionaries, and a refused letter would then
        // still change the tally.
        var then = _held with { Costs = new(_held.Costs), Loose = new(_held.Loose) };
        for (var i = 0; i < mail.reward_type.Length; i++)
        {
            var (id, count) = (mail.reward_type_id[i], mail.count[i]);
            switch (mail.reward_type[i])
            {
                case eMailRewardType.Cost when then.Costs.ContainsKey((eCostType)id): then.Costs[(eCostType)id] += count; break;
                case eMailRewardType.Guardian: then.Guardians += count; break;
                case eMailRewardType.Item when Item.Map_.TryGetValue(id, out var item): then.Add(item, count); break;
            }
        }
        // Only what this letter raises can refuse it: a currency already over its limit does not
        // block a letter without that currency.
        var tooMuch = s_purse.Where(type => then.Costs[type] > _held.Costs[type] && then.Costs[type] > MostOf(type)).ToArray();
        var isFull = then.Places > _held.Places && then.Places > _player.character.MaxInventoryCount
            || then.Guardians > _held.Guardians && then.Guardians > _player.guardianInfo.MaxInventoryCount;
        if (tooMuch.Length == 0 && !isFull)
        {
            _held = then;
            return true;
        }
        _full.UnionWith(tooMuch);
        _hasNoRoom |= isFull;
        return false;
    }

    /// <summary>Tells the player what was in the way, if anything was.</summary>
    public void Tell()
    {
        if (_hasNoRoom) Global.UIManager.OpenMsgPopup(_full.Count > 0 ? Both : NoRoom);
        else if (_full.Count > 0) Global.UIManager.OpenMsgPopup(PurseFull, null, null, TextExtension.GetText(Cost.Map_[s_purse.First(_full.Contains)].Name));
    }

    /// <summary>
    /// A currency without a table row has no limit.
    /// </summary>
    private long MostOf(eCostType type) => type == eCostType.ShopMileage ? _player.vipInfo.ShopMileageMax : Cost.Map_.GetValueOrDefault(type)?.MaxCount ?? long.MaxValue;

    /// <param name="Loose">What the stacks of an item still hold.</param>
    /// <param name="Places">Those of the bag that are taken.</param>
    private record struct Held(Dictionary<eCostType, long> Costs, Dictionary<int, int> Loose, int Places, int Guardians)
    {
        public void Add(Item item, int count)
        {
            // Each piece of equipment takes a place of its own, since it does not stack.
            if (item.ItemGroupType == eItemGroupType.Equipment) Places += count;
            if (item.ItemGroupType != eItemGroupType.Consume) return;
            // Fills open stacks first, then rounds up to new ones. With size 100, 30 loose and 250
            // coming, rest is 220: 3 new places, and 80 loose afterwards. With only 20 coming,
            // rest is -10: no new place, and 10 loose.
            var (size, rest) = (PCTables.SizeOfStack(item), count - Loose.GetValueOrDefault(item.ID));
            var stacks = Math.Max(0, (rest + size - 1) / size);
            Places += stacks;
            Loose[item.ID] = stacks * size - rest;
        }
    }
}
