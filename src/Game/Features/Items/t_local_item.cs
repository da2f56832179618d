using DB.game;

namespace Game;

/// <summary>An item that the player does not own, shown by its table row.</summary>
public partial class t_local_item : t_item
{
    public t_local_item(int item_id) => this.item_id = item_id;

    public virtual bool IsStack() => GetStack() > 1;

    public virtual int GetItemLevel() => GetBaseItemLevel();
}
