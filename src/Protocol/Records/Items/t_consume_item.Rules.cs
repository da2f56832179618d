/*
 * Ties a consumable to its Potion row; a valid potion needs both that row and the Item row.
 */
using TBL.ItemTable;

namespace DB.game;

public partial class t_consume_item
{
    private Potion? _tblPotion;

    private Potion? tblPotion => Potion.Find(item_id, ref _tblPotion);

    public virtual bool IsValidPotion() => IsValidTbl() && tblPotion != null;
}
