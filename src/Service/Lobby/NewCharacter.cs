using DB;
using DB.game;
using TBL.ItemTable;
using TBL.PlayerTable;
using TBL.Quest;
using TBL.VIP;
using TBL.WorldMap;
using Level = TBL.PlayerSkillLevel.Info;

namespace Service;

/// <summary>Makes characters with all that their class begins with.</summary>
internal sealed class NewCharacter(Deed deed)
{
    public Character Create(Account account, eCharacterClassType classType, string name, t_customizing? looks)
    {
        var character = new Character(account);
        var tables = character.Tables;
        tables.character.character_uid = deed.NewId();
        (tables.character.level, tables.character.class_type) = (1, classType);
        tables.character_name.account_uid = account.Uid;
        if (looks != null) tables.customizing.CopyFrom(looks);
        tables.customizing.eflag = eDirtyFlag.NONE;
        foreach (var type in Enum.GetValues<eContentsInfoType>().Where(type => type != eContentsInfoType.None))
            tables.contents_info.Add(new t_contents_info { type = type });
        if (QuestGroup.Array_.Length > 0) tables.quest.Add(new t_quest { id = QuestGroup.Array_[0].QuestID, is_new = true });
        // Nobody teaches the later ones yet.
        foreach (var skill in TBL.PlayerSkill.Skill.Array_.Where(skill => skill.ClassType == classType))
            tables.skillList.Add(new t_skill_info { id = skill.PlayerSkillID, level = 1 });
        ChooseAutoSkills(tables);
        foreach (var passive in TBL.PlayerPassive.Info.Array_.Where(row => row.ClassType == classType && row is { Level: 1, PassiveOpenSkillType: ePassiveOpenSkillType.Evade }))
            tables.passiveList.Add(new t_passive_info { id = passive.PassiveID, level = 1 });
        PutIntoFirstZone(tables.recent_play_zone);

        var hand = deed.Of(character);
        hand.Create();
        if (EquipInfo.Map_.TryGetValue(classType, out var start)) Equip(hand, start);
        tables.hp.value = Stats.Of(tables).MaxHealth;
        Enlist(hand);
        deed.Service.Accounts.Add(deed, character);
        deed.Service.Accounts.Name(deed, character, name);
        return character;
    }

    /// <summary>No screen lets players choose yet which skills a character uses by itself: these are the first ones, as many as everybody may.</summary>
    private static void ChooseAutoSkills(PCTables tables)
    {
        if (!VIPInfo.Map_.TryGetValue(0, out var places)) return;
        var skills = tables.skillList.Select(static learnt => Array.Find(Level.Array_, row => row.PlayerSkillID == learnt.id && row.Level == learnt.level)?.TriggerSkillID ?? 0);
        foreach (var (type, count) in ((eSkillAutoSetType, int)[])[(eSkillAutoSetType.PVE, places.PVESlot), (eSkillAutoSetType.PVP, places.PVPSlot)])
        {
            var chosen = new t_skill_auto_set_info { type = type };
            skills.Take(Math.Min(count, chosen.id.Length)).ToArray().CopyTo(chosen.id, 0);
            tables.skillAutoSetInfoList.Add(chosen);
        }
    }

    private void Equip(Hand hand, EquipInfo start)
    {
        foreach (var item in start.Initialize_ItemID.Where(id => id > 0))
            hand.Tables.equipment.Add(new t_equip_item { item_uid = deed.NewId(), item_id = item });
        foreach (var (item, count) in start.Inventory_ItemID.Zip(start.Inventory_ItemCount).Where(item => item.First > 0)) hand.Give(item, Math.Max(1, count));
        foreach (var (type, value) in start.CostType.Zip(start.CostValue).Where(cost => cost.First != eCostType.None)) hand.Give(type, value);
    }

    // The first quest begins where a new character stands.
    private void PutIntoFirstZone(t_recent_play_zone place)
    {
        var task = QuestGroup.Array_ is [var first, ..] ? QuestTask.Map_.GetValueOrDefault(first.TaskID[0]) : null;
        var zone = Zone.Map_.GetValueOrDefault(task?.TargetZoneID ?? 0) ?? Array.Find(Zone.Array_, zone => zone.WorldType == eWorldType.Town);
        if (zone == null) return;
        World.Place(place, zone, deed.Service.World.Levels.Arrival(Stage.Of(zone), 0));
    }

    private static void Enlist(Hand hand)
    {
        var list = hand.Shared.character_list;
        var slot = Array.IndexOf(list.character_uids, default);
        (list.character_uids[slot], list.character_class[slot]) = (hand.Uid, hand.Tables.class_type);
    }
}
