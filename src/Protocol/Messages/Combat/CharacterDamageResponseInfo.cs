/*
 * Reports a hit's outcome with the health and shield that remain, so a receiver can set them
 * instead of subtracting the damage.
 */
namespace MultiGame;

/// <summary>What a hit did.</summary>
[Wire]
public partial struct CharacterDamageResponseInfo
{
    public NetworkSceneId networkSceneId;
    public NetworkSceneId attackerNetworkSceneId;
    public eAttackDamageType type;
    /// <summary>
    /// A whole number, whereas the request carries a float.
    /// </summary>
    public int damage;
    public bool isCritical;
    public int attackMotionLayer;
    public bool isExplosion;
    public int attackId;
    public HealthPoint remainHealthPoint;
    public byte remainShield;
    public KnockBackData knockback;
    public int effectId;
}
