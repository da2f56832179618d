using DB.game;
using Engine.UI;
using TBL.ItemGemSocket;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>A socket with its gem.</summary>
public sealed partial class UIItemGemSlot : Component, IPointerClick
{
    [Authored] private Image _imageSocket = null!;
    [Authored] private Image _imageIcon = null!;
    [Waiting("Sockets are shown, not chosen.")]
    [Authored] private SceneObject? _objSelected;
    private Action<UIItemGemSlot>? _onClickEventCallback;

    /// <summary>Without it the socket lets presses through to what lies behind.</summary>
    public Action<UIItemGemSlot>? onClickEvent
    {
        get => _onClickEventCallback;
        set
        {
            _onClickEventCallback = value;
            EnableClickListener(value is not null);
        }
    }

    public eItemGemColorType gemColorType { get; private set; }

    /// <summary>The gem that is shown.</summary>
    public Item? tblItem { get; private set; }

    public void EnableClickListener(bool enable) => _imageSocket.HitTarget = enable;

    public void SetSelect(bool isSelected) => _objSelected.Show(isSelected);

    /// <param name="gemItemId">0 for an empty socket.</param>
    public void SetItemSloatData(eItemGemColorType gemColorType, int gemItemId)
    {
        this.gemColorType = gemColorType;
        tblItem = gemItemId > 0 ? Item.Map_.GetValueOrDefault(gemItemId) : null;
        _imageIcon.ShowSprite(tblItem is { } gem ? Global.UIManager.GetIconSprite(gem.IconName, true) : null);
        _imageSocket.ShowSprite(ColorTypeInfo.Map_.TryGetValue(gemColorType, out var color) ? Global.UIManager.GetIconSprite(color.GemSocketIcon, true) : null);
    }

    /// <summary>Shows a gem in a socket of its own colour.</summary>
    public void SetItemSloatData(t_consume_item item)
    {
        if (GemInfo.Map_.TryGetValue(item.item_id, out var gem)) SetItemSloatData(gem.ColorType, item.item_id);
    }

    public void OnPointerClick(PointerEvent pointer) => _onClickEventCallback?.Invoke(this);
}
