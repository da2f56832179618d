namespace DB.game;

/// <summary>The skills that automatic battle uses, in order.</summary>
[Wire(0xC0485A8F)]
public partial class t_skill_auto_set_info : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public eSkillAutoSetType type;

    /// <summary>0 for an empty slot.</summary>
    [Length(30)] public int[] id;
}
