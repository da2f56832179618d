/*
 * Lets the player pick an offer, see what it costs and choose which pieces of equipment go into
 * it. SetDivisionDataSheet builds the offers of one table and its tabs; from there SetTab,
 * SelectCategory and SelectConvertItem narrow the choice down. RefreshList draws the list and
 * ShowNeeds the chosen offer, both from the counts in _held, so RefreshHeld updates those first.
 * Limited offers also carry a count from the server, which arrives later and causes another
 * drawing. While _run is active, changes of selection and updates of goods are ignored.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemConvert;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>The barter: some things for others. Of some there are only so many for all players together.</summary>
public sealed partial class UIItemConvertScene : UIScene
{
    private const int LimitedText = 68700210, CertainText = 68700212, MadeOnServer = 68700211, ChooseOffer = 22000000, ByGrade = 100250, ByKind = 100350, HowItGoes = 912000181;

    [Authored] private QXToggle[] _tabs = [];
    [Authored] private ListView _offers = null!;
    [Authored] private SceneObject _empty = null!;
    [Authored] private Toggle _showCanConvertItemToggle = null!;
    [Authored] private Button _sortBtn = null!;
    [Authored] private TextGraphic _sortBtnText = null!;
    [Authored] private Button _btnHelp = null!;
    [Authored] private SceneObject _hint = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private ItemSlot _mainSlot = null!;

    /// <summary>Begins anew with each offer that is chosen.</summary>
    [Authored] private SceneObject _selectFx = null!;
    [Authored] private TextGraphic _txtName = null!;
    [Authored] private TextGraphic _txtDesc = null!;
    [Authored] private TextGraphic _txtLimit = null!;

    /// <summary>Its first child is copied for each currency.</summary>
    [Authored] private Transform _costs = null!;
    [Authored] private ForgeMaterial[] _materials = [];
    [Authored] private UICountController _count = null!;
    [Authored] private Button _btnPayback = null!;
    [Authored] private UIItemConvertPaybackItemWidget _payback = null!;
    [Authored] private EquipMaterialPicker _picker = null!;

    /// <summary>
    /// Handed to each ItemConvertData when it is built, so one Update serves the whole list.
    /// </summary>
    private readonly ItemTotalCounts _held = new(countsWorn: false);
    private readonly List<ItemConvertData> _all = [];

    /// <summary>The piece for each equipment among the materials, by the material's place; 0 while there is none.</summary>
    private readonly SortedDictionary<int, ItemUid> _pieces = [];
    private List<ItemConvertData> _shown = [];
    /// <summary>
    /// Runs parallel to _tabs: the category at a place belongs to the tab at the same place.
    /// </summary>
    private List<CategoryInfo> _categories = [];
    private eItemConvertCategory _category = eItemConvertCategory.None;
    private ItemConvertData? _selected;
    private bool _gradeSort;

    /// <summary>An offer whose count is out of date, to be asked for after the work; 0 for none.</summary>
    private int _staleCount;

    private static PCTables Player => RecordHost.Player;

    private static UIManager Screens => Global.UIManager;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
        _showCanConvertItemToggle.OnValueChanged.Set(_ => RefreshList(fromTop: true));
        _sortBtn.OnClick.Set(() =>
        {
            _gradeSort = !_gradeSort;
            RefreshList(fromTop: true);
        });
        _btnPayback.OnClick.Set(() =>
        {
            if (_selected is { } offer) _payback.Init(offer);
            else Screens.OpenMsgPopup(ChooseOffer);
        });
        _btnHelp.OnClick.Set(() => Screens.OpenBaseTooltip(_btnHelp.Transform.Position, "", TextExtension.GetText(HowItGoes)));
        PrepareRun();
        // Begins with nothing chosen, which shows the hint in place of the details.
        SelectConvertItem(null);
    }

    /// <param name="sheetName">The table of offers that this place has.</param>
    public override void SetDivisionDataSheet(string sheetName)
    {
        base.SetDivisionDataSheet(sheetName);
        // Comes before the offers are built and drawn, so that the first list already rests on
        // current counts.
        _held.Update();
        _all.Clear();
        foreach (var row in ConvertInfo.OfSheet(sheetName))
            if (Item.Map_.TryGetValue(row.ConvertItemID, out var item) && IsMeant(row, item)) _all.Add(new ItemConvertData(row, item, _held));
        // Categories without an offer get no tab. The others keep the order of their table.
        _categories = [.. CategoryInfo.Array_.Where(category => _all.Exists(offer => offer.tblConvertInfo.Category == category.CategoryType))];
        for (var i = 0; i < _tabs.Length; i++)
        {
            // Declared inside the loop, so that each tab's handler keeps its own category.
            var category = _categories.ElementAtOrDefault(i);
            _tabs[i].Show(category is not null);
            if (category is null) continue;
            _tabs[i].SetText(TextExtension.GetText(category.CategoryName));
            _tabs[i].OnValueChanged.Set(isOn =>
            {
                if (isOn) SelectCategory(category.CategoryType);
            });
        }
        SetTab(0);
        if (_all.Exists(static offer => offer.IsLimited)) AskAllCounts().LeaveRunning();
    }

    public override void SetTab(int index)
    {
        // A negative index counts as the first tab.
        index = Math.Max(0, index);
        base.SetTab(index);
        if (index >= _categories.Count) return;
        _tabs[index].SetSilently(true);
        // Called directly, without relying on the toggle's handler. Should that run as well, the
        // second call ends at once because the category is already the current one.
        SelectCategory(_categories[index].CategoryType);
    }

    /// <summary>Meanwhile others may have made what there is only so much of.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (_all.Exists(static offer => offer.IsLimited)) AskAllCounts().LeaveRunning();
    }

    /// <summary>Somebody has made one of an item of which there are only so many.</summary>
    public void SetNeedRefreshCount(int itemConvertID)
    {
        // Unknown offers and those without a limit need no count and are passed over.
        if (_all.Find(offer => offer.tblConvertInfo.ID == itemConvertID) is not { IsLimited: true } offer) return;
        // During a run the question waits; StopAutoConvert asks it and clears the mark.
        if (_run.IsActive) _staleCount = itemConvertID;
        else AskCount(offer).LeaveRunning();
    }

    /// <summary>One step out of what is open; while something is exchanged, nowhere.</summary>
    public void OnEvent_BackButton()
    {
        // The picker comes first, then the payback window, then the scene, so one press closes one
        // thing. The run holds back just the last of these.
        if (_picker.Owner.ActiveSelf) _picker.Show(false);
        else if (_payback.Owner.ActiveSelf) _payback.Show(false);
        else if (!_run.IsActive) Screens.CloseScene(false, true);
    }

    /// <summary>What one would get; of equipment all that it gives.</summary>
    internal static void Explain(ItemSlot slot)
    {
        const float Margin = 28;
        // An item without a row in the equipment table gets the simple tooltip; the others open
        // the detail window beside the slot.
        if (!EquipItem.Map_.ContainsKey(slot.GetItemID())) Screens.OpenItemTooltip(slot.Transform.Position, slot.GetItemID());
        else if (Screens.GetOrOpenWidget<UIItemDetailWidget>() is { } details)
        {
            details.OpenDetailInfo(slot.GetItemID(), false, null, null, UIItemDetailWidget.ItemAnchor.Left);
            details.SetTooltipPosition(slot.Transform.Position, Margin);
            details.SetCloseOutSideClick(true);
        }
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
    }

    protected override void OnCloseComplete()
    {
        // Takes back what OnOpenComplete registered, so that a closed scene doesn't react to
        // changes of goods.
        Global.EventTriggerManager.Hear(false, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
        base.OnCloseComplete();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Covers a scene that is destroyed without having been closed. The manager may be gone by
        // then, hence the question mark.
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
    }

    /// <summary>
    /// Two tests by class: first the row's own, then, for equipment, that of the piece. None fits
    /// everybody. A row for everybody that gives a piece for another class is therefore left out,
    /// as is equipment without a row in its table.
    /// </summary>
    private static bool IsMeant(ConvertInfo row, Item item) =>
        row.isShowClass is eCharacterClassType.None || row.isShowClass == Player.class_type
            ? item.ItemGroupType != eItemGroupType.Equipment || EquipItem.Map_.GetValueOrDefault(item.ID) is { } piece && (piece.EquipClassType == eCharacterClassType.None || piece.EquipClassType == Player.class_type)
            : false;

    private void OnUpdateGoods(object[] args)
    {
        // A run refreshes after each reply and when it stops, so the events in between can be
        // dropped.
        if (!_run.IsActive) RefreshHeld();
    }

    private void RefreshHeld()
    {
        _held.Update();
        RefreshList(fromTop: false);
        if (_selected is not null) ShowNeeds();
    }

    private void SelectCategory(eItemConvertCategory category)
    {
        // Keeps the selection when the same tab is reported twice.
        if (_category == category) return;
        _category = category;
        SelectConvertItem(null);
        RefreshList(fromTop: true);
    }

    private void RefreshList(bool fromTop)
    {
        // With the sort by grade off, the first key is 0 for all offers and the ID alone decides.
        // Offers 10, 11 and 12 with grades 2, 3 and 3 stand as 10, 11, 12, and with the sort on as
        // 11, 12, 10.
        _shown = [.. _all.Where(offer => offer.tblConvertInfo.Category == _category && (!_showCanConvertItemToggle.IsOn || offer.IsCanConvert()))
            .OrderByDescending(offer => _gradeSort ? offer.tblItem.Grade : 0).ThenBy(static offer => offer.tblConvertInfo.ID)];
        _offers.Show<ItemConvertListSlot>(_shown.Count, (slot, index) => slot.SetData(_shown[index], _shown[index] == _selected, OnOffer), fromTop);
        _empty.Show(_shown.Count == 0);
        _sortBtnText.SetText(_gradeSort ? ByGrade : ByKind);
        // The marks look at _all and not at _shown, so a tab shows that something can be exchanged
        // even when it isn't the open one.
        for (var i = 0; i < Math.Min(_tabs.Length, _categories.Count); i++)
            _tabs[i].SetNotify(_all.Exists(offer => offer.tblConvertInfo.Category == _categories[i].CategoryType && offer.IsCanConvert()));
    }

    private void OnOffer(ItemConvertData offer)
    {
        // A run works on _selected, so the offer must not change under it.
        if (_run.IsActive || offer == _selected) return;
        SelectConvertItem(offer);
        _offers.RefreshShown();
    }

    private void SelectConvertItem(ItemConvertData? offer)
    {
        _selected = offer;
        _hint.Show(offer is null);
        _chosen.Show(offer is not null);
        // Stands before the return for null, so that the pieces of the last offer are dropped too.
        // ShowNeeds below relies on them.
        ChoosePieces();
        if (offer is null) return;
        _mainSlot.SetItemSloatData(new t_local_item(offer.tblItem.ID), offer.tblConvertInfo.ConvertItemCount, static (slot, _) => Explain(slot));
        var look = Goods.Of(offer.tblItem);
        (_txtName.Text, _txtName.Color) = (look.Name, look.Color);
        // A limited offer shows the text about its limit, a certain one that it can't fail. A
        // risky one without a limit shows neither, but has the payback button.
        _txtDesc.Show(offer.IsLimited || !offer.IsRisky);
        _txtDesc.SetText(offer.IsLimited ? LimitedText : CertainText);
        _btnPayback.Show(offer.IsRisky);
        Utility.ResetActiveSelf(_selectFx, true);
        ShowNeeds();
        // The needs are shown at once with the count known so far; the reply draws them again.
        if (offer.IsLimited) AskCount(offer).LeaveRunning();
    }

    /// <summary>For each piece of equipment that the offer takes, the one that the player will miss least.</summary>
    private void ChoosePieces()
    {
        _pieces.Clear();
        // The places are filled one after another, and FindPiece passes over pieces already in
        // _pieces. Two places that take the same kind thus get different pieces. Materials that
        // aren't equipment get no key, and ShowMaterial tells them apart by that.
        for (var i = 0; i < (_selected?.needMaterialDataList.Count ?? 0); i++)
            if (_selected!.needMaterialDataList[i] is { IsEquipment: true } need) _pieces[i] = FindPiece(need.Link)?.item_uid ?? 0;
    }

    private t_equip_item? FindPiece(ContentsUseLink link)
    {
        var pieces = Player.inventory.FindAll(piece => link.Contains(piece.item_id) && !piece.is_lock && !_pieces.ContainsValue(piece.item_uid));
        // Has to come before Min, which throws on an empty list.
        if (pieces.Count == 0) return null;
        var lowest = pieces.Min(static piece => piece.enchant_level);
        // Just the lowest enchant level stays: of levels 0, 0 and 3 the two at 0 remain, and
        // FindLeastMissed decides between them.
        pieces.RemoveAll(piece => piece.enchant_level > lowest);
        return ForgeUtility.FindLeastMissed(pieces);
    }

    private void ShowNeeds()
    {
        // Callers make sure that an offer is selected.
        var offer = _selected!;
        using (var costs = new PooledRows<UICostButton>(_costs))
            foreach (var (type, need) in offer.needCostDataList)
            {
                var cost = costs.Next();
                cost.ShowPrice(type, need);
                cost.onClickCallBack = static shown => shown.ShowTooltip();
            }
        // Goes over the slots and not the materials, so that slots left over from an offer with
        // more materials are emptied.
        for (var i = 0; i < _materials.Length; i++) ShowMaterial(offer.needMaterialDataList.ElementAtOrDefault(i), i);
        _txtLimit.Show(offer.IsLimited);
        _txtLimit.SetText(MadeOnServer, offer.serverConvertCount, offer.tblConvertInfo.ServerConvertLimitCount);
        _txtLimit.Color = offer.CheckServerLimitCount() ? Palette.Text : Palette.Danger;
        _mainSlot.SetDimmed(!offer.CheckServerLimitCount());
        var most = offer.GetCanMakeCount();
        // Chosen pieces are good for one exchange, and a place still at 0 allows none. With goods
        // for 5 exchanges, an offer that takes equipment gets 1, or 0 if a piece is missing. A
        // limited offer also stops at 1, and others keep the 5.
        if (_pieces.Count > 0) most = Math.Min(most, _pieces.ContainsValue(0) ? 0 : 1);
        else if (offer.IsLimited) most = Math.Min(most, 1);
        (_count.max, _count.min) = (most, Math.Min(most, 1));
        _count.count = _count.count;
    }

    private void ShowMaterial(ItemMakeNeedMaterialData? need, int index)
    {
        // No key means an ordinary material or an empty slot; the latter has no need and shows
        // zeros.
        if (!_pieces.TryGetValue(index, out var uid))
        {
            _materials[index].Show(need?.displayItemId ?? 0, need?.totalCount ?? 0, need?.needCount ?? 0);
            return;
        }
        var piece = Player.inventory.Find(piece => piece.item_uid == uid);
        // A key exists just for places that ChoosePieces found in the offer's list, so need isn't
        // null here. The player holds either 0 or 1 of the 1 piece wanted.
        _materials[index].Show(need!.displayItemId, piece is null ? 0 : 1, 1, _ => OpenPicker(need.Link, index));
        if (piece is not null) _materials[index].Slot.SetItemSloatData(piece, false, null);
    }

    private void OpenPicker(ContentsUseLink link, int index)
    {
        const int MeantForOther = 22000080;
        if (_run.IsActive) return;
        _picker.Open(link, new EquipMaterialPicker.Choice(
            () => Player.inventory.Where(piece => link.Contains(piece.item_id)), _pieces[index],
            piece => _pieces.Any(chosen => chosen.Key != index && chosen.Value == piece.item_uid) ? MeantForOther : 0,
            uid =>
            {
                _pieces[index] = uid;
                ShowNeeds();
            }, ForgetPiece, LeastFirst: true));
    }

    private void ForgetPiece(ItemUid uid)
    {
        // The places are copied to an array first, because changing the dictionary while it is
        // being gone through would throw.
        foreach (var index in _pieces.Keys.Where(index => _pieces[index] == uid).ToArray()) _pieces[index] = 0;
        ShowNeeds();
    }

    private async Task AskAllCounts() => await Requests.Ask(server => server.ItemConvertMadeCounts(), reply =>
    {
        // The reply can come after the scene is destroyed.
        if (!this) return;
        foreach (var made in reply.itemConvertMadeEntitieList)
            if (_all.Find(offer => offer.tblConvertInfo.ID == made.ItemConvertID) is { } offer) offer.serverConvertCount = made.MadeCount;
        RefreshList(fromTop: false);
    }, quiet: true);

    private async Task AskCount(ItemConvertData offer) => await Requests.Ask(server => server.ItemConvertCheckCount(offer.tblConvertInfo.ID), reply =>
    {
        offer.serverConvertCount = reply.madeItemCount;
        if (!this) return;
        RefreshList(fromTop: false);
        // The player may have moved on to another offer during the wait; then the new count
        // matters for the list alone.
        if (offer == _selected) ShowNeeds();
    }, quiet: true);
}
