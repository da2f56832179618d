/*
 * Answers a lobby client that looks at another character, whether a player has it or not, by
 * copying chosen tables into a fresh set.
 */
using DB.game;

namespace Service;

internal sealed partial class LobbySession
{
    /// <summary>What anybody may see of a character: how it looks and what it wears, not what it owns.</summary>
    public override void GetPCDetailInfoAsync(CharacterUid character_uid, Delegate_GetPCDetailInfoAsync__out__ return_action__, Current current__)
    {
        if (Service.FindPerson(character_uid) is not { } character)
        {
            // A failure still carries empty tables and an empty guild, so the callback gets real
            // objects in every case.
            return_action__(eSERVER_ERROR.FRIEND_NO_EXIST, PCTables.Create(), new DB.game.pc.guild.t_guild_info());
            return;
        }
        // Only what is copied below reaches the client; a table added to PCTables stays out until
        // it is named here.
        var (known, shown) = (character.Tables, PCTables.Create());
        (shown.character, shown.character_name, shown.customizing) = (known.character.Sent(), known.character_name.Sent(), known.customizing.Sent());
        (shown.battlePower, shown.vipInfo, shown.title) = (known.battlePower.Sent(), known.vipInfo.Sent(), known.title.Sent());
        (shown.equipment, shown.costume_equipment) = (known.equipment.Sent(), known.costume_equipment.Sent());
        shown.guardianInfo = known.guardianInfo.Sent();
        // Narrows the list to the equipped guardian, and leaves it empty when no guardian has that
        // uid.
        shown.guardianList = known.guardianList.FindAll(guardian => guardian.guardian_uid == known.guardianInfo.equip_guardian_uid).Sent();
        return_action__(eSERVER_ERROR.SUCCESS, shown, character.Guild.guild_info.Sent());
    }
}
