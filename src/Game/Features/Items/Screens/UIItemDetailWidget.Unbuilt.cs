using System.Numerics;
using DB.game;

namespace Game;

/// <summary>Tells all of an item, and of the worn one beside it.</summary>
public partial class UIItemDetailWidget : UIWidget
{
    public enum ItemAnchor
    {
        Left = 0,
        Right = 1,
    }

    /// <param name="showBtn">With what can be done with the item.</param>
    public void OpenDetailInfo(
        t_equip_item item, bool isEquipItem, eWearingEquipmentType equipItemType, bool showBtn,
        ItemDetailPopup.OnCloseDelegate? close, ItemAnchor itemPos, bool showForgeBtn) => Unbuilt.Tell();

    public void OpenDetailInfo(
        t_costume_equip_item item, bool isEquipItem, eWearingCostumeType equipItemType, bool showBtn,
        ItemDetailPopup.OnCloseDelegate? close, ItemAnchor itemPos) => Unbuilt.Tell();

    public ItemDetailPopup? OpenDetailInfo(
        t_consume_item item, bool showBtn, ItemDetailPopup.OnCloseDelegate? close, UIWidget? castingUI, ItemAnchor itemPos) =>
        Unbuilt.Answer<ItemDetailPopup?>(null);

    /// <summary>An item that nobody has.</summary>
    public ItemDetailPopup? OpenDetailInfo(
        int itemId, bool showBtn, ItemDetailPopup.OnCloseDelegate? close, UIWidget? castingUI, ItemAnchor itemPos) =>
        Unbuilt.Answer<ItemDetailPopup?>(null);

    /// <summary>Compares with what this character wears, not with the player's own.</summary>
    public void SetPCTables(PCTables pctable) => Unbuilt.Tell();

    /// <summary>A press beside it closes it.</summary>
    public void SetCloseOutSideClick(bool bEnable) => Unbuilt.Tell();

    /// <summary>Puts it beside what was pressed.</summary>
    public void SetTooltipPosition(Vector3 position, float margin) => Unbuilt.Tell();
}
