using Engine.Text;
using Engine.UI;
using TBL.ContentsTable;
using UIExtension;

namespace Game;

/// <summary>The bar over a screen: its title, the way back, and the currencies that matter there.</summary>
public sealed partial class UIHeader : UIComponent
{
    [Authored] private RichText backBtntext = null!;
    [Authored] private Button _btnExit = null!;
    [Authored] private UIGoods[] _uiCosts = [];
    private Action? _backEvent;

    /// <summary>Has the shop close the screens below it.</summary>
    public bool stackDelete { get; set; }

    public Action? OnOpenShopCallback { get; set; }

    /// <summary>The first of the currencies that are shown.</summary>
    internal Rect? FirstCost => Array.Find(_uiCosts, static cost => cost.Owner.Active).Live()?.Transform as Rect;

    /// <summary>Replaces what the shop's way back does.</summary>
    public Action? OnCloseShopCallback { get; set; }

    /// <summary>Shows what the table of contents says of a screen; one that it does not name keeps what was drawn.</summary>
    public void SetHeaderInfo(string widgetName)
    {
        if (Array.Find(Contents.Array_, row => ClassOf(row) == widgetName) is not { } row) return;
        SetBackBtnText(row.TitleName >= 1 ? TextExtension.GetText(row.TitleName) : "");
        for (var i = 0; i < _uiCosts.Length; i++)
        {
            var type = row.HeaderCostType.ElementAtOrDefault(i);
            _uiCosts[i].Owner.SetActive(type != eCostType.None);
            if (type == eCostType.None) continue;
            _uiCosts[i].Init(type);
            _uiCosts[i].ShowPlus(UIShopScene.Deals(type));
        }
    }

    /// <summary>Replaces what the way back does; none restores it.</summary>
    public void SetSceneBackEvent(Action? backEvent) => _backEvent = backEvent;

    public void SetBackBtnText(string text)
    {
        backBtntext.Text = text;
    }

    public void OnTapExit()
    {
        if (_backEvent is not null) _backEvent();
        else Global.UIManager.CloseScene(false, true);
    }

    /// <summary>Leads to the shop, and there to where the currency is sold or spent.</summary>
    public void OnClick_Goods(eCostType costType)
    {
        if (Global.UIManager.GetOrOpenUIScene<UIShopScene>(stackDelete) is not { } shop) return;
        shop.SelectGoods(costType);
        if (OnCloseShopCallback is not null) shop.Header?.SetSceneBackEvent(OnCloseShopCallback);
        OnOpenShopCallback?.Invoke();
    }

    protected override void OnCreated()
    {
        _btnExit.OnClick.Add(OnTapExit);
        foreach (var cost in _uiCosts) cost.OnClickCallback = OnClick_Goods;
    }

    protected override void OnDestroyed()
    {
        _btnExit.OnClick.RemoveAll();
    }

    private static string ClassOf(Contents row) => row.UISubClassName.Length > 0 ? row.UISubClassName : row.UIMainClassName;
}
