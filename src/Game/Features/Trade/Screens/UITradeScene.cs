using static Game.QXEventTriggerType;

namespace Game;

/// <summary>The market: what others offer, what one offers oneself, and what was traded.</summary>
public sealed partial class UITradeScene : UIScene
{
    [Authored] private QXToggle _purchaseTab = null!;
    [Authored] private QXToggle _saleTab = null!;
    [Authored] private QXToggle _historyTab = null!;
    [Authored] private UITradeScene_Purchase _purchaseObj = null!;
    [Authored] private UITradeScene_Sale _saleObj = null!;
    [Authored] private UITradeScene_History _historyObj = null!;

    private QXToggle[] Tabs => [_purchaseTab, _saleTab, _historyTab];

    public override void SetTab(int index)
    {
        base.SetTab(index);
        if (Tabs.ElementAtOrDefault(index) is { IsOn: false } tab) tab.IsOn = true;
    }

    /// <summary>Closes what is open on the page in front, or the screen.</summary>
    public void OnBackButton()
    {
        if (_purchaseObj.Owner.ActiveSelf && !_purchaseObj.OnBackButton() || _saleObj.Owner.ActiveSelf && !_saleObj.OnBackButton()) return;
        Global.UIManager.CloseScene(false, true);
    }

    public void OnPurchaseTab()
    {
        ShowPage(_purchaseObj);
        _purchaseObj.Init();
    }

    public void OnSaleTab()
    {
        ShowPage(_saleObj);
        _saleObj.Init();
    }

    public void OnHistoryTab()
    {
        ShowPage(_historyObj);
        _historyObj.Init();
    }

    /// <summary>What the shop sold can be offered, and time has gone on for what is offered already.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (_saleObj.Owner.ActiveSelf) _saleObj.Refresh(false);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Bind(_purchaseTab, OnPurchaseTab);
        Bind(_saleTab, OnSaleTab);
        Bind(_historyTab, OnHistoryTab);
        _purchaseTab.SetForced(true);
        Listen(true);
    }

    protected override void OnDestroyed()
    {
        Listen(false);
        base.OnDestroyed();
    }

    /// <summary>What is offered expires by the clock, which nobody tells.</summary>
    protected override void OnLateFrame() => _saleTab.SetNotify(ItemTradeManager.IsNeedNotification());

    private static void Bind(QXToggle tab, Action show) => tab.OnValueChanged.Set(isOn =>
    {
        if (isOn) show();
    });

    private void ShowPage(Component page)
    {
        _purchaseObj.Show(page == _purchaseObj);
        _saleObj.Show(page == _saleObj);
        _historyObj.Show(page == _historyObj);
    }

    private void Listen(bool on) => Global.EventTriggerManager?.Hear(on, VIPLevelChanged, RefreshSaleItemList);

    private void RefreshSaleItemList(object[] evt)
    {
        if (_saleObj.Owner.ActiveSelf) _saleObj.RefreshItemList(false);
    }
}
