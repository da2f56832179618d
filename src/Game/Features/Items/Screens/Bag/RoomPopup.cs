using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>Sells places, step by step: each costs its own price, and all up to the chosen one are paid.</summary>
public abstract partial class RoomPopup : UIPopup
{
    [Authored] private TextGraphic txtInvenCount = null!;
    [Authored] private TextGraphic txtNextInvenCount = null!;
    [Authored] private UINumberValue numberCostValue = null!;
    [Authored] private Image imgCostIcon = null!;
    [Authored] private UICountController valueSlider = null!;
    [Authored] private Button btnClose = null!;
    [Authored] private Button btnExtension = null!;
    [Authored] private UICostDiscountEvent? costDiscountEvent;

    /// <summary>The step to reach.</summary>
    private int _goal;
    private int _price;

    /// <summary>All steps; the first is what everybody has.</summary>
    protected abstract IReadOnlyList<Step> Steps { get; }

    /// <summary>The step that the player has reached.</summary>
    protected abstract int Bought { get; }

    protected abstract eCostValueDiscountContentsType Discount { get; }

    /// <summary>Who cannot pay is led to where the currency is sold; otherwise the button waits until he can.</summary>
    protected virtual bool LeadsToShop => false;

    protected abstract void Buy(int step);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        btnClose.OnClick.Set(() => OnClose(false));
        btnExtension.OnClick.Set(TryToBuy);
        valueSlider.min = 1;
        valueSlider.max = Steps.Count - 1 - Bought;
        valueSlider.OnChangeCount = Choose;
        txtInvenCount.Text = SizeOf(Bought);
        Choose(1);
        costDiscountEvent.Live()?.Init(Discount, ShowPrice);
    }

    protected override void OnCloseComplete()
    {
        costDiscountEvent.Live()?.UnInit();
        base.OnCloseComplete();
    }

    private void Choose(int count)
    {
        _goal = Bought + count;
        txtNextInvenCount.Text = SizeOf(_goal);
        ShowPrice();
    }

    private void ShowPrice()
    {
        if (_goal >= Steps.Count) return;
        var price = Steps.Take((Bought + 1)..(_goal + 1)).Sum(step => step.Price);
        _price = costDiscountEvent.Live()?.GetDiscountCost(price) ?? price;
        var owned = DB.RecordHost.Player.GetCostType(Steps[_goal].Cost);
        imgCostIcon.Sprite = Global.UIManager.GetCostIconSprite(Steps[_goal].Cost);
        (numberCostValue.numberValue, numberCostValue.limitValue) = (owned, _price);
        btnExtension.Interactable = LeadsToShop || owned >= _price;
    }

    private void TryToBuy()
    {
        if (_goal < Steps.Count && ShopUtility.CanPay(Steps[_goal].Cost, _price)) Buy(_goal);
    }

    private string SizeOf(int step) => (step < Steps.Count ? Steps[step].Size : 0).ToString("n0", CultureInfo.InvariantCulture);

    protected readonly record struct Step(int Size, eCostType Cost, int Price);
}
