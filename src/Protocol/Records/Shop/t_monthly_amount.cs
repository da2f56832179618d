namespace DB.game;

/// <summary>A bought supply that gives something every day.</summary>
[Wire(0x64DF7015)]
public partial class t_monthly_amount : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int monthly_amount_shop_id;

    /// <summary>The first day of the supply.</summary>
    public DateTime purchase_date;

    /// <summary>The day whose supply was last received.</summary>
    public DateTime last_provide_date;
}
