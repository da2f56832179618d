namespace MultiGame;

/// <summary>How much a monster feels threatened by a character, and by what.</summary>
[Wire(0x2B08A581)]
public partial class AIThreat
{
    public NetworkSceneId networkSceneId;
    public NetworkSceneId targetNetworkSceneId;
    public float value;
    public float valueByDamage;
    public float valueByHeal;
    public float valueByDistance;
}
