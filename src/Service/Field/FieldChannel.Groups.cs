using LevelDesign;
using MultiGame;
using TBL.MonsterTable;

namespace Service;

// The monsters that designers placed, most of them in groups.
internal sealed partial class FieldChannel
{
    private readonly Dictionary<int, LDSpawnGroup> _groups;

    /// <summary>Nobody is left who has to be beaten.</summary>
    public bool IsCleared => _monsters.Values.All(static monster => !monster.IsAlive || monster.IsOfThePlace);

    /// <summary>Lets a group appear that is not there.</summary>
    public void Bring(int group)
    {
        foreach (var place in PlacesOf(group))
            if (FindMonster(place._networkSceneID) is not { IsThere: true } && Place(place) is { } monster) Tell(client => client.OnJoin(monster.Describe()));
    }

    /// <summary>Lets others stand where groups do, in place of everybody who was there.</summary>
    public void Bring(IEnumerable<Standing> monsters, Temper? temper = null)
    {
        foreach (var gone in _monsters.Values.ToArray())
        {
            gone.Vanish();
            Remove(gone);
        }
        foreach (var group in monsters.GroupBy(static monster => monster.Group))
        {
            var places = PlacesOf(group.Key).ToArray();
            foreach (var (monster, place) in group.Zip(places))
            {
                var spawn = new LDSpawnObject
                {
                    _networkSceneID = NewSceneId(),
                    _objectType = eObjectType.MONSTER,
                    _tblID = monster.Row.Monster_ID,
                    _position = place._position,
                    _radY = place._radY,
                    _isBoss = monster.IsBoss,
                };
                var come = new Monster(this, spawn, monster.Row, monster.Level, respawn: null, temper);
                Add(come);
                Tell(client => client.OnJoin(come.Describe()));
            }
        }
    }

    /// <summary>Takes a group away, whatever it is at.</summary>
    public void Dismiss(int group)
    {
        foreach (var place in PlacesOf(group)) FindMonster(place._networkSceneID)?.Vanish();
    }

    /// <summary>A monster has fallen, and perhaps its group with it.</summary>
    public void OnFall(Monster monster)
    {
        Script.Raise<LDConditionSpawnClear>(happening => happening._spawner_network_scene_id == monster.SceneId);
        if (_groups.TryGetValue(monster.SceneId.Value, out var group) && IsBeaten(group._groupID))
        {
            if (Match != null) Tell(client => client.OnClearSpawnGroup(group._groupID));
            Script.Raise<LDConditionSpawnClearGroup>(happening => happening._spawnGroups.Contains(group._groupID) && happening._spawnGroups.All(IsBeaten));
        }
        Match?.Fell(monster);
    }

    /// <summary>The numbers of all that stands in a group, in the order of the level.</summary>
    public NetworkSceneId[] GroupMembers(int group) => [.. PlacesOf(group).Select(static place => place._networkSceneID)];

    /// <summary>Takes everybody to where the boss is met.</summary>
    public void WarpToBoss()
    {
        if (Level?._bossSpawnPoints is not { Length: > 0 } places) return;
        var warps = new List<PlayerWarpInfo>();
        foreach (var member in _members)
        {
            var place = places[warps.Count % places.Length];
            member.Stand(new Position(place.Position, place.radY));
            warps.Add(new PlayerWarpInfo(place.Position, place.radY, member.SceneId));
        }
        Tell(client => client.BossWarp(warps));
    }

    private static Dictionary<int, LDSpawnGroup> GroupsOf(LDScene? level)
    {
        var groups = new Dictionary<int, LDSpawnGroup>();
        foreach (var group in level?._spawn_groups ?? [])
            foreach (var member in group._spawnObjectList ?? []) groups[member] = group;
        return groups;
    }

    private LDSpawnGroup GroupOf(LDObjectBase place) => _groups.GetValueOrDefault(place._networkSceneID.Value);

    private IEnumerable<LDObjectBase> PlacesOf(int group) => (Level?._objects ?? []).Where(place => GroupOf(place) is { _spawnObjectList: not null } known && known._groupID == group);

    private bool IsBeaten(int group) => PlacesOf(group).All(place => FindMonster(place._networkSceneID) is { IsAlive: false });

    /// <summary>A group may have a level of its own, and says whether and when its members come back. In a battle nobody does.</summary>
    private Monster? Place(LDObjectBase place)
    {
        if (place is not LDSpawnObject { _objectType: eObjectType.MONSTER } spawn || TBL.MonsterTable.Monster.Find(spawn._tblID) is not { } row) return null;
        var group = GroupOf(place);
        var level = group._changeLevel > 0 ? (short)group._changeLevel : Stage.MonsterLevel;
        var monster = Stage.Zone != null && group._spawnObjectList == null ? new Monster(this, spawn, row, level)
            : new Monster(this, spawn, row, level, Stage.Zone != null && group._isRespawn ? TimeSpan.FromSeconds(group._respawnTime) : null);
        _monsters[spawn._networkSceneID] = monster;
        // Nobody hears of those with whom the channel opens.
        monster.Announce(isBack: false);
        return monster;
    }
}
