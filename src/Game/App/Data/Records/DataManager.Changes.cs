/*
 * Merges changed records into those of the character in play and tells the rest of the game what
 * is different. Assigning GameDataTable leads to Merge, which first notes the old state in
 * RecordsBefore and prevQuestList, then merges and arranges the tables, and last updates
 * notifications and raises events through Tell. The order matters, since the merge writes into the
 * same tables that the old state is read from.
 */
using DB.game;
using ZozivuVIR;
using static Game.QXEventTriggerType;

namespace Game;

public sealed partial class DataManager
{
    /// <summary>The quests before the last change of any.</summary>
    private readonly List<t_quest> prevQuestList = [];

    /// <summary>
    /// Null changes are ignored. A failure at one step is only logged: what was merged until then
    /// stays, and the later notifications and events don't happen.
    /// </summary>
    private void Merge(PCTables? changes)
    {
        if (changes is null) return;
        try
        {
            UpdateQuest(_gameDataTable.quest, changes.quest, out var quests);
            var before = new RecordsBefore(_gameDataTable);
            prevQuestList.Clear();
            // Copies are taken, so that the list keeps the old rows while the merge works on the
            // live ones. Listeners receive this very list, and the next merge clears it.
            if (quests != null) prevQuestList.AddRange(_gameDataTable.quest.Select(quest => quest.CopyTable()!));

            // Read before the merge can overwrite them. Type and id are put back below only if the
            // character was in a Guild zone and world_map_id is still the same after the merge.
            var (world, ground, outside) = (_gameDataTable.recent_play_zone.zone_type, _gameDataTable.recent_play_zone.zone_id, _gameDataTable.recent_play_zone.world_map_id);
            _gameDataTable.AffectedTables(changes);
            _gameDataTable.ArrangeTables();
            // The servers remember where the character stood before it went to its guild's grounds. Only this client knows that it was there.
            if (world == eWorldType.Guild && _gameDataTable.recent_play_zone is var place && place.world_map_id == outside) (place.zone_type, place.zone_id) = (world, ground);

            GameNotificationManager.UpdateTitleInfo(before.Titles);
            GameNotificationManager.UpdateInventoryInfo(
                before.Inventory, before.Equipment, before.Costumes, before.WornCostumes, before.ConsumableCounts);
            _SetPotion(before.Consumables);
            TellChanges(changes, quests);
            TellVip(before);
            TellEvents(changes);
            // Listeners get the difference, not the new value: a fall from 1200 to 1150 sends -50.
            if (_gameDataTable.battlePower.value != before.BattlePower) Tell(BattlePowerChanged, _gameDataTable.battlePower.value - before.BattlePower);
        }
        catch (Exception error)
        {
            Log.Error($"{error.Message} {error.StackTrace}");
        }
    }

    /// <summary>
    /// The changed quests for listeners: one that counted on comes with its whole count. None when no quest changed.
    /// </summary>
    public static void UpdateQuest(List<t_quest> oldQuests, List<t_quest>? newQuests, out List<t_quest>? outQuests) =>
        outQuests = newQuests.IsNullOrEmpty() ? null : newQuests!.ConvertAll(quest =>
        {
            if (quest.eflag != eDirtyFlag.UPDATE_INCREASE) return quest;
            // Works on a copy, as the increase in the original is still to be merged. With 3 in
            // the old quest and an increase of 2 the copy says 5; without an old quest it says 2.
            var whole = quest.CopyTable()!;
            whole.eflag = eDirtyFlag.UPDATE;
            whole.quantity += oldQuests.Find(old => old.id == quest.id)?.quantity ?? 0;
            return whole;
        });

    private void TellChanges(PCTables changes, List<t_quest>? quests)
    {
        // Told at each merge, whatever the changes hold; the events below depend on their own part
        // of them.
        Tell(UpdateGoods);
        if (changes.cost.Count > 0) Tell(UpdateCosts);
        if (quests != null) Tell(QuestInfoChange, quests, prevQuestList);
        if (IsChanged(changes.mission_info)) Tell(MissionInfoChange);
        if (changes.title.Count > 0) Tell(TitleChange);
        if (changes.achievement.Count > 0) Tell(AchievementChange, changes.achievement);
        if (changes.item_dictionary.Count > 0) Tell(itemDictionaryInfoChange);
        if (changes.boss_dictionary.Count > 0) Tell(BossDictionaryRewardUpdate);
        if (IsChanged(changes.costume_style)) Tell(StyleUpgradeUdate);
        if (changes.guardianList.Count > 0)
        {
            GameNotificationManager.UpdateGuardianInfo(changes.guardianList);
            Tell(GuardianInfoChange);
        }
        if (changes.equipment.Count > 0)
        {
            // The average is computed anew first, so that listeners read the new one.
            _gameDataTable.UpdateAvgEquipItemLevel();
            Tell(ChangeEquipItemAvgLevel);
        }
        if (changes.equipmentOptionChangeInfoList.Count > 0) Tell(EquipmentOptionChangeInfoList);
        if (changes.inventory.Count + changes.consume_inventory.Count > 0) Tell(UpdateInventory);
    }

    /// <summary>
    /// A new level hides a change of points: when both differ, only VIPLevelChanged is told.
    /// </summary>
    private void TellVip(RecordsBefore before)
    {
        var vip = _gameDataTable.vipInfo;
        if (vip.level != before.VipLevel)
        {
            Tell(VIPLevelChanged);
            Global.UIManager.GetHUD().Live()?.GetChildHUD<UIPlayerHUD>(eHUDName.PlayerHUD).Live()?.SetVIPInfo();
            Global.ChatManager.SetVIPInfo();
        }
        else if (vip.point != before.VipPoint)
        {
            Tell(VIPPointChanged);
        }
    }

    /// <summary>
    /// The two checks are independent, so changes that meet both tell EventDataRefreshed twice.
    /// </summary>
    private static void TellEvents(PCTables changes)
    {
        if (changes.event_first_purchase.Count + changes.event_level_up.Count > 0)
        {
            Global.EventRewardManager.RefreshHasReward();
            Tell(EventDataRefreshed);
        }
        if (changes.event_charging_cash.Count > 0)
        {
            Global.EventRewardManager.RefreshHasReward();
            Global.EventRewardManager.SetCumulativeChargingInfo(changes.event_charging_cash);
            Tell(EventDataRefreshed);
        }
    }

    /// <summary>A set of changes has all its single records; those that nobody changed are unmarked.</summary>
    private static bool IsChanged(Record? record) => record is { eflag: not eDirtyFlag.NONE };

    private static void Tell(QXEventTriggerType what, params object[] arguments) => Global.EventTriggerManager.TriggerEvent(what, arguments);
}
