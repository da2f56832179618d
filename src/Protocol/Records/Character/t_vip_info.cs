namespace DB.game;

/// <summary>The VIP level of a character and the benefits that come with it.</summary>
[Wire(0x9864E278)]
public partial class t_vip_info : t_game
{
    [Key] public CharacterUid character_uid;
    [Increase] public byte level;
    [Increase] public int point;

    /// <summary>The level whose reward is claimed next.</summary>
    [Increase] public byte reward_count;
}
