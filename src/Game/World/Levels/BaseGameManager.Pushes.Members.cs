/*
 * Gives the channel's death, rage and loot messages virtual entry points; the bodies just call
 * Unbuilt.Tell and make no use of their arguments.
 */
using OutGame;

namespace Game;

public partial class BaseGameManager
{
    /// <summary>A character has fallen.</summary>
    public virtual void OnNetCharacterDeath(int deathSceneId, int attackerSceneId) => Unbuilt.Tell();

    public virtual void OnNetRagePoint(int sceneId, float remain) => Unbuilt.Tell();

    /// <summary>A monster left something.</summary>
    public virtual void OnDropReward(int monsterId, int sceneId, RewardInfo reward) => Unbuilt.Tell();
}
