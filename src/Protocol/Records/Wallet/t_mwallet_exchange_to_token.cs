namespace DB.game;

/// <summary>An exchange of goods into wallet tokens.</summary>
[Wire(0x9441EFF4)]
public partial class t_mwallet_exchange_to_token : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public MWalletExchangeToTokenUid uid;
    public eMWalletTokenExchangeArrayIndexType in_type;
    public long in_id;
    public int in_value;
    public int out_token;
    public DateTime date;

    /// <summary>1 while the wallet works on it, 2 or 9 when it is done.</summary>
    [Increase] public byte status;

    public DateTime check_date;
    public string tx_hash;
}
