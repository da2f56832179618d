namespace MultiGame;

/// <summary>A hit that a client saw. The server decides what it does.</summary>
[Wire]
public partial struct CharacterDamageRequestInfo
{
    public NetworkSceneId networkSceneId;

    /// <summary>-1 if nobody attacked.</summary>
    public NetworkSceneId attackerNetworkSceneId;

    public float damage;
    public bool isCritical;
    public int attackMotionLayer;
    public int attackID;
    public bool explosionDamage;
    public KnockBackData knockback;
}
