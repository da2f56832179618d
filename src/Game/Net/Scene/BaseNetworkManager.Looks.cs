/*
 * Applies changes of equipment, costume, title and guild to characters already in the scene. Plain
 * equipment and costume messages only pass the new list to the character, while the fuller
 * equipment message also exchanges stats and refreshes health. Title and guild are written into
 * the player's network info first, because the HUD is updated afterwards. A character that is not
 * found is skipped.
 */
using DB.game;
using MultiGame;
using ZozivuVIR;

namespace Game;

// How other players look changes while they are watched.
public partial class BaseNetworkManager
{
    private void UpdateEquipment(NetworkSceneId network_scene_id, List<t_equip_item> equipment, Current _) =>
        Find<Commander>(network_scene_id)?.UpdateEquipItemList(equipment);

    private void UpdateCostume(NetworkSceneId network_scene_id, List<t_costume_equip_item> costumeItem_list, Current _) =>
        Find<Commander>(network_scene_id)?.UpdateCostume(costumeItem_list);

    /// <summary>
    /// The old items' stats must be taken off while info.equipment still holds them, before the
    /// list is refilled. Going from A and B to B and C removes A and B, then adds B and C, so B is
    /// not counted twice. Health is refreshed only once the new stats are in.
    /// </summary>
    private void OnUpdateChangeEquipment(NetworkSceneId network_scene_id, List<t_equip_item> equipment, Current _)
    {
        if (Find<Player>(network_scene_id) is not { NetInfo: { } info } player) return;
        player.Stat.SetupEquipItemStat(info.equipment, isUnEquipment: true);
        info.equipment.Clear();
        info.equipment.AddRange(equipment);
        player.Stat.SetupEquipItemStat(equipment, isUnEquipment: false);
        player.Battle.RefreshHealthPoint();
        player.UpdateEquipItemList(info.equipment);
    }

    /// <summary>
    /// The HUD is updated for whichever player it is, but the event is raised only for the own one.
    /// </summary>
    private void OnUpdateChangeTitle(NetworkSceneId networkSceneId, short titleId, Current _)
    {
        if (Find<Player>(networkSceneId) is not { NetInfo: { } info } player) return;
        info.CharacterInfo.TitleID = titleId;
        player.UpdateHudUI();
        if (player == OwnPlayer.Current) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.TitleChange);
    }

    /// <summary>
    /// One player's guild changes, yet the HUD of all that the commander manager goes through is
    /// updated, not just his.
    /// </summary>
    private void OnUpdateGuildInfo(NetworkSceneId network_scene_id, CharacterGuildInfo guild_info, Current _)
    {
        if (Find<Player>(network_scene_id) is not { NetInfo: { } info }) return;
        info.guild_info.CopyFrom(guild_info);
        Level.Instance.CommanderMgr.Live()?.UpdateKindAll(static character => character.UpdateHudUI());
    }
}
