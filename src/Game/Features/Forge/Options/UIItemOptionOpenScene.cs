/*
 * Feeds chosen pieces to a main one so that its experience opens option lines, and once IsFed
 * holds, offers to change its options. SetMainItemSlot is the hub: it drops the materials, stores
 * _uid, then redraws gauge, lines, slots and the panel for the phase. Presses in the list reach
 * OnClick_InvenSlot, which treats a piece as material or as the next main one. TryOptionOpen asks
 * the server while isForgeLocked holds off further input, then chooses the same piece again to
 * show the outcome. SetInvenList has to come first, since it supplies the grid and binds the list.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using UIExtension;
using ZozivuVIR;

namespace Game;

/// <summary>Opens the options of a piece with other pieces; when all are open, stones change them.</summary>
public sealed partial class UIItemOptionOpenScene : ForgeContentWidget
{
    /// <summary>
    /// FindObstacle holds to this cap, while _materialSlots.Length decides what is drawn; with
    /// fewer slots than this, the last materials would be chosen but not seen.
    /// </summary>
    private const int MAX_MATERIAL = 10;
    private const int FeedIt = 20070026, ChooseOne = 20070027, NothingHere = 20073030, CanChange = 2000000010, CannotChange = 2000000180;
    /// <summary>
    /// FindObstacle returns some of these as they are and uses 0 for no obstacle, so none of them
    /// may be 0.
    /// </summary>
    private const int IsWorn = 101702, TooMany = 101707, IsFull = 101708, IsLocked = 7002000, HasNoOptions = 10000005, CannotChangePopup = 10000010;
    private const int FeedQuestion = 7001020, PendingQuestion = 7001000;

    [Authored] private ForgeEquipmentList _list = null!;
    [Authored] private ItemSlot mainItemSlot = null!;

    /// <summary>Shines when another piece is chosen, or its options have changed.</summary>
    [Authored] private SceneObject _light = null!;
    [Authored] private TextGraphic itemNameTxt = null!;
    [Authored] private TextGraphic mainDescTxt = null!;
    [Authored] private UIItemOptionSlot[] itemOptionSlotList = [];
    [Authored] private UIItemOptionExpSimulator itemExpSimulator = null!;
    [Authored] private SceneObject objItemExpUpInfo = null!;
    [Authored] private SceneObject objItemOptionChangeInfo = null!;
    [Authored] private ItemSlot[] _materialSlots = [];
    [Authored] private Button allClearBtn = null!;
    [Authored] private Button autoSelect = null!;
    [Authored] private Button optionOpenBtn = null!;
    [Authored] private ForgeMaterial[] _stones = [];
    [Authored] private TextGraphic _txtOptionChangeHelpTIp = null!;
    [Authored] private Button changeOptionBtn = null!;

    /// <summary>
    /// Entries come from CopyTable, so they are matched with pieces of the list by item_uid and not
    /// by reference.
    /// </summary>
    private readonly List<t_equip_item> _materials = [];
    private ItemUid _uid;
    private UIPInvenItemSlot? _grid;

    private static PCTables Player => RecordHost.Player;

    private static UIManager Screens => Global.UIManager;

    /// <summary>
    /// Looked up at each read, so it follows the player's record after a server answer. A piece
    /// that is no longer found counts as none chosen.
    /// </summary>
    private t_equip_item? Main => _uid == 0 ? null : Player.FindEquipItem(_uid);

    /// <summary>All lines have, or could have, what they need: nothing more is to be fed.</summary>
    private bool IsFed => Main is { tblOpenExpInfo: { } row } main && main.accumulatedExp >= row.GetMaxExp() && main.IsPossibleOptionChange();

    public override bool SetInvenList(UIPInvenItemSlot invenItemSlot)
    {
        // Grid and list must be in place before SetMainItemSlot below, which marks and refreshes
        // the list and clears the grid's sub slots.
        _grid = invenItemSlot;
        _list.Bind(this, invenItemSlot, IsUsable, OnClick_InvenSlot, NothingHere, static _ => true);
        _list.List.ChangeCategoryCallback = () => SetMainItemSlot(null);
        // Who still has to choose between old and new options does so first.
        var pending = Player.equipmentOptionChangeInfoList is [var offer, ..] ? Player.FindEquipItem(offer.item_uid) : null;
        SetMainItemSlot(pending);
        if (pending is not null) TryChangeOption();
        return true;
    }

    /// <summary>Chooses the piece whose options it is about, or none. What was chosen as material goes back.</summary>
    public void SetMainItemSlot(t_equip_item? item)
    {
        // Must precede InitExp, because it subtracts the old materials from the simulator. With
        // 300 in the new piece and 50 in old materials, the reverse order would leave a target of
        // 250.
        RemoveMaterials();
        // Comes before _uid is set: should ChangeCategoryCallback run during this call, it chooses
        // none, and the assignment below still wins.
        if (item is not null) _list.List.SetCategory(item.GetInventoryType());
        _uid = item?.item_uid ?? 0;
        _list.Mark(item);
        _list.Refresh();
        mainItemSlot.Show(item is not null);
        itemNameTxt.Show(item is not null);
        mainDescTxt.Text = TextExtension.GetMessageText(item is null ? ChooseOne : FeedIt);
        if (item is null) itemExpSimulator.Clear();
        else
        {
            mainItemSlot.SetItemSloatData(item, false, (_, _) =>
            {
                if (!isForgeLocked) SetMainItemSlot(null);
            });
            var look = Goods.LookOf(item);
            (itemNameTxt.Text, itemNameTxt.Color) = (look.Name, look.Color);
            itemExpSimulator.InitExp(item);
            Utility.ResetActiveSelf(_light, true);
        }
        // These three read Main through _uid, so they only show the new piece when called after
        // the assignment.
        SetOpenOption();
        SetMaterialInfo();
        UpdateOpenOptionState();
    }

    /// <summary>The options of a piece have changed.</summary>
    public void OnRefreshItemOptionInfo(ItemUid equipItemUId)
    {
        if (_uid != equipItemUId) return;
        SetOpenOption();
        Utility.ResetActiveSelf(_light, true);
    }

    protected override void OnCreated()
    {
        allClearBtn.OnClick.Set(() =>
        {
            if (isForgeLocked) return;
            RemoveMaterials();
            // RemoveMaterials leaves the slots and buttons as they were, so they are redrawn here.
            SetMaterialInfo();
        });
        autoSelect.OnClick.Set(OnAutoSelect);
        optionOpenBtn.OnClick.Set(OnClick_ItemOptionOpen);
        changeOptionBtn.OnClick.Set(TryChangeOption);
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
    }

    /// <summary>
    /// Takes back the registration made in OnCreated; the manager may already be gone when the
    /// scene is torn down.
    /// </summary>
    protected override void OnDestroyed() => Global.EventTriggerManager?.Hear(false, QXEventTriggerType.UpdateGoods, OnUpdateGoods);

    private void OnUpdateGoods(object[] args) => UpdateStoneItems();

    /// <summary>While lines are closed, everything but what is worn can be fed; else a piece can only take the place of the main one.</summary>
    private bool IsUsable(t_equip_item piece) =>
        piece.item_uid == _uid
        || (Main is not { } main ? piece.IsPossibleOpenOption()
            : !piece.is_lock && (Array.Exists(main.option_open_value_id, static option => option < 1) ? !Player.equipment.Contains(piece) : piece.IsPossibleOpenOption()));

    /// <summary>
    /// The order of the cases matters: the main piece lets go of itself, a chosen material goes
    /// back, then comes feeding. Only without a main piece, or with one that is fed, does a press
    /// choose another main piece.
    /// </summary>
    private void OnClick_InvenSlot(ItemSlot slot, t_equip_item piece)
    {
        if (isForgeLocked) return;
        if (piece.item_uid == _uid) SetMainItemSlot(null);
        else if (_materials.Exists(material => material.item_uid == piece.item_uid)) RemoveMaterial(piece.item_uid);
        else if (Main is not null && !IsFed)
        {
            // A piece that only the pending check holds back is not added, and no popup is opened
            // here, since obstacle is 0.
            if (FindObstacle(piece) is var obstacle && obstacle == 0 && !ItemMananger.CheckItemOptionOpenPending(piece.item_uid, true)) AddMaterial(piece);
            else if (obstacle != 0) Screens.OpenMsgPopup(obstacle);
        }
        else if (piece.IsPossibleOpenOption()) SetMainItemSlot(piece);
        else Screens.OpenMsgPopup(HasNoOptions);
    }

    /// <summary>The popup that says why a piece cannot be fed, or 0.</summary>
    private int FindObstacle(t_equip_item piece) =>
        Player.equipment.Exists(worn => worn.item_uid == piece.item_uid) ? IsWorn
        : piece.is_lock ? IsLocked
        : piece.tblOpenExpInfo is null ? HasNoOptions
        : itemExpSimulator.IsOverExp ? IsFull
        : _materials.Count >= MAX_MATERIAL ? TooMany : 0;

    /// <summary>
    /// Checks nothing itself: callers ask FindObstacle first.
    /// </summary>
    private void AddMaterial(t_equip_item piece)
    {
        _materials.Add(piece.CopyTable()!);
        itemExpSimulator.AddExp(piece.giveExp);
        _grid.Live()?.AddSubItemSlot(piece.item_uid, null);
        SetMaterialInfo();
    }

    private void RemoveMaterial(ItemUid uid)
    {
        if (isForgeLocked || _materials.Find(material => material.item_uid == uid) is not { } material) return;
        _materials.Remove(material);
        // Takes off the same giveExp that AddMaterial put on, read from the stored entry, so the
        // target returns to where it was.
        itemExpSimulator.AddExp(-material.giveExp);
        _grid.Live()?.RemoveSubItemSlot(uid, null);
        SetMaterialInfo();
    }

    private void RemoveMaterials()
    {
        // The sum has to be taken before Clear, after which it would be 0. Materials of 10, 20 and
        // 30 give a single AddExp(-60).
        itemExpSimulator.AddExp(-_materials.Sum(static material => material.giveExp));
        _materials.Clear();
        if (_grid.Live() is not { } grid) return;
        grid.ClaerSubItemSlot();
        grid.itemCheckMarkDirty = true;
    }

    /// <summary>As many as are needed.</summary>
    private void OnAutoSelect()
    {
        if (isForgeLocked || Main is null) return;
        var plain = _list.Shown.Where(piece => piece.enchant_level == 0 && piece.item_uid != _uid && !_materials.Exists(material => material.item_uid == piece.item_uid));
        foreach (var piece in ForgeUtility.FindSpare(plain))
        {
            // AddExp raises the simulator's target at once, so IsFull counts the piece just added
            // though the gauge is still moving. At 70 of 100 with pieces of 20, the target goes to
            // 90, then 110, and the third piece ends the loop.
            if (FindObstacle(piece) != 0) break;
            AddMaterial(piece);
        }
        if (_materials.Count == 0) Screens.OpenMsgPopup(ForgeUtility.NothingSpare);
    }

    private void SetMaterialInfo()
    {
        for (var i = 0; i < _materialSlots.Length; i++) _materialSlots[i].ShowUsedUp(_materials.ElementAtOrDefault(i), slot => RemoveMaterial(slot.GetItemUid()));
        // The two buttons take turns: clearing shows once all slots are filled, automatic choice
        // while one is empty.
        allClearBtn.Show(_materials.Count >= _materialSlots.Length);
        autoSelect.Show(_materials.Count < _materialSlots.Length);
        autoSelect.Interactable = Main is { tblOpenExpInfo: { } row } main && main.IsPossibleOpenOption() && main.accumulatedExp < row.GetMaxExp();
        // Also pressable without materials when the experience already in the piece is enough for
        // a line.
        optionOpenBtn.Interactable = _materials.Count > 0 || CheckOptionOpen();
        mainDescTxt.Show(!IsFed && _materials.Count == 0);
    }

    /// <summary>
    /// Without a main piece each line gets option 0 and group 0, so it is drawn as closed and
    /// without its info button.
    /// </summary>
    private void SetOpenOption()
    {
        for (var i = 0; i < itemOptionSlotList.Length; i++)
            itemOptionSlotList[i].SetOption(Main?.option_open_value_id.ElementAtOrDefault(i) ?? 0, i, Main?.tbl_equip?.LineOptionGroup.ElementAtOrDefault(i) ?? 0);
    }

    /// <summary>Whether the next line has all that it needs.</summary>
    private bool CheckOptionOpen() => Main is { tblOpenExpInfo: { } row } main && row.CheckOpenOptionNeedExp(main.accumulatedExp, main.option_open_value_id);

    private void OnClick_ItemOptionOpen()
    {
        if (Main is null || isForgeLocked) return;
        // A locked piece cannot have been chosen, but it can have been locked since.
        if (_materials.Exists(static material => Player.FindEquipItem(material.item_uid) is not { is_lock: false })) Screens.OpenMsgPopup(IsLocked);
        else Screens.OpenMsgPopup(FeedQuestion, null, () => TryOptionOpen().LeaveRunning(), ForgeUtility.GetWarningMsg(_materials));
    }

    private async Task TryOptionOpen()
    {
        // Asked again because the question popup is answered later than the press that opened it.
        if (isForgeLocked) return;
        isForgeLocked = true;
        var (uid, materials) = (_uid, _materials.ConvertAll(static material => material.item_uid));
        // With no materials there is nothing to feed, so the request is skipped and the run goes
        // on to opening a line.
        var isFed = materials.Count == 0 || await Requests.Ask(server => server.ItemOptionOpenExp(uid, materials));
        // CheckOptionOpen reads the record after feeding, so experience just gained can open a
        // line in the same run. The scene may have been destroyed during the wait, hence the test
        // of this.
        if (isFed && this && CheckOptionOpen()) await ItemMananger.AskToChangeWorn(server => server.ItemOptionLineOpen(uid));
        if (!this) return;
        isForgeLocked = false;
        // Choosing the piece again empties the materials and restarts the gauge from its new
        // experience. After a failed feeding the chosen materials stay, so the player can try
        // again.
        if (isFed) SetMainItemSlot(Player.FindEquipItem(uid));
        else SetMaterialInfo();
    }

    /// <summary>
    /// IsFed is false without a main piece, so the feeding panel is also what shows when none is
    /// chosen.
    /// </summary>
    private void UpdateOpenOptionState()
    {
        objItemExpUpInfo.Show(!IsFed);
        objItemOptionChangeInfo.Show(IsFed);
        if (!IsFed) return;
        var canChange = Main!.IsPossibleOptionChange();
        changeOptionBtn.Interactable = canChange;
        _txtOptionChangeHelpTIp.Text = TextExtension.GetMessageText(canChange ? CanChange : CannotChange);
        UpdateStoneItems();
    }

    private void UpdateStoneItems()
    {
        // OnUpdateGoods comes here in either phase, so IsFed is tested again; it also guarantees
        // that Main is not null.
        if (!IsFed || OpenStoneInfo.Map_.GetValueOrDefault(Main!.GetGrade()) is not { } stones) return;
        for (var i = 0; i < _stones.Length; i++)
        {
            var link = ContentsUseLink.Map_.GetValueOrDefault(stones.DefaultNeedRequireContentsUseLinkID.ElementAtOrDefault(i));
            _stones[i].Show(link?.GetDisplayItemId() ?? 0, Player.CountMaterial(link), stones.GetNeedStoneCount(i, 0));
        }
    }

    /// <summary>
    /// Runs from the button and from SetInvenList when a choice is pending. A pending choice
    /// between old and new options must be settled before the change popup opens.
    /// </summary>
    private void TryChangeOption()
    {
        if (Main is not { } main) return;
        if (!main.IsPossibleOptionChange()) Screens.OpenMsgPopup(CannotChangePopup);
        else if (ItemMananger.CheckItemOptionOpenPending(main.item_uid, false))
        {
            Screens.OpenMsgPopup(PendingQuestion, () =>
            {
                // The player may have come for another piece.
                SetMainItemSlot(main);
                Screens.OpenUI<UIItemChoiceOptionPopup>(false)?.Init(main, null, []);
            }, null, Goods.LookOf(main).Name);
        }
        else Screens.OpenUI<UIItemChangeOptionPopup>(false)?.SetData(main, [], 0);
    }
}
