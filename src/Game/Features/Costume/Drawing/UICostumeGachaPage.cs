/*
 * Shows the costume baskets on offer for the open tab, and for the chosen one its costume, sale
 * period, chances, progress towards certainty and tickets. SetData must come first, because the
 * kind of costume is read from the scene it stores. ChangeTab then rebuilds the list, ShowBaskets
 * draws the slots and works out _costumeId, and OnCostumeChange fills the rest from it, in that
 * order. Choosing another slot repeats the last two steps. The drawing half of the class shares
 * the list, the selection and _costumeId.
 */
using System.Globalization;
using DB;
using DB.game;
using Engine.UI;
using TBL.Costume;
using TBL.ItemTable;
using TBL.Shop;
using UIExtension;

namespace Game;

/// <summary>The baskets of a kind of costume: what may come out of the chosen one, and how often it takes a ticket.</summary>
public sealed partial class UICostumeGachaPage : UIComponent
{
    private const int Tickets = 2050100, DrawsSoFar = 2050110, CertainAfter = 2050120, CertainNext = 2050320, OnOffer = 2050090;
    private const int HelpOnCertainty = 1513030030, HelpOnChances = 932000010, Chances = 932000011, Certainty = 932000012;

    [Authored] private SceneObject _empty = null!;
    [Authored] private SceneObject _offers = null!;
    [Authored] private Transform _costumeList = null!;
    [Authored] private TextGraphic _costumeNameText = null!;
    [Authored] private TextGraphic _costumeDescText = null!;
    [Authored] private TextGraphic _salePeriodText = null!;
    [Authored] private SceneObject _ownedObj = null!;
    [Authored] private Transform _probList = null!;
    [Authored] private Button _btnProbToolTip = null!;
    [Authored] private TextGraphic _fixedCountText = null!;
    [Authored] private TextGraphic _fixedDescText = null!;
    [Authored] private Image _fixedGauge = null!;
    [Authored] private Button _btnGachaToolTip = null!;
    [Authored] private Image _ticketIcon = null!;
    [Authored] private TextGraphic _ticketCountText = null!;

    /// <summary>Of the open tab, in the order of the table.</summary>
    private readonly List<CostumeGatcha> _costumeGachaList = [];
    /// <summary>
    /// Index into _costumeGachaList, set back to 0 whenever the list is rebuilt.
    /// </summary>
    private int _selectedGachaIndex;
    private UICostumeGachaScene _costumeGachaScene = null!;

    /// <summary>The featured costume of the chosen basket; -1 for none.</summary>
    private int _costumeId = -1;

    private static PCTables Player => RecordHost.Player;

    private static UIManager Screens => Global.UIManager;

    /// <summary>
    /// Null when the list is empty; callers take that as nothing to show or to draw from.
    /// </summary>
    private CostumeGatcha? Selected => _costumeGachaList.ElementAtOrDefault(_selectedGachaIndex);

    /// <summary>
    /// Reads the tab from the scene at each use, so it follows a change of tab without being
    /// stored, but needs SetData to have run.
    /// </summary>
    private eWearingCostumeType Kind => UICostumeGachaScene.ConvetCostumeTabTypeToeWearingCostumeType(_costumeGachaScene.GetTabType());

    public void SetData(UICostumeGachaScene costumeGachaScene)
    {
        _costumeGachaScene = costumeGachaScene;
        ChangeTab();
    }

    public void ChangeTab()
    {
        // The list goes first because the selection points into it; ShowBaskets goes before
        // OnCostumeChange because it sets the costume that the latter shows.
        SetGachaList();
        ShowBaskets();
        OnCostumeChange();
    }

    /// <summary>Shows how many tickets there are now, and whether the costume is the player's by now.</summary>
    public void Refresh()
    {
        // Leaves list, selection and chances alone. ShowPrices goes by the free draw as last
        // worked out by CheckFreeGacha.
        ShowCostume();
        ShowTickets();
        ShowPrices();
    }

    /// <summary>Closes what lies over the page; false when there is nothing.</summary>
    public bool OnEvent_BackButton()
    {
        if (!fixedResultPopup.Owner.Active) return false;
        fixedResultPopup.Show(false);
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The basket is looked up at the click, so the tooltip names the count of the one chosen
        // by then, or 0 when there is none.
        _btnGachaToolTip.OnClick.Set(() => Explain(_btnGachaToolTip, Certainty, HelpOnCertainty, Selected?.FixedCounts ?? 0));
        _btnProbToolTip.OnClick.Set(() => Explain(_btnProbToolTip, Chances, HelpOnChances));
        // Runs at creation, ahead of ShowPrices, which needs the normal text colour that is
        // remembered there.
        PrepareDraws();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.DateChanged, OnDateChanged);
    }

    protected override void OnDestroyed()
    {
        // Takes back with false what OnCreated registered with true; both must name the same event
        // and method.
        Global.EventTriggerManager.Hear(false, QXEventTriggerType.DateChanged, OnDateChanged);
        base.OnDestroyed();
    }

    private static void Explain(Button beside, int title, int message, params object[] values) =>
        Screens.OpenBaseTooltip(beside.Transform.Position, TextExtension.GetText(title), TextExtension.GetMessageText(message, values));

    /// <summary>
    /// Null both for no basket and for a basket whose prize id is not in the table, so callers need
    /// a single test.
    /// </summary>
    private static CostumeGatchaRandom? PrizesOf(CostumeGatcha? basket) => basket is null ? null : CostumeGatchaRandom.Map_.GetValueOrDefault(basket.CostumeGatchaRandomID);

    private static int FeaturedOf(CostumeGatcha basket) => UICostumeGachaScene.GetCostumeId(basket.IsClassItemGroup, basket.ObjectiveCostumeID);

    /// <summary>
    /// Both ends of the period count as on offer. The clock is read once, so that both comparisons
    /// use the same moment.
    /// </summary>
    private static bool IsOnOffer(CostumeGatcha basket) => NetworkDevice.Now is var now && basket.SellPeriodStartDate <= now && now <= basket.SellPeriodEndDate;

    private void OnDateChanged(object[] arguments)
    {
        // Rebuilding puts the selection back to the first basket, so it is done just when a listed
        // basket has run out.
        if (_costumeGachaList.Exists(static basket => !IsOnOffer(basket))) ChangeTab();
    }

    private void SetGachaList()
    {
        _selectedGachaIndex = 0;
        _costumeGachaList.Clear();
        // A basket is listed when it is of the open kind, is on offer, does not exclude the
        // player's class and has a featured costume with an id above 0. The order of the table is
        // kept.
        foreach (var basket in CostumeGatcha.Array_)
            if (basket.CostumeCategory == Kind && IsOnOffer(basket) && !basket.NonApplyClassType.Contains(Player.class_type) && FeaturedOf(basket) > 0)
                _costumeGachaList.Add(basket);
        _empty.Show(_costumeGachaList.Count == 0);
        _offers.Show(_costumeGachaList.Count > 0);
    }

    private void ShowBaskets()
    {
        // The one place that sets _costumeId. Whatever shows or equips the costume has to run
        // after it.
        _costumeId = Selected is { } chosen ? FeaturedOf(chosen) : -1;
        using var slots = new PooledRows<ItemSlot>(_costumeList);
        for (var i = 0; i < _costumeGachaList.Count; i++)
        {
            // The handler runs long after the loop, when i would have reached the count; the copy
            // keeps the index of this slot.
            var (index, slot) = (i, slots.Next());
            slot.SetItemSloatData(new t_local_item(FeaturedOf(_costumeGachaList[i])), 1, (_, _) => Select(index));
            slot.SetCheckMark(i == _selectedGachaIndex ? eSlotState.eSelectItem : eSlotState.eNone);
        }
    }

    private void Select(int index)
    {
        // Choosing the same basket again would only repeat the work, and a slot whose index lies
        // past the end of a shortened list is ignored.
        if (index == _selectedGachaIndex || index >= _costumeGachaList.Count) return;
        _selectedGachaIndex = index;
        ShowBaskets();
        OnCostumeChange();
    }

    private void OnCostumeChange()
    {
        // Also called with -1 when no basket is chosen, so the scene is told about that case as
        // well.
        _costumeGachaScene.UpdateEquipParts(_costumeId);
        ShowCostume();
        ShowChances();
        ShowCertainty();
        ShowTickets();
        CheckFreeGacha();
    }

    private void ShowCostume()
    {
        // Without a basket or an item entry the earlier texts stay; for an empty list SetGachaList
        // has already hidden the offers.
        if (Selected is not { } basket || !Item.Map_.TryGetValue(_costumeId, out var costume)) return;
        _costumeNameText.SetText(costume.Name);
        _costumeNameText.Color = Const.ItemGradeColor.GetGraedColor(costume.Grade);
        _costumeDescText.Text = TextExtension.GetItemDesc(costume);
        var (from, to) = (basket.SellPeriodStartDate, basket.SellPeriodEndDate);
        _salePeriodText.SetText(OnOffer, from.Month, from.Day, to.Month, to.Day);
        _ownedObj.Show(UICostumeGachaScene.IsOwned(_costumeId));
    }

    private void ShowChances()
    {
        // Taken before the test below, so that the rows are disposed of in the case without prizes
        // too.
        using var slots = new PooledRows<RewardItemSlot>(_probList);
        if (PrizesOf(Selected) is not { } prizes) return;
        // Prob holds weights, not percentages. Weights of 1, 3 and 4 add up to 8 and are shown as
        // 12.5%, 37.5% and 50%. Prob, IsClassItemGroup, RandomItemID and Quantity are read with
        // one index and must match in length.
        var all = (float)prizes.Prob.Sum();
        for (var i = 0; i < prizes.Prob.Length; i++)
        {
            var slot = slots.Next();
            slot.SetRewardItemSlot(new t_local_item(UICostumeGachaScene.GetCostumeId(prizes.IsClassItemGroup[i], prizes.RandomItemID[i])), prizes.Quantity[i]);
            slot.SetItemDescText((prizes.Prob[i] / all).ToString("#0.##%", CultureInfo.InvariantCulture));
        }
    }

    private void ShowCertainty()
    {
        if (Selected is not { } basket) return;
        var most = basket.FixedCounts;
        // No row for this basket counts as 0 draws, and a count above the limit is cut to it. With
        // a limit of 50, 20 draws fill the gauge to 0.4, while 50 or more fill it and switch to
        // the text for a certain next draw.
        var drawn = Math.Min(Player.costume_gacha_fixed_count.Find(row => row.gacha_id == basket.GatchaID)?.count ?? 0, most);
        _fixedCountText.SetText(DrawsSoFar, drawn);
        _fixedDescText.SetText(drawn < most ? CertainAfter : CertainNext, most);
        // A limit of 0 gives a full gauge instead of a division by zero.
        _fixedGauge.FillAmount = most > 0 ? (float)drawn / most : 1;
    }

    /// <summary>
    /// Counts the item named by the purchase entry, whereas ShowPrices and TryGacha count the
    /// ticket named by the basket's prizes.
    /// </summary>
    private void ShowTickets()
    {
        if (Ticket is not { } goods) return;
        _ticketIcon.ShowSprite(IconOf(goods.GoodsItemID));
        _ticketCountText.SetText(Tickets, Player.GetItemCountByStorage(goods.GoodsItemID));
    }

    private static Sprite? IconOf(int item) => Screens.GetIconSprite(Item.Map_.GetValueOrDefault(item)?.IconName, true);

    /// <summary>Where tickets are bought.</summary>
    private static InstantPurchase? Ticket => CostumeGatchaBasicInfo.Array_ is [var rules, ..] ? InstantPurchase.Map_.GetValueOrDefault(rules.InstantPurchaseID) : null;
}
