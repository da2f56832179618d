/*
 * Passes the level starts and stage clears that the servers push to the live VelmarchGameManager,
 * and drops them while there is none.
 */
using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the servers on the floors of Velmarch.</summary>
public partial class VelmarchNetworkManager : BattleNetworkManager
{
    private static new VelmarchGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<VelmarchGameManager>();

    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        base.HearField(field, on);
        Pushes.Hear(on, ref field.PVEVelmarchLevelStart_Callback__, OnLevelStart);
    }

    protected override void OnGameEnd(GameEndBase end)
    {
        // Other kinds of end are ignored here, and a missing reward list goes on as an empty one.
        if (end is VelmarchStageClear clear) GameMgr?.OnLevelClear(clear.isSweepReward, clear.stage, clear.outRewardInfoList ?? []);
    }

    private void OnLevelStart(short floor, Current _) => GameMgr?.OnLevelStart(floor);
}
