using LevelDesign;
using MultiGame;
using TBL.WorldMap;

namespace Service;

/// <summary>One channel of a zone: who is in it, and its monsters.</summary>
internal sealed class FieldChannel
{
    private readonly List<FieldSession> _members = [];
    private readonly Dictionary<NetworkSceneId, Monster> _monsters = [];
    private readonly List<TransformInfo> _moved = [];
    private int _lastSceneId;

    public FieldChannel(ChannelUid uid, Zone zone, LDScene? level)
    {
        (Uid, Zone) = (uid, zone);
        foreach (var place in level?._objects ?? [])
        {
            _lastSceneId = Math.Max(_lastSceneId, place._networkSceneID.Value);
            if (place is LDSpawnObject { _objectType: eObjectType.MONSTER } spawn && TBL.MonsterTable.Monster.Find(spawn._tblID) is { } row)
                _monsters[spawn._networkSceneID] = new Monster(this, spawn, row, zone.MonsterLevel);
        }
    }

    public ChannelUid Uid { get; }

    public Zone Zone { get; }

    public bool HasMembers => _members.Count > 0;

    public IReadOnlyList<FieldSession> Members => _members;

    /// <summary>Who owns the channel: the first who came.</summary>
    public NetworkSceneId Owner => _members.Count > 0 ? _members[0].SceneId : -1;

    /// <summary>A number that no object of the level has.</summary>
    public NetworkSceneId NewSceneId() => ++_lastSceneId;

    public void Add(Monster monster) => _monsters[monster.Net.networkSceneID] = monster;

    public Monster? FindMonster(NetworkSceneId id) => _monsters.GetValueOrDefault(id);

    public FieldSession? FindMember(NetworkSceneId id) => _members.Find(member => member.SceneId == id);

    /// <summary>Everything that a newcomer sees.</summary>
    public List<NetObject> Objects() =>
        [.. _members.Where(member => !member.IsInvisible).Select(member => (NetObject)member.NetPlayer()), .. _monsters.Values.Where(monster => monster.IsThere).Select(monster => monster.Net)];

    public void Enter(FieldSession member)
    {
        Tell(client => client.OnJoin(member.NetPlayer()));
        _members.Add(member);
    }

    public void Leave(FieldSession member)
    {
        if (!_members.Remove(member)) return;
        foreach (var monster in _monsters.Values) monster.Forget(member);
        Tell(client => client.OnLeave(member.SceneId, true));
    }

    /// <summary>Pushes to all members, or to all but one.</summary>
    public void Tell(Action<ClientCallbackPrx> push, FieldSession? except = null)
    {
        foreach (var member in _members)
            if (member != except) push(member.Client!);
    }

    /// <summary>Lets the monsters act and tells everybody where they went.</summary>
    public void Step(DateTime now, TimeSpan step)
    {
        _moved.Clear();
        foreach (var monster in _monsters.Values)
            if (monster.Step(now, (float)step.TotalSeconds)) _moved.Add(monster.Movement);
        if (_moved.Count == 0) return;
        var moves = _moved.ToArray();
        Tell(client => client.TransformList(moves));
    }
}
