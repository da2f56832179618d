/*
 * Shows one blueprint with its name, description and the number held, and passes its ID on when
 * chosen.
 */
using DB;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>A blueprint that the player may use.</summary>
public sealed partial class UIPaperInfoSlot : UIComponent
{
    [Authored] private Button _button = null!;
    [Authored] private ItemSlot _slot = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _note = null!;

    public void SetData(MakePaper paper, Action<int> onChosen)
    {
        // The item must exist in the table, or the lookup throws; UIPaperList leaves out
        // blueprints without one.
        var (item, held) = (Item.Map_[paper.ID], RecordHost.Player.GetItemCountByStorage(paper.ID));
        _slot.SetItemSloatData(new t_local_item(paper.ID), held, (_, _) => Choose());
        _name.Text = TextExtension.GetText(item.Name);
        _note.Text = TextExtension.GetItemDesc(item);
        _button.Interactable = held > 0;
        _button.OnClick.Set(Choose);

        void Choose()
        {
            // The item slot calls this too, past the disabled button.
            if (held > 0) onChosen(paper.ID);
        }
    }
}
