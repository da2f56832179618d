/*
 * Lets a player into the race channel. It refuses when there are no race rules, the level is too
 * low or the mode has no stage; otherwise it takes the channel that FindRace returns or opens one
 * with the race's scene, and answers with the proxy of a new FieldSession.
 */
using MultiGame;
using TBL.GuardianRun;

namespace Service;

internal sealed partial class LobbySession
{
    /// <summary>All watch the same races, in one channel as long as there is room.</summary>
    public override void JoinGuardianRunChannel(ChannelUid preferChannelUid, Delegate_JoinGuardianRunChannel__out__ return_action__, Current current__)
    {
        var tables = player.Character.Tables;
        if (BaseValue.Array_ is not [var rules, ..] || tables.character.level < rules.EntryLimitLevel || Stage.OfMode(rules.GameModeID) is not { } stage)
        {
            return_action__(eSERVER_ERROR.FAILURE, new ServerPrx(), 0, tables.recent_play_zone.Sent());
            return;
        }
        var channel = Service.World.FindRace() ?? Service.World.Open(stage with { ScenePathID = rules.ScenePathID });
        // A channel that already has a track keeps it, along with its runners and phase.
        channel.Race ??= new RaceTrack(Service, channel);
        var session = new FieldSession(player, channel, Service.World.Levels.Arrival(channel.Stage, 0));
        return_action__(eSERVER_ERROR.SUCCESS, session.Proxy, channel.Uid, tables.recent_play_zone.Sent());
    }
}
