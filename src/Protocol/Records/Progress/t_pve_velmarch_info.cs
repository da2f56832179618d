namespace DB.game;

/// <summary>The rewards of ten floors of the tower.</summary>
[Wire(0x49225E04)]
public partial class t_pve_velmarch_info : t_game
{
    [Key] public CharacterUid character_uid;

    /// <summary>The number of this block of ten floors.</summary>
    [Key] public short pos;

    /// <summary>After it, the block says nothing.</summary>
    public DateTime expire_date;

    [Length(10)] public eVelmarchReward[] reward;
}
