using System.Collections;
using MultiGame;

namespace Game;

/// <summary>Where a monster of a group stands.</summary>
public partial class Spawner : Component
{
    public eObjectType _actorClass = eObjectType.MONSTER;

    /// <summary>The row, and the number in the channel's scene; −1 for none.</summary>
    public int MonsterID = -1, NetworkSceneID = -1;

    public bool IsBoss;
    public bool IsLeader;

    /// <summary>Its monster lives.</summary>
    public bool _spawned { get; set; }

    public ISpawnGroup? _group { get; set; }

    /// <summary>Over at once: what appears is announced by the channel.</summary>
    public IEnumerator Create(bool isHost, ISpawnGroup group, Spawner spawner, Action<Spawner, Commander> action, bool isDebugLog, short changeLevel)
    {
        yield break;
    }

    public void UpdateNameToCleared() => Owner.Name += SpawnGroup.Cleared;
}
