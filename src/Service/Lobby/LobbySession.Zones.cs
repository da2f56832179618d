using System.Numerics;
using DB.game;
using MultiGame;
using OutGame;
using TBL.WorldMap;

namespace Service;

internal sealed partial class LobbySession
{
    private const int Busy = 2, Quiet = 3;

    /// <summary>So many players make a channel busy.</summary>
    private const int Crowd = 40;

    public override void GetZoneChannelList(int zoneID, Delegate_GetZoneChannelList__out__ return_action__, Current current__)
    {
        var channels =
            from uid in Zone.Map_.ContainsKey(zoneID) ? World.ZoneChannels : []
            select new ZoneChannelInfo { channelUid = uid, status = Service.World.CountPlayers(zoneID, uid) < Crowd ? Quiet : Busy };
        return_action__(eSERVER_ERROR.SUCCESS, new ZoneChannelInfoArray([.. channels]));
    }

    public override void JoinZoneChannelAsync(int zoneId, int warpGateId, int triggerBoxId, Position position, ChannelUid preferChannelUid,
        Delegate_JoinZoneChannelAsync__out__ return_action__, Current current__)
    {
        var tables = player.Character.Tables;
        if (!Zone.Map_.TryGetValue(zoneId, out var zone))
        {
            return_action__(eSERVER_ERROR.FAILURE, new ServerPrx(), 0, new t_recent_play_zone());
            return;
        }
        // Who comes back from a battle or from outside the game, and who only changes his channel, stands where he stood.
        var isReturning = player.Field?.Zone == null && warpGateId <= 0 && tables.recent_play_zone.zone_id == zoneId;
        Admit(zone, code =>
        {
            if (code == eSERVER_ERROR.SUCCESS && player.Selected != null) Enter(zone, isReturning, warpGateId, position, preferChannelUid, return_action__);
            else return_action__(code, new ServerPrx(), 0, new t_recent_play_zone());
        });
    }

    /// <summary>
    /// Quests open the zones. Some take a ticket, too, and only at their hours. It serves until its owner goes elsewhere: not for another
    /// channel, nor for the way back from a battle.
    /// </summary>
    private void Admit(Zone zone, Action<eSERVER_ERROR> answer)
    {
        var last = player.Character.Tables.recent_play_zone;
        if (last.zone_id == zone.ZoneID && ZoneScheduler.HasStayedOpen(zone, last.update_date, Service.Now)) answer(eSERVER_ERROR.SUCCESS);
        else if (!SharedProcess.IsOpenZone(player.Character.Tables, zone.ZoneID)) answer(eSERVER_ERROR.NEED_CLEAR_QUEST);
        else if (!zone.NeedTicket) answer(eSERVER_ERROR.SUCCESS);
        else player.Do(deed =>
        {
            Deed.Need(ZoneScheduler.IsOpen(zone, deed.Now));
            deed.Mine.UseItem(ZoneScheduler.Map_[zone.ZoneID].TicketItemID, 1);
        }, answer);
    }

    private void Enter(Zone zone, bool isReturning, int warpGateId, Position position, ChannelUid preferChannelUid, Delegate_JoinZoneChannelAsync__out__ return_action__)
    {
        var tables = player.Character.Tables;
        // A story is played in the place around it, so whoever leaves it there stays where he is, unless he has fallen.
        if (isReturning && player.Field is { IsInStory: true } story) position = story.IsAlive ? story.Place : Service.World.Levels.Arrival(Stage.Of(zone), 0);
        if (Places.IsSound(position)) World.Place(tables.recent_play_zone, zone, position);
        else if (preferChannelUid != 0 && player.Field is { } field && field.Zone == zone) World.Place(tables.recent_play_zone, zone, field.PlaceToReturn);
        else if (!isReturning) World.Place(tables.recent_play_zone, zone, Service.World.Levels.Arrival(Stage.Of(zone), warpGateId));

        var channel = Service.World.Channel(zone, preferChannelUid == 0 ? player.ZoneChannel : preferChannelUid);
        var place = tables.recent_play_zone;
        var session = new FieldSession(player, channel, new Position(new Vector3(place.pos_x, place.pos_y, place.pos_z), place.rad_y));
        World.Place(place, zone, session.Place);
        player.KeepHealthAndPlace();
        return_action__(eSERVER_ERROR.SUCCESS, session.Proxy, channel.Uid, tables.recent_play_zone.Sent());
    }
}
