/*
 * Passes the pushes of a duel on: the round's start sets the game manager's clock, the end goes to
 * its GameEnd, and a warp reveals and places the players. Without a live level GameMgr is null,
 * and a start or end is dropped.
 */
using MultiGame;
using ZozivuVIR;

namespace Game;

/// <summary>Hears the servers in crimson duels.</summary>
public partial class PVPCrimsonNetworkManager : BattleNetworkManager
{
    private static new PVPCrimsonGameManager? GameMgr => Level.Instance.Live()?.GetGameMgr<PVPCrimsonGameManager>();

    /// <summary>Gives the duel up. Its end comes as a push.</summary>
    public Task SendPvPCrimsonBattleGameEnd() => IsChannelLoaded ? Requests.Ask(static channel => channel.RequestWithdraw(), quiet: true) : Task.CompletedTask;

    protected override void HearField(ClientCallbackOverride_ field, bool on)
    {
        base.HearField(field, on);
        Pushes.Hear(on, ref field.Warp_Callback__, Warp);
        Pushes.Hear(on, ref field.OnPvPRoundStart_Callback__, OnPvPRoundStart);
    }

    protected override void OnGameEnd(GameEndBase end)
    {
        if (end is PvPCrimsonBattleGameEnd result) GameMgr?.GameEnd(result);
    }

    /// <summary>The duellists appear, each in his place.</summary>
    private void Warp(List<PlayerWarpInfo>? warp_info_list, bool useMotion, Current _)
    {
        foreach (var warp in warp_info_list ?? [])
        {
            if (Find<Player>(warp.network_scene_id) is not { } player) continue;
            // Undoes the hiding from CreateCharacterSync, before he is placed.
            player.EnableCommander(true);
            player.SetPosition(warp.Position);
            // Only the turn about Y changes; pi radians become 180 degrees.
            player.SetEulerAngles(player.Transform.EulerAngles with { Y = float.RadiansToDegrees(warp.radY) });
        }
    }

    /// <summary>
    /// end_time is used as a length, not a moment: the manager counts it down to zero.
    /// </summary>
    private void OnPvPRoundStart(int round, TimeSpan end_time, Current _) => GameMgr?.SetGameTime(end_time);
}
