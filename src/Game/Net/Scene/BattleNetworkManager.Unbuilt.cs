using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>Hears the servers where there is fighting.</summary>
public partial class BattleNetworkManager : BaseNetworkManager
{
    public void SendCharacterEvade(Commander commander) => Unbuilt.Tell();

    /// <summary>Tells others how high a character flies.</summary>
    public void SendAirBorneHeight(Commander character, float positionY) => Unbuilt.Tell();

    public void SendCharacterNormalAttack(Commander attacker, Commander? target, int attackID) =>
        MultiGameProxy?.NormalAttack(attacker.NetworkSceneId, target.Live()?.NetworkSceneId ?? -1, attackID);

    /// <summary>Tells that somebody was hit. What that does is for the server to say.</summary>
    public void SendCharacterDamage(
        Commander receiver, Commander? attacker, float damage, Vector3 hitPosition, bool isCritical, int attackLayer, int AttackID, bool explosionDamage,
        KnockBackData knockback)
    {
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live() is not { IsChannelLoadingComplete: true }) return;
        MultiGameProxy?.CharacterDamage(new CharacterDamageRequestInfo
        {
            networkSceneId = receiver.NetworkSceneId,
            attackerNetworkSceneId = attacker.Live()?.NetworkSceneId ?? -1,
            damage = damage,
            attackMotionLayer = attackLayer,
            attackID = AttackID,
            explosionDamage = explosionDamage,
            knockback = knockback,
        });
    }
}
