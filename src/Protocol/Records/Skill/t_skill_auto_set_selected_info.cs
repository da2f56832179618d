namespace DB.game;

/// <summary>The skill set chosen for each kind of content.</summary>
[Wire(0x3C7DED0A)]
public partial class t_skill_auto_set_selected_info : t_game
{
    [Key] public CharacterUid character_uid;
    public eSkillAutoSetType pve_type;
    public eSkillAutoSetType pvp_type;
}
