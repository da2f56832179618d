namespace DB.game;

/// <summary>Exchanges of each kind of goods into tokens, until their count starts anew.</summary>
[Wire(0xD4B460DA)]
public partial class t_mwallet_exchange_to_token_limit : t_game
{
    [Key] public CharacterUid character_uid;
    [Length(10)] public DateTime[] reset_date;
    [Length(10)] public int[] exchange_count;
}
