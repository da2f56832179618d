using DB;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>A potion in a list from which one is chosen; what the player does not carry cannot be.</summary>
public sealed partial class PotionListItem : Toggle
{
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic descText = null!;
    [Authored] private TextGraphic itemCountText = null!;
    [Authored] private Color _missing = Color.White;

    public int ItemID { get; private set; }

    public void Init(int itemID)
    {
        ItemID = itemID;
        if (Item.Map_.TryGetValue(itemID, out var item))
        {
            descText.Text = TextExtension.GetItemDesc(item);
            _icon.ShowSprite(Global.UIManager.GetIconSprite(item.IconName, pooling: true));
        }
        Refresh();
    }

    /// <summary>Counts the potions anew.</summary>
    public void Refresh()
    {
        var count = RecordHost.Player.GetItemCountByStorage(ItemID);
        itemCountText.Text = count > 0 ? NumberTexts.Of(count) : "";
        _icon.Color = count > 0 ? Color.White : _missing;
        Interactable = count > 0;
    }
}
