using Engine.UI;

namespace Game;

/// <summary>Chooses the ranges within which equipment is looked for.</summary>
public sealed partial class UITradeScene_FilterPopup : UIComponent
{
    /// <summary>In the order of <see cref="TradeScale.All"/>.</summary>
    [Authored] private TradeRange[] _ranges = [];
    [Authored] private Button _initFilter_Btn = null!;
    [Authored] private Button _applyFilter_Btn = null!;

    private TradeSearch _search = null!;

    public Action? OnApply { get; set; }

    /// <summary>Begins with what is looked for; scales that do not matter to it stay away.</summary>
    internal void Open(TradeSearch search)
    {
        _search = search;
        TradeDetails.Close();
        Owner.SetActive(true);
        for (var i = 0; i < _ranges.Length; i++)
        {
            _ranges[i].Show(search.Uses(TradeScale.All[i]));
            _ranges[i].Show(TradeScale.All[i], search.RangeOf(TradeScale.All[i]));
        }
    }

    /// <summary>Forgets what was not applied.</summary>
    public void Hide() => Owner.SetActive(false);

    protected override void OnCreated()
    {
        _initFilter_Btn.OnClick.Set(OnClick_InitFilter);
        _applyFilter_Btn.OnClick.Set(OnClick_ApplyFilter);
    }

    private void OnClick_InitFilter()
    {
        for (var i = 0; i < _ranges.Length; i++) _ranges[i].Value = (0, TradeScale.All[i].Top);
    }

    private void OnClick_ApplyFilter()
    {
        for (var i = 0; i < _ranges.Length; i++)
            if (_ranges[i].Value is var (min, max)) _search.SetRange(TradeScale.All[i], min, max);
        Hide();
        OnApply?.Invoke();
    }
}
