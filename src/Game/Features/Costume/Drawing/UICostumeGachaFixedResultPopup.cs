/*
 * Tells the player after how many draws the featured costume had to come, and shows that costume
 * in a slot. SetData fills the popup but does not show it, so the caller does both; the background
 * and the close button both hide it.
 */
using DB.game;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Names the costume that had to come after so many draws.</summary>
public sealed partial class UICostumeGachaFixedResultPopup : UIComponent
{
    private const int HadToCome = 2050280;

    [Authored] private Button _backGround = null!;
    [Authored] private Button _closeButton = null!;
    [Authored] private TextGraphic _messageText = null!;
    [Authored] private ItemSlot _itemSlot = null!;

    public void SetData(int fixedCount, int costumeId)
    {
        // An id without an entry in the item table leaves text and slot as they were.
        if (!Item.Map_.TryGetValue(costumeId, out var costume)) return;
        _messageText.SetText(HadToCome, fixedCount, TextExtension.GetText(costume.Name));
        _itemSlot.SetItemSloatData(new t_local_item(costumeId), 0, null);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _backGround.OnClick.Set(Close);
        _closeButton.OnClick.Set(Close);
    }

    private void Close() => this.Show(false);
}
