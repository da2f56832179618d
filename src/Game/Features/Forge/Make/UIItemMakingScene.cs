/*
 * Lets the player choose a recipe, the piece of equipment it improves and a blueprint, and shows
 * result, needs, price and possible count for that choice. SelectMakeItem, SelectMaterialEquipItem
 * and ChoosePaper change the choice and end in Refresh, which redraws from _selected, _material
 * and _paper. Changes in the player's goods only set _isStale, and OnLateFrame then recounts and
 * redraws once. A blueprint works by reducing the needs inside the recipe object itself, so this
 * has to be undone with Reduce(1) before the recipe is let go.
 */
using System.Collections;
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemMake;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>The workbench: recipes, what they take, and as many makes in a row as the player wants.</summary>
public sealed partial class UIItemMakingScene : ForgeContentWidget
{
    private const int LevelText = 902120, HowMany = 150210, HowManyWithPaper = 150220;
    private const int TakesNoPaper = 7100010, PaperLies = 7100020, PaperSavesNothing = 912000003;

    [Authored] private UIItemMakeList _itemMakeList = null!;
    [Authored] private SceneObject _hint = null!;
    [Authored] private SceneObject _recipe = null!;
    [Authored] private ItemSlot _itemSlot = null!;

    /// <summary>Begins anew with each recipe that is chosen.</summary>
    [Authored] private SceneObject _selectItemFx = null!;
    [Authored] private TextGraphic _txtItemName = null!;
    [Authored] private TextGraphic _txtItemLevel = null!;
    [Authored] private ItemOptionSimpleView _itemOptionSimpleView = null!;
    [Authored] private ItemDetailSet _setItemInfo = null!;
    [Authored] private TextGraphic _txtEtcItemDesc = null!;
    [Authored] private ForgeMaterial _piece = null!;
    [Authored] private ForgeMaterial[] _materials = [];
    [Authored] private SceneObject _paperLine = null!;
    [Authored] private ItemSlot _paperSlot = null!;
    [Authored] private Button _btnPaper = null!;
    [Authored] private TextGraphic _txtCountTitle = null!;
    [Authored] private UICountController _count = null!;
    [Authored] private UICostButton _price = null!;
    [Authored] private EquipMaterialPicker equipmentMaterialList = null!;
    [Authored] private UIPaperList _paperList = null!;
    [Authored] private UICostDiscountEvent _costDiscountEvent = null!;

    private ItemMakeData? _selected;

    /// <summary>The piece that becomes something better, or 0.</summary>
    private ItemUid _material;

    /// <summary>The blueprint that saves material, or 0.</summary>
    private int _paper;
    /// <summary>
    /// Set when goods change or a run stops. However many events a frame brings, they cost one
    /// redraw in OnLateFrame.
    /// </summary>
    private bool _isStale;

    /// <summary>Here one chooses recipes, not things.</summary>
    public override bool useItemInfoMode => false;

    private static PCTables Player => RecordHost.Player;

    /// <summary>
    /// Looked up at each use, so it follows what the player has now and not what was there when the
    /// piece was chosen.
    /// </summary>
    private t_equip_item? Material => _material == 0 ? null : Player.FindEquipItem(_material);

    /// <summary>Which of the recipe's conditions the piece of material meets; -1 for none.</summary>
    private int Condition => _selected?.tblMakeEnchantCondition.FindIndex(Material) ?? -1;

    /// <summary>Shows the recipes of a kind.</summary>
    public void SelectMakeCategory(eMakeItemSubType itemSubType)
    {
        // A kind that belongs to no category leaves the list as it is.
        if (Array.Find(MakeCategoryInfo.Array_, row => row.SubCategoryType.Contains(itemSubType)) is not { } category) return;
        _itemMakeList.SetCategory(category.MakeItemType);
        _itemMakeList.SetSubCategory(itemSubType);
    }

    /// <summary>The price of one make.</summary>
    public int CalculateCost()
    {
        if (_selected is not { } recipe) return 0;
        // The piece decides the price: with costs of 100 and 200 for two conditions, a piece that
        // meets the second (index 1) costs 200. Without a met condition the recipe's own cost
        // counts. The discount of the event comes last, on top of what GetMakeCost returns.
        var cost = Condition is >= 0 and var index ? recipe.tblMakeEnchantCondition!.CostValue.ElementAtOrDefault(index) : recipe.tblMakeInfo.CostValue;
        return _costDiscountEvent.GetDiscountCost(Player.GetMakeCost(cost));
    }

    public void UpdateMakeCost()
    {
        // Shows the price of a single make, whatever count is set.
        if (_selected is { } recipe) _price.ShowPrice(recipe.tblMakeInfo.CostType, CalculateCost());
    }

    /// <summary>One step out of what is open; while something is made, this stops it.</summary>
    public override bool ProcessBackButton()
    {
        // An open picker is closed before anything else, even during a run. The result false means
        // that the step was used up here; true lets the scene be left.
        foreach (var window in (UIComponent[])[equipmentMaterialList, _paperList])
        {
            if (!window.Owner.ActiveSelf) continue;
            window.Show(false);
            return false;
        }
        if (!_run.IsActive) return true;
        // What was made is still being revealed, and its window cannot be left before.
        if (Global.UIManager.GetOpenedWidget<UIItemMakeReusltScene>()) return false;
        StopAutoMake();
        return false;
    }

    protected override void OnCreated()
    {
        _itemMakeList.onClickMakeItemCallback = SelectMakeItem;
        _btnPaper.OnClick.Set(OnClick_OpenPaperList);
        _count.OnChangeCount = _ => UpdateMakeCost();
        PrepareRun();
        // Begins with the hint in place of a recipe.
        SelectMakeItem(null);
        _costDiscountEvent.Init(eCostValueDiscountContentsType.ItemMakeCost, UpdateMakeCost);
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
    }

    protected override void OnDestroyed()
    {
        // Gives the recipe its full needs back, which a chosen blueprint may have reduced.
        _selected?.Reduce(1);
        _costDiscountEvent.UnInit();
        // The manager may be gone already when the scene is destroyed.
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
    }

    protected override void OnLateFrame()
    {
        if (!_isStale) return;
        _isStale = false;
        // The totals must be fresh before Refresh, which reads them for the material slots and the
        // possible count.
        _itemMakeList.UpdateMaterialTotalCountDict();
        // When the last blueprint is spent, the choice is dropped and the recipe's needs return to
        // their full size.
        if (_paper != 0 && Player.GetItemCountByStorage(_paper) < 1) ChoosePaper(0);
        Refresh();
    }

    private void OnUpdateGoods(object[] args) => _isStale = true;

    private void SelectMakeItem(ItemMakeData? recipe)
    {
        // Choosing the same recipe again keeps the piece and the blueprint already picked.
        if (recipe is not null && recipe == _selected) return;
        // Has to happen while _selected still names the old recipe.
        _selected?.Reduce(1);
        (_selected, _paper) = (recipe, 0);
        // Proposes a fitting piece at once, if one is found; the player can change it in the
        // picker.
        _material = recipe is null ? 0 : ItemMakeEnchantCondition.FIndMaterialEquipItem(recipe)?.item_uid ?? 0;
        _hint.Show(recipe is null);
        _recipe.Show(recipe is not null);
        Utility.ResetActiveSelf(_selectItemFx, recipe is not null);
        Refresh();
    }

    /// <summary>
    /// The piece decides the condition, and with it the enchant level of the result, the price and
    /// the count, so all is drawn again.
    /// </summary>
    private void SelectMaterialEquipItem(ItemUid uid)
    {
        _material = uid;
        Refresh();
    }

    private void Refresh()
    {
        if (_selected is not { } recipe) return;
        ShowResult(recipe);
        ShowMaterials(recipe);
        ShowPaper(recipe);
        // Hands the present count back in, so that it meets the limits of the changed choice.
        SetMakeCount(_count.count);
    }

    private void ShowResult(ItemMakeData recipe)
    {
        // Each condition has its own level for the result: with levels 0 and 3, a piece that meets
        // index 1 gives 3. The list is indexed directly and so needs an entry for each condition.
        var outLevel = Condition is >= 0 and var index ? recipe.tblMakeEnchantCondition!.OutputEnchantValue[index] : 0;
        _itemSlot.SetItemSloatData(new t_local_item(recipe.tblItem.ID), recipe.tblMakeInfo.CompleteItemCount, (slot, _) => Global.UIManager.OpenItemTooltip(slot.Transform.Position, slot.GetItemID()));
        _itemSlot.SetEnchantLevel(outLevel);
        var look = Goods.Of(recipe.tblItem);
        (_txtItemName.Text, _txtItemName.Color) = (look.Name, look.Color);
        _txtItemLevel.Show(recipe.tblItem.ItemLevel > 0);
        _txtItemLevel.SetText(LevelText, recipe.tblItem.ItemLevel);
        _itemOptionSimpleView.Show(recipe.tblEquipItem is not null);
        _txtEtcItemDesc.Show(recipe.tblEquipItem is null);
        _setItemInfo.SetData(recipe.tblEquipItem?.SetID ?? 0, Player);
        if (recipe.tblEquipItem is { } piece)
        {
            _itemOptionSimpleView.SetData(piece, outLevel);
            _itemOptionSimpleView.SetGemSocketCount(piece.GemSocketCountMax);
        }
        else _txtEtcItemDesc.Text = TextExtension.GetItemDesc(recipe.tblItem);
    }

    private void ShowMaterials(ItemMakeData recipe)
    {
        // Draws the slot by the recipe's need first; the chosen piece, or the least enchant level
        // asked for, is then written over it.
        _piece.Show(recipe.needEquipmentMaterial?.displayItemId ?? 0, Material is null ? 0 : 1, 1, OnClick_EquipmentMaterialSlot);
        if (Material is { } chosen)
        {
            _piece.Slot.SetItemSloatData(chosen, false, null);
            _piece.Slot.SetEquipItemCheckMark(Player.equipment.Contains(chosen));
        }
        else if (recipe.tblMakeEnchantCondition.InEnchantMinLevel() is > 0 and var least) _piece.Slot.SetEnchantLevel(least);
        for (var i = 0; i < _materials.Length; i++)
        {
            // Slots beyond the recipe's needs get zeros: with two needs, the third slot is shown
            // with item 0 and counts of 0.
            var need = recipe.needConsumeMaterialList.ElementAtOrDefault(i);
            _materials[i].Show(need?.displayItemId ?? 0, need?.totalCount ?? 0, need?.needCount ?? 0);
            _materials[i].Slot.SetDogiFrame(recipe.tblMakeInfo.isSpecialMaterial.ElementAtOrDefault(i));
        }
    }

    private void OnClick_EquipmentMaterialSlot(ItemSlot slot)
    {
        // During a run the piece must stay as it is, since each request reads it anew.
        if (isForgeLocked || _selected is not { needEquipmentMaterial: { } need } recipe) return;
        var least = recipe.tblMakeEnchantCondition.InEnchantMinLevel();
        // Offers worn pieces as well as those in the inventory. A piece below the least enchant
        // level is answered with WrongEnchant: with a least level of 5, one at 4 gets it and one
        // at 5 gets 0.
        equipmentMaterialList.Open(need.Link, new EquipMaterialPicker.Choice(
            () => Player.equipment.Concat(Player.inventory).Where(piece => recipe.EquipItemContains(piece.item_id)),
            _material, piece => piece.enchant_level < least ? WrongEnchant : 0, SelectMaterialEquipItem, uid =>
            {
                if (uid == _material) SelectMaterialEquipItem(0);
            }, least));
    }

    private void ShowPaper(ItemMakeData recipe)
    {
        _paperLine.Show(recipe.tblMakeInfo.isPaperUse);
        _paperSlot.Show(_paper != 0);
        // A tap on the blueprint shown takes it away, by the same method that opens the list when
        // there is none.
        if (_paper != 0) _paperSlot.SetItemSloatData(new t_local_item(_paper), Player.GetItemCountByStorage(_paper), (_, _) => OnClick_OpenPaperList());
        _txtCountTitle.SetText(_paper == 0 ? HowMany : HowManyWithPaper);
    }

    /// <summary>Takes a chosen blueprint away, or offers all.</summary>
    private void OnClick_OpenPaperList()
    {
        if (_selected is not { } recipe || isForgeLocked) return;
        if (!recipe.tblMakeInfo.isPaperUse) Global.UIManager.OpenMsgPopup(TakesNoPaper);
        else if (_paper != 0) ChoosePaper(0);
        else _paperList.Open(ChoosePaper);
    }

    /// <summary>A blueprint that would save nothing of so small needs is not spent on them.</summary>
    private void ChoosePaper(int paper)
    {
        var recipe = _selected!;
        // The argument is the share of material still needed: a ratio of 0.2 gives 0.8, while 0 or
        // an unknown blueprint gives 1, the full needs.
        recipe.Reduce(1 - (MakePaper.Map_.GetValueOrDefault(paper)?.MaterialReduceRatio ?? 0));
        // Can only be asked after Reduce, which changes the needs it looks at.
        var saves = recipe.needConsumeMaterialList.Exists(static need => need.IsReduced);
        _paper = saves ? paper : 0;
        Refresh();
        // Taking a blueprint away needs no message.
        if (paper == 0) return;
        Global.UIManager.OpenMsgPopup(saves ? PaperLies : PaperSavesNothing);
        if (saves) StartRoutine(ShowSavings(recipe));
    }

    /// <summary>One material after another lights up.</summary>
    private IEnumerator ShowSavings(ItemMakeData recipe)
    {
        const float SecondsBetween = 0.15f;
        // Ends early when another recipe is chosen, as the slots then show other materials.
        for (var i = 0; i < recipe.needConsumeMaterialList.Count && recipe == _selected; i++)
        {
            // Needs that stayed the same are passed over without a pause.
            if (!recipe.needConsumeMaterialList[i].IsReduced) continue;
            _materials[i].Sparkle();
            yield return Wait.Seconds(SecondsBetween);
        }
    }

    private void SetMakeCount(int count)
    {
        // The tightest limit wins. Materials for 7 and 3 blueprints give 3; a recipe that uses up
        // a piece gives at most 1, and 0 while none is chosen.
        var most = _selected?.canMakeCount ?? 0;
        if (_paper != 0) most = Math.Min(most, Player.GetItemCountByStorage(_paper));
        if (_selected?.needEquipmentMaterial is not null) most = Math.Min(most, Material is null ? 0 : 1);
        _count.max = most;
        // At least 1 when something can be made, otherwise 0.
        _count.min = Math.Min(most, 1);
        // Comes after both limits, so that the controller already has them when it gets the count.
        _count.count = count;
        // The price also depends on the piece, so it is written even if the count did not change.
        UpdateMakeCost();
    }
}
