using System.Numerics;
using LevelDesign;

namespace Game;

/// <summary>Makes one kind of monster stand out on a map: those that are about, or all places at which they appear.</summary>
public sealed class MinimapTargetMonsterModule
{
    /// <summary>Seconds that a place stays empty beyond the time of its group.</summary>
    private const float RespawnDelay = 3;

    /// <summary>Who stands nearer to a place and sees no monster knows that it is empty.</summary>
    private const float SpawnCheckDistance = 30;

    private readonly List<UIMinimapIcon> _chased = [];
    private readonly List<PositionMonster> _places = [];
    private List<LDSpawnGroup> _spawnGroups = [];
    private UIMinimap _minimap = null!;

    public enum TargetType
    {
        NONE = 0,

        /// <summary>The monsters that are about.</summary>
        CHASE = 1,

        /// <summary>The places at which they appear.</summary>
        POSITION = 2,
    }

    public TargetType TargetMonsterType { get; private set; }

    public int CurTargetMonsterID { get; private set; }

    /// <summary>Marks a kind of monster in place of the last one.</summary>
    public void SetTarget(TargetType type, int monsterID, UIMinimap minimap, List<LDSpawnObject> monsterSpawner, List<LDSpawnGroup> spawnGroups)
    {
        Clear();
        (TargetMonsterType, CurTargetMonsterID, _minimap, _spawnGroups) = (type, monsterID, minimap, spawnGroups);
        if (type == TargetType.CHASE) MarkChased();
        if (type != TargetType.POSITION) return;
        foreach (var spawn in monsterSpawner.Where(spawn => spawn._tblID == monsterID))
        {
            var place = new PositionMonster(spawn, FindRespawnTime(spawn._networkSceneID) + RespawnDelay);
            Mark(place, FindLiveIcon(place));
            _places.Add(place);
        }
    }

    public void Clear()
    {
        foreach (var icon in _chased.Concat(_places.Select(place => place.Icon)))
            if (icon) (icon.IsStatic, icon.IsTarget) = (false, false);
        _chased.Clear();
        _places.Clear();
        (TargetMonsterType, CurTargetMonsterID) = (TargetType.NONE, 0);
    }

    /// <summary>Follows the monsters as they come and go. Without it the marks stay as they were made.</summary>
    public void Update(float deltaTime)
    {
        if (TargetMonsterType == TargetType.CHASE) MarkChased();
        foreach (var place in _places) Watch(place, deltaTime);
    }

    /// <summary>Seconds after which the group of a place fills it again; 0 when it belongs to none.</summary>
    public float FindRespawnTime(int networkSceneID) => _spawnGroups.Find(group => group._spawnObjectList?.Contains(networkSceneID) == true)._respawnTime;

    private void MarkChased()
    {
        _chased.RemoveAll(static icon => icon == null);
        foreach (var icon in _minimap.IconsOf(UIMinimap.IconType.Monster))
        {
            if (icon.IsTarget || icon.OwnerCommander.Live() is not { IsMonster: true } monster || monster.tableIDX != CurTargetMonsterID) continue;
            icon.IsTarget = true;
            _chased.Add(icon);
        }
    }

    private void Watch(PositionMonster place, float deltaTime)
    {
        if (place.Icon && !place.Icon.IsStatic)
        {
            place.IsDead |= place.Icon.OwnerCommander.Live()?.IsOnState(QXComponent.DeathState) == true;
        }
        else if (FindLiveIcon(place) is { } live)
        {
            if (place.Icon) place.Icon.IsStatic = false;
            Mark(place, live);
        }
        else if (place.Icon)
        {
            if (OwnPlayer.Current is { } player && Vector3.Distance(player.GetPosition(), place.Spawn._position) < SpawnCheckDistance)
                (place.Icon.IsStatic, place.IsDead) = (false, true);
        }
        else if (!place.IsDead || (place.EmptyFor += deltaTime) > place.RespawnTime)
        {
            Mark(place, null);
        }
    }

    /// <summary>The monster's own icon shows the place, or else one that stands there.</summary>
    private void Mark(PositionMonster place, UIMinimapIcon? live)
    {
        var sprite = TBL.MonsterTable.Monster.Map_.GetValueOrDefault(CurTargetMonsterID)?.MapIconName ?? "";
        place.Icon = live ? live : _minimap.CreateNewIconObject(place.Spawn._position, UIMinimap.IconType.Monster, "", sprite);
        (place.IsDead, place.EmptyFor) = (false, 0);
        if (place.Icon) place.Icon.IsTarget = true;
    }

    private UIMinimapIcon? FindLiveIcon(PositionMonster place) =>
        _minimap.IconsOf(UIMinimap.IconType.Monster).FindLast(icon => icon.OwnerCommander.Live()?.NetworkSceneId == place.Spawn._networkSceneID);

    /// <summary>A marked place.</summary>
    private sealed class PositionMonster(LDSpawnObject spawn, float respawnTime)
    {
        public LDSpawnObject Spawn => spawn;

        public float RespawnTime => respawnTime;

        public UIMinimapIcon? Icon { get; set; }

        public bool IsDead { get; set; }

        public float EmptyFor { get; set; }
    }
}
