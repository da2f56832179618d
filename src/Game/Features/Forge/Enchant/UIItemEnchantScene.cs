using DB;
using DB.game;
using Engine.UI;
using OutGame;
using TBL.ItemEnchant;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>The anvil: stones and gold for a try to make a piece better.</summary>
public sealed partial class UIItemEnchantScene : ForgeContentWidget
{
    private const int ChooseFirst = 101703, IsSureAlready = 101709, AtTheTop = 101710, NothingToEnchant = 20073020;
    private const int LevelText = 150034, RiskText = 912000103;
    private const float Sure = 100;

    [Authored] private ForgeEquipmentList _list = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private SceneObject _hint = null!;
    [Authored] private ItemSlot mainItemSlot = null!;
    [Authored] private TextGraphic mainItemNameTxt = null!;
    [Authored] private TextGraphic currentEnchantLevel = null!;
    [Authored] private TextGraphic nextEnchantLevel = null!;
    [Authored] private Transform _stats = null!;
    [Authored] private ForgeMaterial _stone = null!;
    [Authored] private ItemSlot probItemSlot = null!;
    [Authored] private TextGraphic probItemNameTxt = null!;
    [Authored] private SceneObject _noScroll = null!;

    /// <summary>Shines when a scroll is laid beside the anvil.</summary>
    [Authored] private SceneObject _scrollLight = null!;
    [Authored] private Button probabilityBtn = null!;
    [Authored] private Button clearProbItemSlot = null!;
    [Authored] private UIProbabilitySelectPopup probabilitySelect = null!;
    [Authored] private TextGraphic _risk = null!;
    [Authored] private SceneObject _enchantEventObj = null!;
    [Authored] private UICostButton _price = null!;
    [Authored] private Button enchantBtn = null!;
    [Authored] private UICostDiscountEvent costDiscountEvent = null!;

    private ItemUid _uid;

    /// <summary>The item that makes success likelier, whichever stack it comes from; 0 for none.</summary>
    private int _scroll;
    private List<ItemUIDInfo> _stones = [];

    /// <summary>What was in the hand when the player came, for the others to see when it has changed.</summary>
    private (int Item, short Level) _weaponBefore;
    private long _luckChecked;

    private static UIManager Screens => Global.UIManager;

    private t_equip_item? Piece => _uid == 0 ? null : RecordHost.Player.FindEquipItem(_uid);

    private static (int, short) Weapon =>
        RecordHost.Player.equipment.Find(static piece => piece.GetEquipSlot() == eWearingEquipmentType.Weapon) is { } weapon ? (weapon.item_id, weapon.enchant_level) : default;

    private t_consume_item? Scroll => _scroll == 0 ? null : RecordHost.Player.consume_inventory.Find(stack => stack.item_id == _scroll);

    public override bool SetInvenList(UIPInvenItemSlot invenItemSlot)
    {
        _list.Bind(this, invenItemSlot, static piece => piece.IsPossibleEnchant(), OnClick_InvenSlot, NothingToEnchant);
        SetMainItemSlot(null);
        return true;
    }

    public override bool ProcessBackButton()
    {
        // The result can be left in a moment; until then the key would close it with the whole page.
        if (Screens.GetOpenedWidget<UIItemEnchantResultWidget>() || _attempts.TryClose()) return false;
        if (!probabilitySelect.Owner.ActiveSelf) return true;
        probabilitySelect.Show(false);
        return false;
    }

    public override void OnReturn()
    {
        if (!isForgeLocked) OnRefreshList(Piece);
    }

    /// <summary>Puts a piece on the anvil, or takes it away.</summary>
    public void SetMainItemSlot(t_equip_item? item)
    {
        _uid = item?.item_uid ?? 0;
        _list.Mark(item);
        _chosen.Show(item is not null);
        _hint.Show(item is null);
        if (item is not null)
        {
            mainItemSlot.SetItemSloatData(item, false, (_, _) => OnClick_MainSlot());
            var look = Goods.LookOf(item);
            (mainItemNameTxt.Text, mainItemNameTxt.Color) = (look.Name, look.Color);
            ShowNextLevel(item);
        }
        ShowStones(item);
        if (item is null || CalculateEnchantSuccessProb_MainItem() >= Sure) _scroll = 0;
        SetProbItemSlot(Scroll, showFx: false);
    }

    /// <summary>Lays a scroll beside the anvil, or takes it away.</summary>
    /// <param name="showFx">It was chosen just now.</param>
    public void SetProbItemSlot(t_consume_item? consume_Item, bool showFx)
    {
        _scroll = consume_Item?.item_id ?? 0;
        probItemSlot.Show(consume_Item is not null);
        clearProbItemSlot.Show(consume_Item is not null);
        _noScroll.Show(consume_Item is null);
        if (consume_Item is not null)
        {
            probItemSlot.SetItemSloatData(consume_Item, false, (_, _) => OnOpenProbabilityPopup());
            probItemNameTxt.Text = Goods.LookOf(consume_Item).Name;
        }
        probItemNameTxt.Show(consume_Item is not null);
        Utility.ResetActiveSelf(_scrollLight, showFx);
        RefreshVipEffectInfo();
        Rest(isReady: _stones.Count > 0, hasScroll: _scroll != 0);
    }

    /// <summary>Goes on with a piece that has changed, unless it can go no further.</summary>
    public void OnRefreshList(t_equip_item? item)
    {
        _list.Refresh();
        SetMainItemSlot(item is not null && isAddMainItem(item) ? item : null);
    }

    /// <summary>Writes risk and price anew.</summary>
    public void RefreshVipEffectInfo()
    {
        var next = Piece?.tblItemEnchantCost;
        _risk.Show(next is { BigFailProb: > 0 } && GetChance(next, _scroll) < Sure);
        _risk.SetText(RiskText);
        SetNeedGoldValue();
    }

    /// <summary>The chance in percent without a scroll; it may be more than 100.</summary>
    public float CalculateEnchantSuccessProb_MainItem() => RecordHost.Player.GetEnchantChance(Piece?.tblItemEnchantCost) * 100;

    /// <summary>The chance in percent of a try at this moment.</summary>
    public static float GetChance(ItemEnchantCost? next, int scroll = 0)
    {
        var chance = RecordHost.Player.GetEnchantChance(next);
        if (chance * 100 < Sure) chance += (EnchantProbUpItem.Map_.GetValueOrDefault(scroll)?.EnchantSuccessProb ?? 0) + EnchantProbUpItem.GetLuck(NetworkDevice.Now);
        return chance * 100;
    }

    public int CalculateCost() => GetPrice(Piece?.tblItemEnchantCost);

    /// <summary>What the next level costs now.</summary>
    public int GetPrice(ItemEnchantCost? next) => costDiscountEvent.GetDiscountCost(RecordHost.Player.GetEnchantGold(next));

    /// <summary>Writes the price anew, also where the result of the last try offers the next one.</summary>
    public void SetNeedGoldValue()
    {
        _price.ShowPrice(eCostType.Gold, CalculateCost());
        Screens.GetUI<UIItemEnchantResultWidget>()?.ShowNextTry();
    }

    /// <summary>Whether a piece can go on the anvil; says so when it has reached the top.</summary>
    public bool isAddMainItem(t_equip_item item)
    {
        if (item.tblItemEnchantGroup is not { } group) return false;
        if (item.enchant_level < group.MaxEnchantLevel) return true;
        Screens.OpenMsgPopup(AtTheTop);
        return false;
    }

    /// <summary>A percentage as it is shown: no more than 100, with two decimals. Sums of fractions fall a little short of it.</summary>
    public static float CalcEnchantSuccessPercent(float percent) => MathEx.TruncateF2(Math.Clamp(percent + 0.001f, 0, 100));

    protected override void OnCreated()
    {
        _price.onClickCallBack = _ => OnEnchant();
        probabilityBtn.OnClick.Set(OnOpenProbabilityPopup);
        clearProbItemSlot.OnClick.Set(() => SetProbItemSlot(null, showFx: false));
        _btnSkip.OnClick.Set(OnClick_AnimStop);
        _btnSkip.Show(false);
        _weaponBefore = Weapon;
        costDiscountEvent.Init(eCostValueDiscountContentsType.ItemEnchantCost, SetNeedGoldValue);
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
    }

    protected override void OnDestroyed()
    {
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
        costDiscountEvent.UnInit();
        HoldBattlePower(false);
        if (_weaponBefore == Weapon || _weaponBefore == default) return;
        OwnPlayer.Current?.UpdateEquipParts();
        Global.NetworkDevice?.GetMultiGameServerPrx().Value?.ChangeEquipmentNotify();
    }

    protected override void OnLateFrame()
    {
        if ((long)Clock.UnscaledTime == _luckChecked) return;
        _luckChecked = (long)Clock.UnscaledTime;
        var isLucky = Global.GameManager.IngameSetting.IsForgeEnchantProbUpEventTime(false);
        if (isLucky == _enchantEventObj.ActiveSelf) return;
        _enchantEventObj.Show(isLucky);
        RefreshVipEffectInfo();
    }

    private void ShowNextLevel(t_equip_item item)
    {
        currentEnchantLevel.SetText(LevelText, item.enchant_level);
        nextEnchantLevel.SetText(LevelText, item.enchant_level + 1);
        _attempts.Show(item);
        using (var rows = new PooledRows<ForgeStatRow>(_stats))
            foreach (var stat in EnchantStat.Between(item, item.enchant_level, item.enchant_level + 1)) rows.Next().Fill(stat);
    }

    private void ShowStones(t_equip_item? item)
    {
        _stones = [];
        if (item?.tblItemEnchantCost is not { } next || ContentsUseLink.Map_.GetValueOrDefault(next.RequireContentsUseLinkID) is not { } material) return;
        var held = RecordHost.Player.CountMaterial(material);
        _stone.Show(material.GetDisplayItemId(), held, next.RequireItemQuantity);
        if (held >= next.RequireItemQuantity) _stones = StackPicker.Take(StackPicker.InOrder(material), next.RequireItemQuantity);
    }

    /// <summary>The character may fight on behind the page, and find stones.</summary>
    private void OnUpdateGoods(object[] args)
    {
        Screens.GetUI<UIItemEnchantResultWidget>()?.ShowNextTry();
        if (isForgeLocked || Piece is not { } piece) return;
        var wasReady = _stones.Count > 0;
        ShowStones(piece);
        if (wasReady != _stones.Count > 0) Rest(isReady: !wasReady, hasScroll: _scroll != 0);
    }

    private void OnClick_InvenSlot(ItemSlot slot, t_equip_item item)
    {
        if (isForgeLocked) return;
        if (item.item_uid == _uid) SetMainItemSlot(null);
        else if (isAddMainItem(item)) SetMainItemSlot(item);
    }

    private void OnClick_MainSlot()
    {
        if (!isForgeLocked) SetMainItemSlot(null);
    }

    private void OnOpenProbabilityPopup()
    {
        if (Piece is null) Screens.OpenMsgPopup(ChooseFirst);
        else if (CalculateEnchantSuccessProb_MainItem() >= Sure) Screens.OpenMsgPopup(IsSureAlready);
        else probabilitySelect.OnOpenPopup(scroll => SetProbItemSlot(scroll, showFx: true));
    }
}
