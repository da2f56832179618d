namespace DB.game;

/// <summary>An item of a character or of an account.</summary>
[Wire(0x96F7C4FD)]
public partial class t_item : t_game
{
    [Key(IsOwner = true)] public CharacterUid character_uid;
    [Key(IsOwner = true)] public AccountUid account_uid;
    [Key] public ItemUid item_uid;
    public ItemId item_id;
}
