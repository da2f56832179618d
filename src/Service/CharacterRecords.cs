/*
 * Builds the records from which clients show a character, as a player or as a bot. Both forms come
 * from one generic Describe, which fills the common fields from the character's tables and lets
 * Companion add its part; DescribeBot then adds what only a bot needs. The guild part can also be
 * had alone through DescribeGuild.
 */
using System.Numerics;
using MultiGame;

namespace Service;

/// <summary>Describes characters to the clients of others.</summary>
internal static class CharacterRecords
{
    public static NetPlayer Describe(Character character, bool isGameMaster) => Describe<NetPlayer>(character, isGameMaster);

    /// <summary>Somebody whom a client plays by itself, with all that it has to know for that.</summary>
    public static NetBot DescribeBot(Character character)
    {
        // The common record carries the character's current health, so state and health are
        // overwritten afterwards: a dead character with a maximum of 500 becomes an idle bot with
        // 500.
        var bot = Describe<NetBot>(character, isGameMaster: false);
        (bot.is_bot, bot.skillList, bot.skillAutoSetInfoList) = (true, character.Tables.skillList.Sent(), character.Tables.skillAutoSetInfoList.Sent());
        (bot.state, bot.HealthPoint) = (CharacterState.Idle, bot.MaxHealthPoint);
        return bot;
    }

    private static T Describe<T>(Character character, bool isGameMaster) where T : NetPlayer, new()
    {
        var tables = character.Tables;
        // Maximum health is worked out anew by Stats, but BattlePower is the stored value, so
        // whatever changes a character's strength has to update that too.
        var described = new T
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
            guild_info = DescribeGuild(character),
            gm_level = (byte)(isGameMaster ? 1 : 0),
            customizing = tables.customizing.Sent(),
            equipment = tables.equipment.Sent(),
            costumeEquipment = tables.costume_equipment.Sent(),
        };
        Companion.Describe(described, tables);
        return described;
    }

    /// <summary>What others see of somebody's guild.</summary>
    public static CharacterGuildInfo DescribeGuild(Character character)
    {
        var badge = character.Guild.guild_info;
        // A missing guild name is sent as empty text, not as null.
        return new CharacterGuildInfo { guild_uid = badge.guild_uid, guild_mark = badge.guild_mark, guild_name = badge.guild_name ?? "" };
    }
}
