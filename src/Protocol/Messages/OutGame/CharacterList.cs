using DB.game;

namespace OutGame;

/// <summary>The characters of an account, as the selection shows them. Every row names its character.</summary>
[Wire(0x9311B683)]
public partial class CharacterList
{
    public List<t_character> characterList;
    public List<t_battle_power> battlePowerList;
    public List<t_guardian> guardianList;
    public List<t_character_name> characterNameList;
    public List<t_customizing> customizingList;
    public List<t_equip_item> equipmentList;
    public List<t_costume_equip_item> costumeEquipmentList;
}
