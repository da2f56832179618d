/*
 * Shows another character's equipment and costumes on the inventory page, with the title visible
 * but not clickable. SetCharacterData starts each showing and drops the tie to a list, so GoWith
 * belongs after it. From then on OnUpdate asks each frame whether that list is still shown and
 * closes the page when it is not. The callback from SetClose runs once the closing is complete.
 */
using DB;
using DB.game;

namespace Game;

/// <summary>What another player wears.</summary>
public partial class UIOtherCharacterProfilePage : UIInventoryCharPage
{
    [Waiting("The page has the background of all.")]
    [Authored] private SceneObject? _objBG;

    private Action? _onCloseCallback;
    private Func<bool>? _isListShown;

    public void SetClose(Action? closeCallback) => _onCloseCallback = closeCallback;

    /// <summary>Closes with the list in which he was chosen.</summary>
    public void GoWith(Component? list) => _isListShown = () => list.Live() is { Owner.Active: true };

    /// <summary>Others' titles are read, not chosen.</summary>
    public void PVPProfileInit()
    {
        btnNoTitle.Show(false);
        // Without tables the comparison with null is false, so the title is hidden just as for a
        // title_id of 0.
        btnTitle.Show(InventoryCharacterTables?.character.title_id > 0);
        btnTitle.Interactable = false;
    }

    /// <summary>The light of the figure's stage, if it has one.</summary>
    public void SetEnableEnvLight(bool enable) => _goPlayerSlot.Live()?.Owner.GetComponentInChildren<Light>(includeInactive: true).Show(enable);

    public void ActiveBG(bool isActive) => _objBG.Show(isActive);

    /// <summary>What is told beside the page was of whoever it showed before.</summary>
    public override void SetCharacterData(PCTables? data)
    {
        OnItemDetailPopupClose();
        _isListShown = null;
        base.SetCharacterData(data);
        ActiveBG(data is not null);
    }

    public override void OpenDetailInfo(ItemSlot slot)
    {
        if (Global.UIManager.GetOrOpenWidget<UIItemDetailWidget>() is not { } details) return;
        if (InventoryCharacterTables is { } shown) details.SetPCTables(shown);
        if (slot.Item is { } piece)
            details.OpenDetailInfo(piece, slot.isEquipItem, piece.GetEquipSlot(), false, ReleaseSlot, UIItemDetailWidget.ItemAnchor.Left, false);
        else if (slot.costumeItem is { } costume)
            details.OpenDetailInfo(costume, slot.isEquipItem, costume.GetEquipSlot(), false, ReleaseSlot, UIItemDetailWidget.ItemAnchor.Left);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // A page tied to no list yields null here, which does not equal false, so it stays open.
        if (_isListShown?.Invoke() == false) OnTapClose();
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        _onCloseCallback?.Invoke();
        // Forgotten after the call, so a later closing does not run it again unless SetClose is
        // called anew.
        _onCloseCallback = null;
    }
}
