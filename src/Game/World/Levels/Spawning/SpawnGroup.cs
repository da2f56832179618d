/*
 * Spawns the monsters of its child spawners in turn and counts their deaths. Create begins the
 * count, OnActorDead raises it and tells the listener, and the death that completes it renames the
 * group and may set off the trigger inherited from TriggerBase. The number of spawners is taken at
 * creation, for IsCleared and for those who show progress.
 */
using System.Collections;
using Shared;

namespace Game;

/// <summary>A group of monsters; when all are dead, what is set up beside it happens, once.</summary>
[Waiting("The service brings the monsters.")]
public partial class SpawnGroup : TriggerBase, ISpawnGroup
{
    /// <summary>
    /// StillThere says that the group spawns again before its monsters were cleared; ReSpawnerGroup
    /// logs it too. It only warns, and the spawning goes on.
    /// </summary>
    internal const string Cleared = " <CLEARED>", StillThere = "스폰된 몬스터가 클리어되지 않은 상태에서 또 스폰합니다.";

    public ETriggerCondition TriggerCondition;
    public int _groupID = 99;
    public eTeamType teamType = eTeamType.NONE;
    public short changeLevel;
    public List<int> _MonsterGroupConditionIdList = [];

    private int _clearedCount;
    private int _spawnerCount;
    /// <summary>
    /// Create does not set this back, so a group spawned again does not operate a second time.
    /// </summary>
    private bool _canTrigger = true;

    public enum ETriggerCondition
    {
        None = 0,
        OnClearSpawnGroup = 1,

        /// <summary>Nothing happens.</summary>
        OnSpawnedGroup = 2,
    }

    /// <summary>Whoever sets it last hears of every death.</summary>
    public Action? OnClearCountChanged { get; set; }

    /// <summary>Who lives now.</summary>
    public List<Commander> _spawnActors { get; } = [];

    /// <summary>
    /// A group without spawners counts as cleared from the start, as 0 equals 0.
    /// </summary>
    public bool IsCleared => _clearedCount == _spawnerCount;

    /// <summary>For each monster of the loaded scenes, how many of it one group has at most.</summary>
    public static Dictionary<int, int> GetPoolInfo()
    {
        // The largest number counts, not the sum: with three of a monster in one group and five in
        // another, the result is 5.
        var most = new Dictionary<int, int>();
        foreach (var group in Scenes.FindComponents<SpawnGroup>())
            foreach (var kind in group.Owner.GetComponentsInChildren<Spawner>().CountBy(spawner => spawner.MonsterID))
                most[kind.Key] = Math.Max(kind.Value, most.GetValueOrDefault(kind.Key));
        return most;
    }

    public int GetClearedCount() => _clearedCount;

    public int GetMaxSpawnedCount() => _spawnerCount;

    public IEnumerator Create(bool isHost, bool debugLog)
    {
        if (_spawnActors.Count > 0) Log.Error(StillThere);
        _clearedCount = _spawnActors.Count;
        foreach (var spawner in Owner.GetComponentsInChildren<Spawner>())
            yield return spawner.Create(isHost, this, spawner, LoadedObject, debugLog, changeLevel);
        // Comes after the last spawner is done, so the listener sees the fresh count even before
        // anybody dies.
        OnClearCountChanged?.Invoke();
    }

    public void OnActorDead(Commander actor)
    {
        _clearedCount++;
        // The listener hears of the death before the group is renamed or operates.
        OnClearCountChanged?.Invoke();
        if (_clearedCount != _spawnActors.Count || !_canTrigger) return;
        UpdateNameToCleared();
        _canTrigger = false;
        // With any other condition the cleared group is only renamed.
        if (TriggerCondition == ETriggerCondition.OnClearSpawnGroup) doOperate(null, null);
    }

    public void Spawn() { }

    public void LoadedObject(Spawner spawner, Commander actor) { }

    public void UpdateNameToSpawned() => Owner.Name += " <SPAWNED>";

    public void UpdateNameToCleared() => Owner.Name += Cleared;

    /// <summary>
    /// Counted once: spawners added later are used by Create but do not raise this number.
    /// </summary>
    protected override void OnCreated() => _spawnerCount = Owner.GetComponentsInChildren<Spawner>().Count;
}
