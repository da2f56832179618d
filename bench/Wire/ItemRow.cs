/*
 * The base of GearRow, which brings the three keys and the item_id.
 */
using DB;
using ZozivuVIR;

namespace Bench.Wire;

[Wire(0x70000001)]
public partial class ItemRow : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public AccountUid account_uid;
    [Key] public ItemUid item_uid;
    public ItemId item_id;
}
