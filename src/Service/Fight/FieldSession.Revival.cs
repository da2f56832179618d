using System.Numerics;
using MultiGame;
using TBL.GameModeTable;
using TBL.RevivalTable;
using TBL.WorldMap;

namespace Service;

// How who fell stands up again. The way to the town is one into another zone.
internal sealed partial class FieldSession
{
    /// <summary>The row that says how long helping takes, and how well one is then.</summary>
    private const short Help = 1;

    /// <summary>How near a companion stays.</summary>
    private const float HelpingDistance = 6;

    private const float BrokenOff = -1;

    /// <summary>Clients first see that the help was broken off, and then a gauge that begins anew.</summary>
    private static readonly TimeSpan s_changeOfHelpers = TimeSpan.FromSeconds(0.3);

    /// <summary>The companions beside the own character. One of them helps, the others take his place.</summary>
    private readonly List<FieldSession> _beside = [];
    private (FieldSession Who, DateTime End)? _helper;

    public void CountFall() => _player.Do(static deed => deed.Mine.Tally(eAchievementType.DeathPlayerCharacter));

    /// <summary>Revives the own character where players arrive.</summary>
    public override void CharacterRevive(NetworkSceneId networkSceneId, Delegate_CharacterRevive__out__ return_action__, Current current__)
    {
        if (_channel.FindBot(this, networkSceneId) is { } bot)
        {
            var mayRise = !bot.IsAlive && _channel.Match?.RisingOf(bot) is not null;
            if (mayRise) bot.StandUp(_channel.Match!.RisingOf(bot)!.Value);
            return_action__(mayRise ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE_IGNORE);
            return;
        }
        if (!IsMine(networkSceneId) || IsAlive || RisingOf(isPaid: false) is not { } rising)
        {
            // Whom a companion helped up may still have asked.
            return_action__(eSERVER_ERROR.FAILURE_IGNORE);
            return;
        }
        // Whoever does not wait for the help gets none.
        BreakOff();
        if (rising.Place is { } place) Stand(place);
        StandUp(1, isHelped: false, isElsewhere: true);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    /// <summary>Revives the own character on the spot.</summary>
    public override void ReviveUseBonusCash(Delegate_ReviveUseBonusCash__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            Need(!IsAlive, eSERVER_ERROR.FAILURE_IGNORE);
            var rising = RisingOf(isPaid: true) ?? throw new Refusal(eSERVER_ERROR.FAILURE_IGNORE);
            deed.Mine.Pay(eCostType.BonusCash, rising.Price);
            deed.Then(() =>
            {
                if (rising.Place is { } place) Stand(place);
                StandUp(1, isHelped: false, isElsewhere: rising.Place != null);
            });
        }, return_action__.Invoke);

    /// <summary>A companion kneels down beside the own character; its client sees that.</summary>
    public override void CharacterRevivalAreaEnter(NetworkSceneId helper_network_scene_id, NetworkSceneId network_scene_id, Vector3 pos,
        Delegate_CharacterRevivalAreaEnter__out__ return_action__, Current current__)
    {
        return_action__(eSERVER_ERROR.SUCCESS);
        if (network_scene_id != SceneId || IsAlive || _channel.FindMember(helper_network_scene_id) is not { } helper || helper == this) return;
        if (!_beside.Contains(helper)) _beside.Add(helper);
        AcceptHelp();
    }

    public override void CharacterRevivalAreaLeave(NetworkSceneId helper_network_scene_id, NetworkSceneId network_scene_id, Vector3 pos,
        Delegate_CharacterRevivalAreaLeave__out__ return_action__, Current current__)
    {
        return_action__(eSERVER_ERROR.SUCCESS);
        if (network_scene_id == SceneId && _beside.Find(helper => helper.SceneId == helper_network_scene_id) is { } gone) Miss(gone);
    }

    /// <summary>Where players come in.</summary>
    public Position Entrance => Service.World.Levels.Arrival(_channel.Stage, 0);

    /// <summary>The price that the client shows: it grows each time.</summary>
    public int RevivalPrice
    {
        get
        {
            var count = Hero.Revivals + 1;
            if (ZoneAround is not { } zone)
                return (Array.Find(Revival.Array_, row => row.ReviveCount == count) ?? Revival.Array_.MaxBy(static row => row.ReviveCount))?.NeedCash ?? 0;
            var price = Array.Find(FieldRevivalCostInfo.Array_, row => row.CashReviveCount == count) ?? FieldRevivalCostInfo.Array_.MaxBy(static row => row.CashReviveCount);
            return (zone.IsPvP ? price?.PvPFieldCash : price?.NormalFieldCash) ?? 0;
        }
    }

    /// <summary>A part of the story that is told in a field is played by the field's rules.</summary>
    private Zone? ZoneAround => Zone ?? (GameMode.Map_.GetValueOrDefault(_channel.Stage.GameModeID) is { WorldType: eWorldType.HuntingField }
        ? TBL.WorldMap.Zone.Map_.GetValueOrDefault(Tables.recent_play_zone.zone_id) : null);

    private Rising? RisingOf(bool isPaid) =>
        _channel.Match is { } match ? match.RisingOf(this, isPaid) : _channel.Ground is { } ground ? ground.RisingOf(this, isPaid) : isPaid ? new Rising(null, RevivalPrice) : new Rising(Entrance, 0);

    private static float HelpedHealth => Revival.Map_.GetValueOrDefault(Help)?.PlayHP is > 0 and var part ? part : 1;

    private bool Helps(FieldSession helper) =>
        _channel.Stage.AllowsHelp && helper.IsAlive && _channel.Members.Contains(helper) && Hero.IsNear(helper.Hero, HelpingDistance);

    /// <summary>The first who can help begins, if nobody has yet.</summary>
    private void AcceptHelp()
    {
        if (IsAlive || _helper != null || _beside.Find(Helps) is not { } helper) return;
        var seconds = Revival.Map_.GetValueOrDefault(Help)?.NeedTime ?? 3;
        var end = Service.Now + TimeSpan.FromSeconds(seconds);
        _helper = (helper, end);
        _channel.Tell(client => client.CharacterRevivalReset(SceneId, helper.SceneId, seconds));
        _channel.Timetable.Add(end, () =>
        {
            if (_helper != (helper, end) || IsAlive) return;
            if (Helps(helper)) StandUp(HelpedHealth, isHelped: true, isElsewhere: false);
            else Miss(helper);
        });
    }

    /// <summary>Somebody is no longer beside the character.</summary>
    public void Miss(FieldSession helper)
    {
        if (!_beside.Remove(helper) || _helper?.Who != helper) return;
        BreakOff();
        _channel.Timetable.Add(Service.Now + s_changeOfHelpers, AcceptHelp);
    }

    private void BreakOff()
    {
        if (_helper is not { } helper) return;
        _helper = null;
        _channel.Tell(client => client.CharacterRevivalReset(SceneId, helper.Who.SceneId, BrokenOff));
    }

    private void Thank(FieldSession helper)
    {
        helper._player.Do(static deed => deed.Mine.Tally(eAchievementType.Revival_Help_Count));
        _channel.Match?.NoteHelp(helper);
    }

    private void StandUp(float health, bool isHelped, bool isElsewhere)
    {
        if (isHelped && _helper is { } helper) Thank(helper.Who);
        _helper = null;
        _beside.Clear();
        Hero.Revive(health);
        if (!isHelped) Hero.CountRevival();
        _channel.Tell(client => client.OnCharacterRevive(SceneId, Tables.hp.value, isElsewhere, Position, Heading));
        Hero.Protect(eConstValue.REVIVAL_INVINCIBLE_BUFF_TIME);
        Hero.TellEvadePoints();
    }
}
