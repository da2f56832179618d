using DB;
using DB.game;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Lets the player choose the piece of equipment that a recipe uses up, by looking at each.</summary>
public sealed partial class EquipMaterialPicker : UIComponent
{
    private const int UseThis = 150370, IsLocked = 7002000;

    [Authored] private Button _closeBtn = null!;
    [Authored] private TextGraphic txtItemName = null!;
    [Authored] private Button btnItemInfo = null!;
    [Authored] private SceneObject objEmptyItemList = null!;

    /// <summary>Its first child is copied for each piece.</summary>
    [Authored] private Transform _slots = null!;
    [Authored] private ItemDetailPopup _details = null!;

    private readonly List<ItemSlot> _shown = [];
    private ContentsUseLink _material = null!;
    private Choice _choice = null!;
    private ItemUid _focus;

    /// <param name="Candidates">Whatever the recipe accepts, fit or not.</param>
    /// <param name="Chosen">The piece that is chosen already, or 0.</param>
    /// <param name="FindObstacle">The popup that says why a piece cannot be chosen, 0 for one that can.</param>
    /// <param name="OnLocked">The player has locked a piece while he looked at it.</param>
    /// <param name="MinLevel">The level of enchant that the recipe asks for at least.</param>
    /// <param name="LeastFirst">Nothing of the piece lives on, so what is worth least stands first.</param>
    public sealed record Choice(Func<IEnumerable<t_equip_item>> Candidates, ItemUid Chosen, Func<t_equip_item, int> FindObstacle, Action<ItemUid> OnChosen, Action<ItemUid> OnLocked, int MinLevel = 0, bool LeastFirst = false);

    public void Open(ContentsUseLink material, Choice choice)
    {
        (_material, _choice, _focus) = (material, choice, choice.Chosen);
        this.Show(true);
        if (Item.Map_.TryGetValue(material.GetDisplayItemId(), out var item))
        {
            var look = Goods.Of(item);
            (txtItemName.Text, txtItemName.Color) = (look.Name, look.Color);
        }
        UpdateItemList();
        ShowItemInfo(RecordHost.Player.FindEquipItem(_focus));
    }

    protected override void OnCreated()
    {
        _closeBtn.OnClick.Set(() => this.Show(false));
        btnItemInfo.OnClick.Set(() => ShowItemInfo(null));
    }

    protected override void OnEnabled() => ItemMananger.onChangeEquipItemLockCallback += OnChange_EquipItemLock;

    protected override void OnDisabled() => ItemMananger.onChangeEquipItemLockCallback -= OnChange_EquipItemLock;

    /// <summary>What can be chosen stands first, then what another obstacle than a lock keeps out.</summary>
    private int RankOf(t_equip_item piece) => piece.is_lock ? 2 : _choice.FindObstacle(piece) == 0 ? 0 : 1;

    private int FindObstacle(t_equip_item piece) => piece.is_lock ? IsLocked : _choice.FindObstacle(piece);

    private void UpdateItemList()
    {
        var pieces = _choice.Candidates().ToList();
        ItemMananger.SetInventorySort(pieces, !_choice.LeastFirst, !_choice.LeastFirst, (a, b) => RankOf(a).CompareTo(RankOf(b)));
        objEmptyItemList.Show(pieces.Count == 0);
        _shown.Clear();
        using var slots = new PooledRows<ItemSlot>(_slots);
        foreach (var piece in pieces)
        {
            var slot = slots.Next();
            slot.SetItemSloatData(piece, false, OnClick_Slot, state: piece.item_uid == _focus ? eSlotState.eSelectItem : eSlotState.eNone);
            slot.SetEquipItemCheckMark(RecordHost.Player.equipment.Exists(worn => worn.item_uid == piece.item_uid));
            slot.SetDimmed(FindObstacle(piece) != 0);
            _shown.Add(slot);
        }
    }

    private void OnClick_Slot(ItemSlot slot, bool isOn)
    {
        _focus = slot.GetItemUid();
        foreach (var other in _shown) other.SetCheckMark(other.GetItemUid() == _focus ? eSlotState.eSelectItem : eSlotState.eNone);
        ShowItemInfo(slot.Item);
    }

    private void ShowItemInfo(t_equip_item? piece)
    {
        _details.Show(true);
        if (piece is null)
        {
            _details.SetDetailPopup(_material.GetDisplayItemId(), _choice.MinLevel, null);
            return;
        }
        _details.SetDetailPopup(piece, true, false, null, false);
        _details.ShowCustomFunctionButton(UseThis, (uid, _) => Choose(uid));
    }

    private void Choose(ItemUid uid)
    {
        if (RecordHost.Player.FindEquipItem(uid) is not { } piece) return;
        if (FindObstacle(piece) is not 0 and var obstacle)
        {
            Global.UIManager.OpenMsgPopup(obstacle);
            return;
        }
        this.Show(false);
        _choice.OnChosen(uid);
    }

    private void OnChange_EquipItemLock(ItemUid uid, bool isLock)
    {
        if (isLock) _choice.OnLocked(uid);
        UpdateItemList();
    }
}
