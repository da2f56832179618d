/*
 * Draws one offer of the barter list: its item, how many all players have made, and whether it can
 * be made now. SetData fills everything from the offer, so calling it again refreshes the slot,
 * and a press hands the same offer to onTap.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>An offer in the list.</summary>
public sealed partial class ItemConvertListSlot : UIComponent
{
    private const int MadeOnServer = 68700211;

    [Authored] private Button _button = null!;
    [Authored] private ItemSlot _itemSlot = null!;
    [Authored] private TextGraphic _itemNameText = null!;
    [Authored] private TextGraphic _note = null!;
    [Authored] private SceneObject _selectObj = null!;
    [Authored] private SceneObject _canConvertObj = null!;

    public void SetData(ItemConvertData offer, bool isSelected, Action<ItemConvertData> onTap)
    {
        _button.OnClick.Set(() => onTap(offer));
        _itemSlot.SetItemSloatData(new t_local_item(offer.tblItem.ID), offer.tblConvertInfo.ConvertItemCount, static (slot, _) => UIItemConvertScene.Explain(slot));
        var look = Goods.Of(offer.tblItem);
        (_itemNameText.Text, _itemNameText.Color) = (look.Name, look.Color);
        _note.Show(offer.IsLimited);
        _note.SetText(MadeOnServer, offer.serverConvertCount, offer.tblConvertInfo.ServerConvertLimitCount);
        // With a limit of 100, a count of 99 is quiet and 100 takes the danger colour.
        _note.Color = offer.CheckServerLimitCount() ? Palette.Quiet : Palette.Danger;
        _selectObj.Show(isSelected);
        // Needs both a place left in that limit and enough money and material.
        _canConvertObj.Show(offer.IsCanConvert());
    }
}
