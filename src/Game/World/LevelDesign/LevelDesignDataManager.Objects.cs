using System.Numerics;
using LevelDesign;
using MultiGame;

namespace Game;

public sealed partial class LevelDesignDataManager
{
    /// <summary>The places of one kind of object.</summary>
    public List<LDSpawnObject> GetSpawnerList(eWorldType worldType, int zoneId, int levelType, eObjectType objectType) =>
        [.. ObjectsOf(worldType, zoneId, levelType).OfType<LDSpawnObject>().Where(place => place._objectType == objectType)];

    /// <summary>The groups of monsters.</summary>
    public List<LDSpawnGroup> GetSpawnGroupList(eWorldType worldType, int zoneId, int levelType)
    {
        if (GetLDGroup(worldType, zoneId, levelType) is not { } level) return [];
        return [.. level._spawn_groups.Where(IsOfMonsters)];

        bool IsOfMonsters(LDSpawnGroup group) => group._spawnObjectList is [var first, ..]
            && level._objects.Find(place => place._networkSceneID == first) is LDSpawnObject { _objectType: eObjectType.MONSTER };
    }

    /// <summary>The ways on which characters stroll.</summary>
    public List<LevelDesign.LDNodeRoaming> GetNodeRoamingList(eWorldType worldType, int zoneId, int levelType) =>
        [.. GetLDGroup(worldType, zoneId, levelType)?._nodeRoamings ?? []];

    /// <summary>The places from which a trigger leads elsewhere.</summary>
    public List<LDPortalInfo> GetPortalList(eWorldType worldType, int zoneId, int levelType)
    {
        if (GetLDGroup(worldType, zoneId, levelType) is not { } level) return [];
        return [.. level._objects.OfType<LDSpawnObject>().Where(place => place._objectType == eObjectType.PROP)
            .Select(place => PortalOf(level, place)).OfType<LDPortalInfo>()];
    }

    /// <summary>Where the boss stands and which row of the monsters it has; false when there is none.</summary>
    public bool GetDungeonBossSpawnInfo(eWorldType worldType, int zoneId, int levelType, out int bossId, out Vector3 position, out Quaternion rotation)
    {
        (bossId, position, rotation) = (0, Vector3.Zero, Quaternion.Identity);
        if (ObjectsOf(worldType, zoneId, levelType).OfType<LDSpawnObject>().FirstOrDefault(place => place._isBoss) is not { } boss) return false;
        (bossId, position, rotation) = (boss._tblID, boss._position, Rotation.FromEuler(0, boss._radY * Rotation.Degrees));
        return true;
    }

    /// <summary>Where players of a warp gate arrive; false when no place is meant for them.</summary>
    public bool GetSpawnPostion(eWorldType worldType, int zoneId, int warpGateID, out Vector3 position)
    {
        position = Vector3.Zero;
        if (GetLDGroup(worldType, zoneId, 0) is not { } level) return false;
        var place = Array.FindIndex(level._playerSpawnPoints, place => place.WarpGateID == warpGateID);
        if (place < 0) return false;
        position = level._playerSpawnPoints[place].Position;
        return true;
    }

    public bool GetWarpGatePosition(eWorldType worldType, int zoneId, out Vector3 pos) => GetSpawnPostion(worldType, zoneId, 0, out pos);

    private List<LDObjectBase> ObjectsOf(eWorldType worldType, int zoneId, int levelType) => GetLDGroup(worldType, zoneId, levelType)?._objects ?? [];

    /// <summary>A portal has a trigger at its very place, and a condition of that trigger leads somewhere.</summary>
    private static LDPortalInfo? PortalOf(LDScene level, LDSpawnObject spawner)
    {
        if (level._objects.Find(item => item is LDObjectTriggerBox && item._position == spawner._position) is not LDObjectTriggerBox trigger) return null;
        foreach (var condition in level._conditions.OfType<LDConditionTrigger>())
        {
            if (condition._triggerObject != trigger._networkSceneID) continue;
            var loadScene = condition._operates.OfType<LDOperateLoadScene>().FirstOrDefault();
            var teleportWarp = condition._operates.OfType<LDOperateTeleportWarp>().FirstOrDefault();
            if (loadScene is not null || teleportWarp is not null) return new LDPortalInfo(spawner, trigger, condition, loadScene, teleportWarp);
        }
        return null;
    }

    /// <summary>A portal: where it stands, what notices who enters, and where it leads.</summary>
    public sealed record LDPortalInfo(
        LDSpawnObject _spawner, LDObjectTriggerBox _trigger, LDConditionTrigger _condition, LDOperateLoadScene? _operateLoadScene,
        LDOperateTeleportWarp? _operateTeleportWarp);
}
