using DB;
using DB.game;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;
using UIExtension.Table;

namespace Game;

/// <summary>
/// All that can be said of one item, with what can be done with it. It stands within widgets, which make it active and leave closing to it.
/// </summary>
public sealed partial class ItemDetailPopup : UIComponent
{
    private const int NeededLevel = 60061030, Worn = 200127, Sockets = 150110;

    [Authored] private ItemSlot itemSlot = null!;
    [Authored] private TextGraphic itemNameText = null!;
    [Authored] private TextGraphic _kindText = null!;
    [Authored] private TextGraphic needCharacterLevelTxt = null!;
    [Authored] private TextGraphic gemSocketText = null!;
    [Authored] private TextGraphic itemDescText = null!;
    [Authored] private SceneObject tradeableObj = null!;
    [Authored] private Button closeBtn = null!;
    [Authored] private ScrollView scrollView = null!;
    [Authored] private ItemDetailOpenOption openOption = null!;
    [Authored] private ItemDetailGemOption gemOption = null!;
    [Authored] private ItemDetailSet _set = null!;

    /// <summary>Lets the eye see that another item is told of.</summary>
    [Authored] private uPlayTweenAll playTweenAppear = null!;
    private PCTables? _characterPcTables;
    private float _mostHeight;
    private bool _isSizeStale;
    private ItemUid _itemuID;

    public delegate void OnCloseDelegate();

    /// <summary>Told when the panel closes.</summary>
    public OnCloseDelegate? OnCloseCallback { get; set; }

    /// <summary>Whose worn pieces count for a set; the player's own unless somebody else's items are shown.</summary>
    public PCTables characterPcTables
    {
        get => _characterPcTables ??= RecordHost.Player;
        set => _characterPcTables = value;
    }

    /// <param name="isEquipItem">Shows it as worn, which compares it with nothing.</param>
    /// <param name="showBtn">With what can be done with the item.</param>
    public void SetDetailPopup(t_equip_item item, bool isEquipItem, bool showBtn, OnCloseDelegate? close, bool showForgeBtn)
    {
        Begin(item, close);
        itemSlot.SetItemSloatData(item, isEquipItem, null);
        if (RecordHost.Player.equipment.Exists(piece => piece.item_uid == item.item_uid)) itemNameText.Text += $" <color=quiet>({TextExtension.GetText(Worn)})</color>";
        ShowPiece(item, isCompared: !isEquipItem);
        openOption.SetData(item);
        gemOption.SetData(item);
        ShowLock(item);
        OfferForPiece(item, isEquipItem, showForgeBtn);
        ShowButtons(showBtn);
    }

    public void SetDetailPopup(t_costume_equip_item item, bool isEquipItem, bool showBtn, OnCloseDelegate? close)
    {
        Begin(item, close);
        itemSlot.SetItemSloatData(item, isEquipItem, null);
        _kindText.Text = item.GetEquipSlot().GetEquipSlotNmae();
        OfferForCostume(item, isEquipItem);
        ShowButtons(showBtn);
    }

    public void SetDetailPopup(t_consume_item item, bool showBtn, OnCloseDelegate? close)
    {
        Begin(item, close);
        itemSlot.SetItemSloatData(item, false, null);
        OfferForConsumable(item);
        ShowButtons(showBtn);
    }

    /// <summary>An item that nobody has. Without a row everything stays as it is.</summary>
    public void SetDetailPopup(int itemId, int enchantLevel, OnCloseDelegate? close)
    {
        if (!Item.Map_.TryGetValue(itemId, out var row)) return;
        var item = new t_local_item(itemId);
        Begin(item, close);
        itemSlot.SetItemSloatData(item, 0, null);
        if (Costume.Map_.TryGetValue(itemId, out var costume)) _kindText.Text = costume.EquipSlot.GetEquipSlotNmae();
        if (row.ItemGroupType != eItemGroupType.Equipment || !EquipItem.Map_.TryGetValue(itemId, out var piece)) return;
        itemSlot.SetEnchantLevel(enchantLevel);
        gemSocketText.SetText(Sockets, piece.GemSocketCountMax);
        gemSocketText.Show(piece.GemSocketCountMax > 0);
        ShowPiece(new t_equip_item { item_id = itemId, enchant_level = (short)enchantLevel }, isCompared: false);
    }

    /// <summary>Hides the panel and tells who opened it.</summary>
    public void OnClose()
    {
        Owner.SetActive(false);
        OnCloseCallback?.Invoke();
    }

    /// <summary>Closes the character's page, the bag, or both.</summary>
    public void CloseInventory(bool charClose, bool equipClose)
    {
        if (charClose) Global.UIManager.CloseUI<UIInventoryCharPage>(false);
        if (equipClose) Global.UIManager.CloseUI<UIInventoryEquipPage>(false);
    }

    protected override void OnCreated()
    {
        closeBtn.OnClick.Add(OnClose);
        equipItemLockToggle.onPrePointerClick = OnClick_EquipItemLock;
    }

    protected override void OnEnabled() => ItemMananger.onChangeEquipItemLockCallback += OnChangeEquipItemLock;

    protected override void OnDisabled() => ItemMananger.onChangeEquipItemLockCallback -= OnChangeEquipItemLock;

    protected override void OnLateFrame()
    {
        if (!_isSizeStale) return;
        _isSizeStale = false;
        FitHeight();
    }

    /// <summary>As high as what it tells, up to the height of the template, from where it scrolls.</summary>
    private void FitHeight()
    {
        if (_mostHeight == 0) _mostHeight = Rect.Height;
        Rect.SetHeight(_mostHeight);
        Canvas.UpdateAll();
        Rect.SetHeight(Math.Min(_mostHeight, _mostHeight - scrollView.Rect.Height + scrollView.Content.Height));
    }

    /// <summary>Forgets the last item and shows what all kinds have in common.</summary>
    private void Begin(t_item item, OnCloseDelegate? close)
    {
        (OnCloseCallback, _itemuID, _onClickcustomFunctionCallback) = (close, item.item_uid, null);
        HideStats();
        _set.Show(false);
        openOption.Show(false);
        gemOption.Show(false);
        gemSocketText.Show(false);
        needCharacterLevelTxt.Show(false);
        equipItemLockToggle.Show(false);
        ClearButtons();
        itemNameText.Text = TextExtension.GetText(item.GetName());
        itemNameText.Color = Const.ItemGradeColor.GetGraedColor(item.GetGrade());
        _kindText.Text = item.GetInventoryType().GetItemTypeString();
        itemDescText.Text = TextExtension.GetItemDesc(item.tbl_item);
        tradeableObj.Show(item.tbl_item is { Tradeable: false });
        scrollView.VerticalPosition = 1;
        _isSizeStale = true;
        playTweenAppear.PlayNow();
    }

    private void ShowPiece(t_equip_item piece, bool isCompared)
    {
        var neededLevel = piece.tbl_equip?.RequireLv ?? 0;
        needCharacterLevelTxt.SetText(NeededLevel, neededLevel);
        needCharacterLevelTxt.Color = RecordHost.Player.character.level < neededLevel ? Palette.Danger : Palette.Quiet;
        needCharacterLevelTxt.Show(true);
        ShowStats(piece, isCompared);
        _set.SetData(piece.tbl_equip?.SetID ?? 0, characterPcTables);
    }
}
