using DB;
using System.Numerics;
using LevelDesign;
using MultiGame;

namespace Service;

/// <summary>One channel of a zone or a battle: who is in it, its monsters and things.</summary>
internal sealed partial class FieldChannel
{
    private static readonly TimeSpan s_arrival = TimeSpan.FromMinutes(2), s_step = TimeSpan.FromMilliseconds(200), s_longestStep = TimeSpan.FromSeconds(1);

    /// <summary>How far apart people arrive, and how near to each other they would stand in one place.</summary>
    private const float ArrivalStep = 1.2f, TooNear = 0.8f;

    private static readonly int[] s_aside = [0, 1, -1, 2, -2];

    private readonly List<FieldSession> _members = [];

    /// <summary>Those who still load the channel.</summary>
    private readonly List<(FieldSession Session, DateTime Until)> _expected = [];
    private readonly Dictionary<NetworkSceneId, Monster> _monsters = [];

    /// <summary>Characters that the owner's client drives.</summary>
    private readonly List<NetCharacter> _helpers = [];

    /// <summary>Those of them who can be hit themselves.</summary>
    private readonly List<Bot> _bots = [];
    private readonly List<Hireling> _hirelings = [];
    private readonly List<TransformInfo> _moved = [];
    private DateTime _lastStep;
    private int _lastSceneId;

    public FieldChannel(ChannelUid uid, Stage stage, LDScene? level, Edges edges, Func<FieldChannel, Match>? play = null, Func<FieldChannel, Ground>? ground = null)
    {
        (Uid, Stage, Level, Edges) = (uid, stage, level, edges);
        (Things, Script) = (new Things(this, level), new Script(this, level));
        _groups = GroupsOf(level);
        Match = play?.Invoke(this);
        foreach (var place in level?._objects ?? [])
        {
            _lastSceneId = Math.Max(_lastSceneId, place._networkSceneID.Value);
            if (Match is not { HasOwnMonsters: true } && !Script.LateGroups.Contains(GroupOf(place)._groupID)) Place(place);
        }
        Ground = ground?.Invoke(this);
    }

    public ChannelUid Uid { get; }

    public Stage Stage { get; }

    /// <summary>What designers placed here.</summary>
    public LDScene? Level { get; }

    public Edges Edges { get; }

    public Things Things { get; }

    public Script Script { get; }

    /// <summary>None in a zone.</summary>
    public Match? Match { get; }

    /// <summary>Where players come in.</summary>
    public Position Entrance => Level?._playerSpawnPoints is [var first, ..] ? new Position(first.Position, first.radY) : default;

    /// <summary>Guardians run here, one race after the other.</summary>
    public RaceTrack? Race { get; set; }

    /// <summary>Only on the grounds of guilds.</summary>
    public Ground? Ground { get; }

    /// <summary>What is about to happen here.</summary>
    public Timetable Timetable { get; } = new();

    public bool HasMonsters => _monsters.Count > 0;

    public IEnumerable<Monster> Monsters => _monsters.Values;

    /// <summary>All who can be hit here.</summary>
    public IEnumerable<Fighter> Fighters => Contenders.Concat<Fighter>(_standIns).Concat(_hirelings).Concat(_monsters.Values.Where(static monster => monster.IsThere));

    /// <summary>Whom monsters fight.</summary>
    public IEnumerable<Fighter> Intruders => _members.Select(static member => member.Hero).Concat<Fighter>(_hirelings);

    public IReadOnlyList<Hireling> Hirelings => _hirelings;

    public IEnumerable<Contender> Contenders => _members.Select(static member => member.Hero).Concat<Contender>(_bots);

    public bool HasMembers => _members.Count > 0;

    public IReadOnlyList<FieldSession> Members => _members;

    /// <summary>Whether a battle has nobody left. Those who are sent there have a while to come.</summary>
    public bool IsOver(DateTime now) => Stage.Zone == null && Ground is not { GoesOn: true } && !HasMembers && !_expected.Exists(expected => expected.Until > now);

    /// <summary>Who owns the channel: the first who came, or whom hired help follows.</summary>
    public NetworkSceneId Owner => _members.Count > 0 ? _members[0].SceneId : -1;

    /// <summary>A number that no object of the level has.</summary>
    public NetworkSceneId NewSceneId() => ++_lastSceneId;

    public void Add(Monster monster) => _monsters[monster.Net.networkSceneID] = monster;

    public void Remove(Monster monster) => _monsters.Remove(monster.SceneId);

    public Monster? FindMonster(NetworkSceneId id) => _monsters.GetValueOrDefault(id);

    public Fighter? FindFighter(NetworkSceneId id) => (Fighter?)FindMonster(id) ?? FindMember(id)?.Hero ?? (Fighter?)_bots.Find(bot => bot.SceneId == id) ?? (Fighter?)_hirelings.Find(hired => hired.SceneId == id) ?? _standIns.Find(standIn => standIn.SceneId == id);

    public FieldSession? FindMember(NetworkSceneId id) => _members.Find(member => member.SceneId == id);

    /// <summary>Everything that a newcomer sees.</summary>
    public List<NetObject> Objects() =>
        [.. _members.Where(member => !member.IsInvisible).Select(member => (NetObject)member.NetPlayer()), .. _helpers, .. _standIns.Select(static standIn => standIn.Describe()),
            .. _monsters.Values.Where(monster => monster.IsThere).Select(monster => monster.Describe()), .. Things.Present, .. Race?.Present ?? []];

    /// <summary>Gives a newcomer a place beside or before those who stand, or will stand, where he wants to.</summary>
    public Position Expect(FieldSession newcomer, Position wanted)
    {
        var now = RecordHost.Now();
        _expected.RemoveAll(expected => expected.Until < now || expected.Session.IsSamePlayerAs(newcomer));
        var others = _members.Concat(_expected.Select(static expected => expected.Session)).Where(other => !other.IsSamePlayerAs(newcomer));
        var place = FindRoom(wanted, [.. others.Select(static other => other.Position), .. _helpers.Select(static helper => helper.position)]);
        _expected.Add((newcomer, now + s_arrival));
        Match?.Expect(newcomer);
        return new Position(place, wanted.radY);
    }

    private static Vector3 FindRoom(Position wanted, Vector3[] taken)
    {
        var (ahead, right) = (new Vector3(MathF.Sin(wanted.radY), 0, MathF.Cos(wanted.radY)), new Vector3(MathF.Cos(wanted.radY), 0, -MathF.Sin(wanted.radY)));
        var places =
            from row in Enumerable.Range(0, s_aside.Length)
            from column in s_aside
            select wanted.position + ArrivalStep * (row * ahead + column * right);
        return places.FirstOrDefault(place => !Array.Exists(taken, other => Vector3.DistanceSquared(other, place) < TooNear * TooNear), wanted.position);
    }

    public void Enter(FieldSession member)
    {
        _expected.RemoveAll(expected => expected.Session == member);
        if (!member.IsInvisible) Tell(client => client.OnJoin(member.NetPlayer()));
        var owner = Owner;
        // Whoever hired help leads it, also if his friends were there before him.
        _members.Insert(_hirelings.Count > 0 && member.Player.Party is { IsLeader: true } ? 0 : _members.Count, member);
        if (Owner != owner) HandOver();
        Match?.Enter(member);
        Ground?.Enter(member);
    }

    /// <summary>Lets a character come along that has no client.</summary>
    /// <param name="self">Null for who is for hire.</param>
    public void Add(NetCharacter helper, Position place, Character? self)
    {
        var room = FindRoom(place, [.. _helpers.Select(static helper => helper.position)]);
        (helper.networkSceneID, helper.position, helper.radY) = (NewSceneId(), room, place.radY);
        _helpers.Add(helper);
        var hired = new Hireling(this, helper, self);
        hired.Arrive();
        _hirelings.Add(hired);
    }

    /// <summary>Lets somebody fight whom nobody plays.</summary>
    public void Add(Bot bot)
    {
        (bot.Net.networkSceneID, bot.Net.team_type, bot.Net.battle_order) = (NewSceneId(), bot.Team, bot.Order);
        _helpers.Add(bot.Net);
        _bots.Add(bot);
    }

    /// <inheritdoc cref="FindHelper"/>
    public Bot? FindBot(FieldSession driver, NetworkSceneId id) => driver.SceneId == Owner ? _bots.Find(bot => bot.SceneId == id) : null;

    /// <inheritdoc cref="FindHelper"/>
    public Hireling? FindHireling(FieldSession driver, NetworkSceneId id) => driver.SceneId == Owner ? _hirelings.Find(hired => hired.SceneId == id) : null;

    /// <summary>Those who came along without a client.</summary>
    public IReadOnlyList<NetCharacter> Helpers => _helpers;

    /// <summary>The character without a client that a member drives.</summary>
    public NetCharacter? FindHelper(FieldSession driver, NetworkSceneId id) =>
        driver.SceneId == Owner ? _helpers.Find(helper => helper.networkSceneID == id) : null;

    public void Leave(FieldSession member)
    {
        _expected.RemoveAll(expected => expected.Session == member);
        Match?.Leave(member);
        var owner = Owner;
        if (!_members.Remove(member)) return;
        foreach (var monster in _monsters.Values) monster.Forget(member);
        foreach (var other in _members) other.Miss(member);
        Tell(client => client.OnLeave(member.SceneId, true));
        Ground?.Leave(member);
        if (Owner != owner) HandOver();
    }

    /// <summary>Pushes to all members, or to all but one.</summary>
    public void Tell(Action<ClientCallbackPrx> push, FieldSession? except = null)
    {
        foreach (var member in _members)
            if (member != except) push(member.Client!);
    }

    /// <summary>Does what is due, and from time to time lets the monsters act and tells everybody where they went.</summary>
    public void Step(DateTime now)
    {
        Timetable.Step(now);
        var passed = now - _lastStep;
        if (passed < s_step) return;
        // Who comes back after a while, or lets the clock jump, finds them where they were.
        var seconds = (float)(passed < s_longestStep ? passed : s_step).TotalSeconds;
        _lastStep = now;
        Things.Step(now);
        Match?.Step(now);
        Ground?.Step(now);
        Race?.Step(now);
        foreach (var member in _members.ToArray())
        {
            member.Hero.Step(now);
            member.Remember(now);
            member.CheckArrivals(now);
            member.EndTitles(now);
            member.LeaveInTime(now);
        }
        foreach (var bot in _bots) bot.Step(now);
        foreach (var hired in _hirelings) hired.Step(now);
        _moved.Clear();
        foreach (var monster in _monsters.Values)
            if (monster.Step(now, seconds)) _moved.Add(monster.Movement);
        foreach (var standIn in _standIns)
            if (standIn.Step(now, seconds)) _moved.Add(standIn.Movement);
        if (_moved.Count == 0) return;
        var moves = _moved.ToArray();
        Tell(client => client.TransformList(moves));
    }

    /// <summary>Those without a client follow the owner from now on, and are driven by his.</summary>
    private void HandOver()
    {
        foreach (var helper in _helpers) helper.authority_network_scene_id = Owner;
        // After the end nobody fights on behind the others' result.
        if (_helpers.Count == 0 || Match is { State: MatchState.Over }) return;
        Tell(client => client.OnChangeOwner(Owner));
        Tell(client => client.UpdateAuthority(Owner, [.. _helpers.Select(helper => helper.networkSceneID)]));
    }
}
