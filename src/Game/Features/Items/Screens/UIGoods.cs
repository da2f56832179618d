using System.Globalization;
using DB;
using Engine.UI;
using TBL.CostTable;

namespace Game;

/// <summary>How much of a currency the player holds, always up to date.</summary>
public sealed partial class UIGoods : Component
{
    [Authored] private Image iconImage = null!;
    [Authored] private TextGraphic valueText = null!;
    [Authored] private Button goodsButton = null!;
    [Authored] private SceneObject _plus = null!;
    private eCostType _costType;

    /// <summary>The most that one can hold, where players are told.</summary>
    private int? _maxCount;

    public Action<eCostType>? OnClickCallback { get; set; }

    public void Init(eCostType costType)
    {
        _costType = costType;
        if (costType == eCostType.None) return;
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
        iconImage.Sprite = Global.UIManager.GetCostIconSprite(costType);
        _maxCount = Cost.Map_.GetValueOrDefault(costType) is { IsMaxCountDisplay: true } row ? row.MaxCount : null;
        OnUpdateGoods();
    }

    public void OnUpdateGoods(params object[] args)
    {
        var amount = RecordHost.Player.GetCostType(_costType);
        valueText.Text = _maxCount is { } most ? $"{amount}/{most}" : amount.ToString("n0", CultureInfo.InvariantCulture);
    }

    /// <summary>Says whether a press leads to where one gets more.</summary>
    public void ShowPlus(bool isShown) => _plus.SetActive(isShown);

    public void OnClick() => OnClickCallback?.Invoke(_costType);

    protected override void OnCreated() => goodsButton.OnClick.Set(OnClick);

    protected override void OnDestroyed() => Global.EventTriggerManager?.Hear(false, QXEventTriggerType.UpdateGoods, OnUpdateGoods);
}
