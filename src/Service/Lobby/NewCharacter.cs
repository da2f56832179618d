/*
 * Builds a character within one deed and returns it once it is registered. Create first fills the
 * tables that need only the level and class, then works through the character's Hand for
 * equipment, gifts and skipped quests, and last adds it to the accounts and names it. The order
 * matters, as later steps read what earlier ones wrote. The caller must have checked the class,
 * the name and that a slot is free.
 */
using DB;
using DB.game;
using TBL.ItemTable;
using TBL.PlayerTable;
using TBL.Quest;
using TBL.WorldMap;

namespace Service;

/// <summary>Makes characters with all that their class begins with.</summary>
internal sealed class NewCharacter(Deed deed)
{
    public Character Create(Account account, eCharacterClassType classType, string name, t_customizing? looks)
    {
        var character = new Character(account);
        var tables = character.Tables;
        tables.character.character_uid = deed.NewId();
        (tables.character.level, tables.character.class_type) = (deed.Service.Options.Level, classType);
        // Needs the level set above: a character that does not start at level 1 also has to start
        // with the experience of its level.
        tables.exp.value = Character.BeginOfLevel(tables);
        tables.character_name.account_uid = account.Uid;
        // Takes no more than a face has, whatever a client sends: everybody who meets the character gets it.
        if (looks != null) tables.customizing.CopyFromIncrease(looks);
        // Whatever flag the copied looks leave behind, the row starts out unmarked.
        tables.customizing.eflag = eDirtyFlag.NONE;
        // Other code looks these rows up by type and expects to find them, as NextTutorialStep
        // does.
        foreach (var type in Enum.GetValues<eContentsInfoType>().Where(type => type != eContentsInfoType.None))
            tables.contents_info.Add(new t_contents_info { type = type });
        if (QuestGroup.Array_.Length > 0) tables.quest.Add(new t_quest { id = QuestGroup.Array_[0].QuestID, is_new = true });
        FirstSkills.Learn(tables);
        if (tables.character.level > 1) FirstSkills.CatchUp(tables);
        PutIntoFirstZone(tables.recent_play_zone);

        var hand = deed.Of(character);
        hand.Create();
        if (EquipInfo.Map_.TryGetValue(classType, out var start)) Equip(hand, start);
        if (deed.Service.Options.Quest > 0) hand.SkipStoryTo(deed.Service.Options.Quest);
        // Comes after Equip and SkipStoryTo because Stats.Of reads the tables; taken earlier, the
        // health would not reckon with what they add.
        tables.hp.value = Stats.Of(tables).MaxHealth;
        Enlist(hand);
        deed.Service.Accounts.Add(deed, character);
        deed.Service.Accounts.Name(deed, character, name);
        return character;
    }

    private void Equip(Hand hand, EquipInfo start)
    {
        foreach (var item in start.Initialize_ItemID.Where(id => id > 0))
            hand.Tables.equipment.Add(new t_equip_item { item_uid = deed.NewId(), item_id = item });
        // Ids and counts pair by position. Ids 501 and 0 with counts 0 and 3 give one piece of
        // 501: the zero count is raised to 1, and the pair without an item is dropped.
        foreach (var (item, count) in start.Inventory_ItemID.Zip(start.Inventory_ItemCount).Where(item => item.First > 0)) hand.Give(item, Math.Max(1, count));
        foreach (var (type, value) in start.CostType.Zip(start.CostValue).Where(cost => cost.First != eCostType.None)) hand.Give(type, value);
    }

    // The first quest begins where a new character stands.
    private void PutIntoFirstZone(t_recent_play_zone place)
    {
        var task = QuestGroup.Array_ is [var first, ..] ? QuestTask.Map_.GetValueOrDefault(first.TaskID[0]) : null;
        // The zone from the options goes first, then the one where the first task of the first
        // quest leads, then the first town in the table. If there is none of these, the place
        // stays as it was.
        var zone = Zone.Map_.GetValueOrDefault(deed.Service.Options.Zone) ?? Zone.Map_.GetValueOrDefault(task?.TargetZoneID ?? 0) ?? Array.Find(Zone.Array_, zone => zone.WorldType == eWorldType.Town);
        if (zone == null) return;
        World.Place(place, zone, deed.Service.World.Levels.Arrival(Stage.Of(zone), deed.Service.Options.Gate));
    }

    private static void Enlist(Hand hand)
    {
        var list = hand.Shared.character_list;
        // Finds the first slot with no uid: with slots 0 and 1 filled it is 2. Uid and class must
        // go to the same index, as the two arrays belong together. In a full list it would be -1,
        // and the write would throw.
        var slot = Array.IndexOf(list.character_uids, default);
        (list.character_uids[slot], list.character_class[slot]) = (hand.Uid, hand.Tables.class_type);
    }
}
