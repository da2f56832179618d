/*
 * Lists what is in the bag and leads a press on it to the window that sets count and price. The
 * tabs store their index and call RefreshInventory, which shows either the item list or the
 * guardian list, fills it, and shows the empty message when nothing was listed. A press passes
 * through Check, which reports an obstacle or a full list of offers before _saleRegistPopup opens.
 * BindBag sets the callbacks when the page is created; InitInvenTabs picks the first tabs at each
 * Init.
 */
using DB;
using DB.game;
using Engine.UI;
using UIExtension;
using static eInvenTabType;

namespace Game;

// What the character has, and whether it may be sold.
public sealed partial class UITradeScene_Sale
{
    private const int NotTradeable = 11000002, TooMany = 11000003, HoldsSuchGem = 11000005, PieceLocked = 7002000, GuardianLocked = 113424;

    private const int HowMany = 64900009, PerRow = 6;

    /// <summary>
    /// The index of a sub tab is used to look up these arrays, so their order must follow that of
    /// the toggles in _equipSubTabs and _consumeSubTabs.
    /// </summary>
    private static readonly eInvenTabType[] s_equipTabs = [EquipAll, Weapon, Armor, Accessory, Jewel];
    private static readonly eInvenTabType[] s_consumeTabs = [ConsumeAll, Consumable, MakeMaterial, Etc];

    /// <summary>Equipment, consumables, gems, guardians.</summary>
    [Authored] private QXToggle[] _mainTabs = [];
    [Authored] private QXToggle[] _equipSubTabs = [];
    [Authored] private QXToggle[] _consumeSubTabs = [];
    [Authored] private SceneObject _equipSubTabs_Obj = null!;
    [Authored] private SceneObject _consumeSubTabs_Obj = null!;
    [Authored] private UIPInvenItemSlot _invenItemSlot = null!;
    [Authored] private UIGuardianInvenList _guardianSlot = null!;
    [Authored] private SceneObject _emptyInventory_Obj = null!;
    [Authored] private QXToggle _showTradeableOnly_Toggle = null!;

    private BagTab _mainTab;
    private int _equipSubTabIndex;
    private int _consumeSubTabIndex;

    /// <summary>
    /// The order must match _mainTabs, because BindBag casts the index of a toggle to this type.
    /// </summary>
    private enum BagTab
    {
        Equipment,
        Consumables,
        Gems,
        Guardians,
    }

    private void BindBag()
    {
        _invenItemSlot.Init(PerRow, [], OnClick_ItemSlot, bCompareValue: true, bSmallSlot: true);
        _invenItemSlot.CheckDimmedCallback = static slot => slot.GetTradeLockState() != ItemSlot.ItemTradeLcokState.None;
        _guardianSlot.onClickCallback = OnClick_GuardianSlot;
        _guardianSlot.comparer = new GuardianQualityCompare();
        // Guardians that explore or are equipped are left out whatever the toggle says. Locked or
        // untradeable ones are listed but dimmed, until the toggle is on and drops them too.
        _guardianSlot.CheckAppendCallback = guardian => !guardian.isExploring && guardian.guardian_uid != RecordHost.Player.guardianInfo.equip_guardian_uid
            && (!_showTradeableOnly_Toggle.IsOn || MayTrade(guardian));
        _guardianSlot.CheckDimmedCallback = static guardian => !MayTrade(guardian);
        _showTradeableOnly_Toggle.OnValueChanged.Set(_ => RefreshInventory(false));
        Bind(_mainTabs, index => _mainTab = (BagTab)index);
        Bind(_equipSubTabs, index => _equipSubTabIndex = index);
        Bind(_consumeSubTabs, index => _consumeSubTabIndex = index);
    }

    private void Bind(QXToggle[] tabs, Action<int> choose)
    {
        for (var i = 0; i < tabs.Length; i++)
        {
            // Each handler needs its own copy: the loop variable is shared by all of them and
            // would equal tabs.Length by the time a toggle is pressed.
            var index = i;
            tabs[i].OnValueChanged.Set(isOn =>
            {
                // A toggle that goes off must not choose, or it would put its own index over that
                // of the one switched on.
                if (!isOn) return;
                choose(index);
                RefreshInventory(true);
            });
        }
    }

    /// <summary>
    /// The sub tab is set first because the handler of the main tab refreshes the list from
    /// _equipSubTabIndex. Init does not call RefreshInventory itself but relies on that handler.
    /// </summary>
    private void InitInvenTabs()
    {
        _equipSubTabIndex = 0;
        _equipSubTabs[0].SetSilently(true);
        _mainTabs[0].SetForced(true);
    }

    /// <summary>
    /// Each of the helpers below fills its list and returns how many entries it holds, from which
    /// the empty message follows.
    /// </summary>
    private void RefreshInventory(bool resetPos)
    {
        _equipSubTabs_Obj.Show(_mainTab == BagTab.Equipment);
        _consumeSubTabs_Obj.Show(_mainTab == BagTab.Consumables);
        _invenItemSlot.Show(_mainTab != BagTab.Guardians);
        _guardianSlot.Show(_mainTab == BagTab.Guardians);
        var shown = _mainTab switch
        {
            BagTab.Equipment => ShowPieces(resetPos),
            BagTab.Consumables => ShowStacks(s_consumeTabs[_consumeSubTabIndex], resetPos),
            BagTab.Gems => ShowStacks(Gem, resetPos),
            _ => ShowGuardians(resetPos),
        };
        _emptyInventory_Obj.Show(shown == 0);
    }

    private int ShowPieces(bool resetPos)
    {
        var pieces = RecordHost.Player.GetInvenItemList(s_equipTabs[_equipSubTabIndex]);
        // Locked pieces go as well, as with guardians. A piece that holds an untradeable gem stays
        // listed, and the press on it tells why it cannot be sold.
        if (_showTradeableOnly_Toggle.IsOn) pieces.RemoveAll(static piece => !piece.IsTradeable() || piece.is_lock);
        ItemMananger.SetInventorySort(pieces, true, true);
        _invenItemSlot.OnRefreshList(pieces, resetPos);
        return pieces.Count;
    }

    private int ShowStacks(eInvenTabType tab, bool resetPos)
    {
        var stacks = RecordHost.Player.GetConsumeItemList(tab);
        if (_showTradeableOnly_Toggle.IsOn) stacks.RemoveAll(static stack => !stack.IsTradeable());
        _invenItemSlot.OnRefreshList(stacks, resetPos);
        return stacks.Count;
    }

    private int ShowGuardians(bool resetPos)
    {
        _guardianSlot.RefreshList(resetPos);
        // Read after the refresh, because the list is filtered by CheckAppendCallback and its
        // length is not known before.
        return _guardianSlot.guardianList.Count;
    }

    private static bool MayTrade(t_guardian guardian) => guardian.tradeable && !guardian.is_lock;

    private void OnClick_ItemSlot(ItemSlot itemSlot, bool isOn)
    {
        if (itemSlot.Item is { } piece)
        {
            // The first obstacle found is the one told: a piece both untradeable and locked
            // reports NotTradeable. Equipment is offered singly, hence the count of 1.
            if (Check(!piece.IsTradeable() ? NotTradeable : piece.is_lock ? PieceLocked : piece.HaveUnableTradeGem() ? HoldsSuchGem : 0))
                _saleRegistPopup.Open(piece, 1);
        }
        else if (itemSlot.consumeItem is { } stack && Check(stack.IsTradeable() ? 0 : NotTradeable)) ChooseCount(stack);
    }

    private void OnClick_GuardianSlot(UIGuardianSlot guardianSlot)
    {
        if (guardianSlot.guardianData is { } guardian && Check(!guardian.tradeable ? NotTradeable : guardian.is_lock ? GuardianLocked : 0)) _saleRegistPopup.Open(guardian);
    }

    private void ChooseCount(t_consume_item stack)
    {
        // A single piece leaves nothing to choose. For more, the pad starts at the whole stack,
        // and a 0 entered there opens nothing.
        if (stack.count == 1) _saleRegistPopup.Open(stack, 1);
        else
            Global.UIManager.OpenUI<UINumberPadPopup>(false)?.SetValueInfo(
                TextExtension.GetText(HowMany), stack.count, 0, stack.count, showMaxBtn: true, selectedStatus: true, count =>
                {
                    Global.UIManager.CloseUI<UINumberPadPopup>(false);
                    if (this && count > 0) _saleRegistPopup.Open(stack, count);
                });
    }

    /// <summary>Tells the obstacle, or that nothing more can be offered.</summary>
    private static bool Check(int obstacle)
    {
        // The number of offers is looked at last, so an obstacle of the thing itself is told even
        // when the list is full.
        if (obstacle == 0) return CheckRegistCount();
        Global.UIManager.OpenMsgPopup(obstacle);
        return false;
    }

    private static bool CheckRegistCount()
    {
        var most = ItemTradeManager.GetMaxRegistCount();
        // With room for 10 offers, 9 still allow one more and 10 do not.
        if (ItemTradeManager.TradeList.Count < most) return true;
        Global.UIManager.OpenMsgPopup(TooMany, null, null, most);
        return false;
    }
}
