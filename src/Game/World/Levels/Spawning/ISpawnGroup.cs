using System.Collections;

namespace Game;

/// <summary>Monsters that belong together, for whoever lets them appear and counts the dead.</summary>
public interface ISpawnGroup
{
    void OnActorDead(Commander actor);

    /// <summary>Lets the group appear, one after the other.</summary>
    IEnumerator Create(bool isHost, bool debugLog);
}
