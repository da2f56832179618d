/*
 * Passes records from the servers to the data manager, either as a whole set at the start or as
 * later updates. The first set also starts the managers for quests, events, missions, explorations
 * and notifications.
 */
using DB.game;
using DB.game.pc.shared;
using ZozivuVIR;

namespace Game;

// Records that the servers changed, each handed to who keeps them.
public partial class BaseNetworkManager
{
    private void OnNetInitPCTables(PCTables pcTables, Current _)
    {
        // The tables go in before the managers start, so that whatever these read is already the
        // new set.
        Global.DataManager.SetGameDataTables(pcTables);
        Global.QuestManager.Init(pcTables.quest);
        Global.EventRewardManager.RefreshInfo();
        Global.RepeatMissionManager.Initialize();
        Global.GuardianExplorationInfoManager.Initialize();
        GameNotificationManager.Initialize();
    }

    private void OnNetInitSharedTables(PCSharedTables sharedTables, Current _) => Global.DataManager.SetSharedTables(sharedTables);

    private void UpdatePCTables(PCTables tables, Current _) => Try("Merging records", () => Global.DataManager.GameDataTable = tables);

    private void UpdateSharedTables(PCSharedTables sharedTables, Current _) => Global.DataManager.UpdateSharedTables(sharedTables);

    private void UpdateRecentPlayZone(t_recent_play_zone table, Current _) => Try("Merging the recent zone", () => Global.DataManager.MergeRecentZone(table));

    /// <summary>
    /// Logs a failure under the given label and goes on; changes made before the error are not
    /// undone here.
    /// </summary>
    private static void Try(string what, Action merge)
    {
        try
        {
            merge();
        }
        catch (Exception error)
        {
            Log.Exception(error, what);
        }
    }
}
