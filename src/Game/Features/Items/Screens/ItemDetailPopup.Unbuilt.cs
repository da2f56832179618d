using DB.game;
using Engine.UI;

namespace Game;

/// <summary>All that can be said of one item, with what can be done with it.</summary>
public partial class ItemDetailPopup : UIComponent
{
    public delegate void OnCloseDelegate();

    /// <param name="showBtn">With what can be done with the item.</param>
    public void SetDetailPopup(t_equip_item item, bool isEquipItem, bool showBtn, OnCloseDelegate? close, bool showForgeBtn) => Unbuilt.Tell();

    public void SetDetailPopup(t_costume_equip_item item, bool isEquipItem, bool showBtn, OnCloseDelegate? close) => Unbuilt.Tell();

    public void SetDetailPopup(t_consume_item item, bool showBtn, OnCloseDelegate? close) => Unbuilt.Tell();

    /// <summary>An item that nobody has.</summary>
    public void SetDetailPopup(int itemId, int enchantLevel, OnCloseDelegate? close) => Unbuilt.Tell();

    /// <summary>Adds a button of the caller, after the item was set.</summary>
    public void ShowCustomFunctionButton(int txtId, Action<ItemUid, int> onClickCustomFunctionCallback) => Unbuilt.Tell();
}
