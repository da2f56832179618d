/*
 * Passes what the servers push about a daily dungeon on to DailyDungeonGameManager. HearField adds
 * or removes the handlers together with those of the base, and a handler does nothing but pick out
 * the values and call the game manager.
 */
using LevelDesign;
using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the servers in daily dungeons.</summary>
public partial class DailyDungeonNetworkManager : BattleNetworkManager
{
    /// <summary>
    /// Hides the base's member to give the manager its own type. It is null without a live level,
    /// and the handlers then drop the push.
    /// </summary>
    private static new DailyDungeonGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<DailyDungeonGameManager>();

    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        base.HearField(field, on);
        Pushes.Hear(on, ref field.OnStartPVEDailyDungeon_Callback__, OnStartPVEDailyDungeon);
        Pushes.Hear(on, ref field.OnGameUpdate_Callback__, OnUpdatePVEDailyDungeon);
        Pushes.Hear(on, ref field.OnPVEDailyDungeonMagicLabWarningNotify_Callback__, OnPVEDailyDungeonMagicLabWarningNotify);
    }

    /// <summary>
    /// False for these four kinds of level operation and true for the rest, without asking the
    /// base.
    /// </summary>
    protected override bool ReactsTo(LDOperateBase operate) =>
        operate is not (LDOperateHudText or LDOperatePlayerFreezing or LDOperateLoadScene or LDOperateCutSceneWithPopup);

    protected override void OnGameEnd(GameEndBase end)
    {
        if (end is PVEDailyDungeonGameEnd result) GameMgr?.OnGameResult(result);
    }

    private void OnStartPVEDailyDungeon(eDailyDungeonType type, int id, int maxObjectiveQuantity, DateTime startTime, Current _) =>
        GameMgr?.OnDailyDungeonStart(type, id, maxObjectiveQuantity, startTime);

    private void OnUpdatePVEDailyDungeon(GameUpdateBase? gameUpdate, Current _)
    {
        // Null and the updates of other modes fail this test and change nothing.
        if (gameUpdate is PVEDailyDungeonUpdate update) GameMgr?.OnDailyDungeonUpdate(update.RemainObjectiveQuantity);
    }

    private void OnPVEDailyDungeonMagicLabWarningNotify(int messageID, int durationSeconds, Current _) => GameMgr?.OnWarningMagicLabNotify(messageID, durationSeconds);
}
