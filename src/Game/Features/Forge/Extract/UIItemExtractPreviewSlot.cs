using Engine.UI;
using TBL.ItemTable;

namespace Game;

/// <summary>An item with how much of it there may be.</summary>
public sealed partial class UIItemExtractPreviewSlot : UIComponent
{
    [Authored] private ItemSlot _slot = null!;
    [Authored] private TextGraphic txtCount = null!;

    public void SetData(Item item, string count)
    {
        _slot.SetItemSloatData(new t_local_item(item.ID), 0, static (slot, _) => Global.UIManager.OpenItemTooltip(slot.Transform.Position, slot.GetItemID()));
        txtCount.Text = count;
    }
}
