using DB;
using DB.game;
using MultiGame;
using TBL.WorldMap;

namespace Service;

/// <summary>All channels of the zones. They live on the main thread, in steps.</summary>
internal sealed class World(Levels levels)
{
    private const int NoZone = 0;

    /// <summary>Larger than the id of any zone's channel.</summary>
    private const ulong FirstBattle = 1UL << 40;

    private readonly Dictionary<(int Zone, ChannelUid Uid), FieldChannel> _channels = [];
    private ulong _lastBattle = FirstBattle;

    public Levels Levels { get; } = levels;

    /// <summary>The channels that every zone has. Players read these ids, so each zone counts from one.</summary>
    public static ChannelUid[] ZoneChannels { get; } = [1, 2];

    /// <summary>The preferred channel of a zone, or its first.</summary>
    public FieldChannel Channel(Zone zone, ChannelUid preferred)
    {
        var uid = ZoneChannels.Contains(preferred) ? preferred : ZoneChannels[0];
        return _channels.TryGetValue((zone.ZoneID, uid), out var channel) ? channel : Open(zone.ZoneID, uid, Stage.Of(zone));
    }

    public int CountPlayers(int zone, ChannelUid uid) => _channels.GetValueOrDefault((zone, uid))?.Members.Count ?? 0;

    /// <summary>A new channel of a battle, for those who are sent there. It is gone when they are.</summary>
    /// <param name="play">Makes the match that is played there.</param>
    /// <param name="ground">Makes what else goes on there.</param>
    public FieldChannel Open(Stage stage, Func<FieldChannel, Match>? play = null, Func<FieldChannel, Ground>? ground = null) => Open(NoZone, ++_lastBattle, stage, play, ground);

    /// <summary>Where the guardians' races are watched, if there is room for one more.</summary>
    public FieldChannel? FindRace() => _channels.Values.FirstOrDefault(static channel =>
        channel.Race != null && channel.Members.Count < (TBL.GameModeTable.GameMode.Map_.GetValueOrDefault(channel.Stage.GameModeID)?.LimitPlayerMax ?? 0));

    /// <summary>Notes that a character is at a place of a zone.</summary>
    public static void Place(t_recent_play_zone row, Zone zone, Position place)
    {
        row.zone_type = zone.WorldType;
        row.zone_id = row.world_map_id = zone.ZoneID;
        (row.pos_x, row.pos_y, row.pos_z, row.rad_y) = (place.position.X, place.position.Y, place.position.Z, place.radY);
        (row.world_map_pos_x, row.world_map_pos_y, row.world_map_pos_z, row.world_map_rad_y) = (row.pos_x, row.pos_y, row.pos_z, row.rad_y);
        row.update_date = RecordHost.Now();
    }

    /// <summary>Whoever was somewhere that has closed since then belongs in its town. True when that is so.</summary>
    public bool LeaveClosedZone(t_recent_play_zone place)
    {
        if (!Zone.Map_.TryGetValue(place.zone_id, out var zone) || ZoneScheduler.HasStayedOpen(zone, place.update_date, RecordHost.Now())) return false;
        if (!Zone.Map_.TryGetValue(zone.ReturnTownID, out var town)) return false;
        Place(place, town, Levels.Arrival(Stage.Of(town), 0));
        return true;
    }

    public void Step()
    {
        foreach (var (key, _) in _channels.Where(static entry => entry.Value.IsOver(RecordHost.Now())).ToArray()) _channels.Remove(key);
        foreach (var channel in _channels.Values.Where(static channel => channel.HasMembers || channel.Ground is { GoesOn: true }).ToArray())
            Routine.Try($"A step of channel {channel.Uid}", () => channel.Step(RecordHost.Now()));
    }

    private FieldChannel Open(int zone, ChannelUid uid, Stage stage, Func<FieldChannel, Match>? play = null, Func<FieldChannel, Ground>? ground = null) =>
        _channels[(zone, uid)] = new FieldChannel(uid, stage, Levels.Find(stage), Levels.EdgesOf(stage), play, ground);
}
