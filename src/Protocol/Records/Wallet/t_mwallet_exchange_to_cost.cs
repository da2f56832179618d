namespace DB.game;

/// <summary>An exchange of wallet tokens into goods.</summary>
[Wire(0xC406DCE1)]
public partial class t_mwallet_exchange_to_cost : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public MWalletExchangeToCostUid uid;
    public int in_token;
    public eMWalletTokenExchangeArrayIndexType out_type;
    public int out_id;
    public int out_value;
    public DateTime date;

    /// <summary>1 while the wallet works on it, 2 when it is done.</summary>
    [Increase] public byte status;

    public DateTime check_date;
    public string tx_hash;
}
