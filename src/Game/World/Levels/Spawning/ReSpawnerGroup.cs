/*
 * Lets the child spawners bring their monsters one after the other, then brings each back by its
 * own countdown. OnStarted makes one RespawnInfo for each entry of _spawners; Create, OnActorDead
 * and OnFrame share these records. Create has to run to its end before OnFrame counts at all.
 */
using System.Collections;

namespace Game;

/// <summary>Monsters of which each comes back some time after its death.</summary>
[Waiting("The service brings the monsters.")]
public partial class ReSpawnerGroup : Component, ISpawnGroup
{
    public int _groupID = 99;

    /// <summary>Seconds between a death and the return.</summary>
    public float _respawnTime;
    public short changeLevel;
    public List<Spawner> _spawners = [];
    public List<int> _MonsterGroupConditionIdList = [];

    public List<Commander> _spawnActors { get; } = [];

    public List<RespawnInfo> _reSpawnInfos { get; } = [];

    /// <summary>All have been there once; from now on they come back.</summary>
    public bool isCreated { get; private set; }

    public IEnumerator Create(bool isHost, bool debugLog)
    {
        if (_spawnActors.Count > 0) Log.Error(SpawnGroup.StillThere);
        foreach (var spawner in Owner.GetComponentsInChildren<Spawner>())
        {
            // Marked as present before it spawns, or OnFrame would later count this place as empty
            // and fill it twice. A child spawner that is not in _spawners has no record: it spawns
            // here but does not come back.
            if (_reSpawnInfos.Find(info => info._spawner == spawner) is { } info) (info._actor, info._isSpawn, info._respawnTime) = (null, true, 0);
            yield return spawner.Create(isHost, this, spawner, LoadedObject, debugLog, changeLevel);
        }
        isCreated = true;
    }

    public void OnActorDead(Commander actor)
    {
        // An actor that no record holds is ignored.
        if (_reSpawnInfos.Find(info => info._actor == actor) is not { } info) return;
        (info._actor, info._isSpawn, info._respawnTime) = (null, false, 0);
        info._spawner.Live()?._spawned = false;
    }

    public void LoadedObject(Spawner spawner, Commander actor) => StartRoutine(StartupActor(spawner, actor));

    protected override void OnStarted()
    {
        foreach (var spawner in _spawners) _reSpawnInfos.Add(new RespawnInfo(spawner));
    }

    protected override void OnFrame()
    {
        if (!isCreated) return;
        foreach (var info in _reSpawnInfos)
        {
            // Only empty places count, in game time, so slowed time delays the return too. With
            // _respawnTime 5 and frames of 0.5 seconds, the tenth frame brings the monster.
            if (info._isSpawn || (info._respawnTime += Clock.Delta) < _respawnTime) continue;
            (info._isSpawn, info._respawnTime) = (true, 0);
            // Not waited for, so several can return at once. The record is already marked, so a
            // lost spawner is logged once and not in every frame.
            if (info._spawner.Live() is { } spawner) StartRoutine(spawner.Create(true, this, spawner, LoadedObject, false, changeLevel));
            else Log.Error("스폰너가 null이다");
        }
    }

    private static IEnumerator StartupActor(Spawner spawner, Commander actor)
    {
        yield break;
    }
}
