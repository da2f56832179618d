using DB.game;

namespace MultiGame;

/// <summary>The character of a player.</summary>
[Wire(0x37A147F0)]
public partial class NetPlayer : NetCharacter
{
    public CharacterUid CharacterUID;
    public CharacterInfo CharacterInfo;
    public CharacterGuildInfo guild_info;
    public GuardianInfo GuardianInfo;
    public GuardianLastActiveInfo GuardianLastActiveInfo;
    public List<GuardianCoolTimeInfo> GuardianCoolTimeInfoList;
    public float RagePoint;
    public float EvadePoint;

    /// <summary>The place in a line-up.</summary>
    public byte battle_order;

    public bool is_ready;

    /// <summary>Above 0 for a game master.</summary>
    public byte gm_level;

    /// <summary>A game master whom nobody sees.</summary>
    public bool gm_invisible;

    public t_customizing customizing;
    public List<t_equip_item> equipment;
    public List<t_costume_equip_item> costumeEquipment;
}
