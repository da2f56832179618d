using System.Numerics;
using MultiGame;

namespace Service;

/// <summary>Describes characters to the clients of others.</summary>
internal static class CharacterRecords
{
    public static NetPlayer Describe(Character character, bool isGameMaster)
    {
        var tables = character.Tables;
        var described = new NetPlayer
        {
            tblID = (int)tables.class_type,
            type = eObjectType.PLAYER,
            localScale = Vector3.One,
            state = tables.hp.value > 0 ? CharacterState.Idle : CharacterState.Dead,
            level = tables.character.level,
            HealthPoint = tables.hp.value,
            MaxHealthPoint = Stats.Of(tables).MaxHealth,
            name = tables.name,
            CharacterUID = tables.character_uid,
            CharacterInfo = new CharacterInfo { TitleID = tables.character.title_id, BattlePower = tables.battlePower.value },
            gm_level = (byte)(isGameMaster ? 1 : 0),
            customizing = tables.customizing.Sent(),
            equipment = tables.equipment.Sent(),
            costumeEquipment = tables.costume_equipment.Sent(),
        };
        Companion.Describe(described, tables);
        return described;
    }
}
