using Shared;

namespace MultiGame;

/// <summary>Whoever lives and fights: players, monsters and all others.</summary>
[Wire(0x70F1D26C)]
public partial class NetCharacter : NetObject
{
    public CharacterState state;
    public short level;

    /// <summary>The player whose client moves this character, or -1.</summary>
    public NetworkSceneId authority_network_scene_id;

    public HealthPoint HealthPoint;
    public HealthPoint MaxHealthPoint;
    public long LinearTime;
    public string name;

    /// <summary>The text that names the character, where it goes before <see cref="name"/>.</summary>
    public int name_index;

    public bool is_bot;
    public eTeamType team_type;

    /// <summary>The hash of the animation that plays.</summary>
    public int anim_state = -1;

    public List<StatBuff> statBuffList;
    public List<ActiveBuff> activeBuffList;

    /// <summary>What summoned the character, if anything did.</summary>
    public eObjectType SummonerType = eObjectType.NONE;

    public ShieldInfo ShieldInfo;
}
