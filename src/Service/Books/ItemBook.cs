using DB.game;
using TBL.ItemDictionary;
using TBL.ItemTable;

namespace Service;

/// <summary>The collections of a character: of what it has ever held one, and what that was worth.</summary>
internal sealed class ItemBook(PCTables tables)
{
    /// <summary>Writes down something that the character has come by.</summary>
    public void Note(ItemId item)
    {
        var group = EquipItem.Map_.GetValueOrDefault(item)?.ClassItemGroupID ?? Costume.Map_.GetValueOrDefault(item)?.ClassItemGroupID ?? 0;
        foreach (var row in ItemDictionary.Array_)
        {
            for (var place = 0; place < row.CollectItemID.Length; place++)
                if ((row.CollectItemID[place] == item || row.CollectItemID[place] == group) && row.ItemAt(place, tables.class_type) == item && row.IsFor(tables.class_type)) Note(row, place);
        }
    }

    /// <summary>Writes down all that the character has now, for what it got before there was a collection for it.</summary>
    public void Look()
    {
        IEnumerable<t_item>[] all = [tables.equipment, tables.inventory, tables.consume_inventory, tables.costume_equipment, tables.costume_inventory];
        foreach (var item in all.SelectMany(static items => items).Select(static item => item.item_id).Distinct().ToArray()) Note(item);
    }

    /// <returns>The reward for one thing of a collection.</returns>
    public int Claim(int collection, int place)
    {
        var (row, held) = Find(collection);
        Need(place >= 0 && place < row.CollectItemID.Length && held.item_clear[place], eSERVER_ERROR.NO_REWARD_ITEM_DICTIONARY_NO_OBTAIN);
        Need(!held.item_reward[place], eSERVER_ERROR.ALREADY_REWARD_ITEM_DICTIONARY_REWARDED);
        held.item_reward[place] = true;
        return row.ObtainReward.ElementAtOrDefault(place);
    }

    /// <returns>The reward for the whole collection.</returns>
    public int ClaimWhole(int collection)
    {
        var (row, held) = Find(collection);
        Need(IsWhole(row, held), eSERVER_ERROR.NO_REWARD_ITEM_DICTIONARY_NO_OBTAIN);
        Need(!held.is_reward, eSERVER_ERROR.ALREADY_REWARD_ITEM_DICTIONARY_REWARDED);
        held.is_reward = true;
        return row.RewardID;
    }

    /// <param name="hasRoomFor">Tells of a reward whether it can be given now. The others go on waiting.</param>
    /// <returns>All rewards that wait. Each has to be given before the next is asked for: what it brings may be a find, too.</returns>
    public IEnumerable<int> ClaimAll(Predicate<int> hasRoomFor)
    {
        Need(Owed().Any(), eSERVER_ERROR.ALREADY_REWARD_ITEM_DICTIONARY_REWARDED);
        Need(Owed().Any(claim => hasRoomFor(claim.Reward)), eSERVER_ERROR.INVENTORY_FULL);
        while (Owed().FirstOrDefault(claim => hasRoomFor(claim.Reward)) is { Collection: > 0 } next) yield return next.Place is { } place ? Claim(next.Collection, place) : ClaimWhole(next.Collection);
    }

    /// <summary>What can be claimed: for a thing in its place, or for a whole collection.</summary>
    private IEnumerable<(int Collection, int? Place, int Reward)> Owed()
    {
        foreach (var held in tables.item_dictionary)
        {
            if (!ItemDictionary.Map_.TryGetValue(held.id, out var row) || !row.IsFor(tables.class_type)) continue;
            for (var place = 0; place < row.CollectItemID.Length; place++)
                if (held.item_clear[place] && !held.item_reward[place]) yield return (held.id, place, row.ObtainReward.ElementAtOrDefault(place));
            if (IsWhole(row, held) && !held.is_reward) yield return (held.id, null, row.RewardID);
        }
    }

    private static bool IsWhole(ItemDictionary row, t_item_dictionary held) => held.item_clear.Take(row.CollectItemID.Length).All(static isHad => isHad);

    private void Note(ItemDictionary row, int place)
    {
        var held = tables.item_dictionary.Find(held => held.id == row.ID);
        if (held == null) tables.item_dictionary.Add(held = new t_item_dictionary { id = row.ID });
        held.item_clear[place] = true;
    }

    private (ItemDictionary Row, t_item_dictionary Held) Find(int collection)
    {
        var row = Need(ItemDictionary.Map_.GetValueOrDefault(collection), eSERVER_ERROR.NO_EXIST_ITEM_DICTIONARY_DATA);
        Need(row.IsFor(tables.class_type), eSERVER_ERROR.NO_EXIST_ITEM_DICTIONARY_DATA);
        return (row, Need(tables.item_dictionary.Find(held => held.id == collection), eSERVER_ERROR.NO_REWARD_ITEM_DICTIONARY_NO_OBTAIN));
    }
}
