using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>What something takes, and how much of it there is.</summary>
public sealed partial class ForgeMaterial : UIComponent
{
    private const int HeldOfNeed = 68700207;

    [Authored] private ItemSlot _slot = null!;
    [Authored] private TextGraphic _count = null!;
    [Authored] private TextGraphic? _name;

    /// <summary>Lights up when it was chosen just now, or when less of it is needed.</summary>
    [Authored] private SceneObject _spark = null!;

    public ItemSlot Slot => _slot;

    /// <param name="item">0 for nothing.</param>
    /// <param name="onTap">None tells what it is, and at the forge also where it is found.</param>
    public void Show(int item, long held, long need, Action<ItemSlot>? onTap = null)
    {
        this.Show(item > 0);
        if (item <= 0) return;
        _slot.SetItemSloatData(new t_local_item(item), 0, (slot, _) =>
        {
            if (onTap is not null) onTap(slot);
            else if (Global.UIManager.GetCurScene() is UIForgePage page) page.ShowSources(slot);
            else Global.UIManager.OpenItemTooltip(slot.Transform.Position, slot.GetItemID());
        });
        ShowCount(held, need);
        _name.SetText(Goods.Of(TBL.ItemTable.Item.Map_[item]).Name);
    }

    public void Sparkle() => Utility.ResetActiveSelf(_spark, true);

    public void ShowCount(long held, long need)
    {
        _count.SetText(HeldOfNeed, held.ToString("n0", System.Globalization.CultureInfo.InvariantCulture), need.ToString("n0", System.Globalization.CultureInfo.InvariantCulture));
        _count.Color = held < need ? Palette.Danger : Palette.Text;
    }
}
