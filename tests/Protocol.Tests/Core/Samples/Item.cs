/*
 * Adds two owner keys, a row key and one plain column to t_game.
 */
using DB;
using ZozivuVIR;

namespace Samples;

[Wire(1)]
public partial class Item : t_game
{
    [Key(IsOwner = true)] public CharacterUid character_uid;
    [Key(IsOwner = true)] public AccountUid account_uid;
    [Key] public ItemUid item_uid;
    public ItemId item_id;
}
