using System.Globalization;
using Engine.UI;

namespace Game;

/// <summary>Picks how many: buttons, a slider, typed digits and texts around one count that stays within its limits.</summary>
public sealed partial class UICountController : UIComponent
{
    [Authored] private Button? _btnMin;
    [Authored] private Button? _btnMax;
    [Authored] private Button? _btnPlus;
    [Authored] private Button? _btnMinus;
    [Authored] private TextGraphic? _txtCount;
    [Authored] private TextGraphic? _txtMaxCount;
    [Authored] private Slider? _slider;
    [Authored] private int _minCount;
    [Authored] private int _maxCount;
    [Authored] private int _count;
    private bool _refreshUI;

    /// <summary>What the digits typed so far make, and the count that came of it: once that was changed otherwise, the next digit begins anew.</summary>
    private (int Number, int Count) _typed;

    /// <summary>True while the slider hears of its limits, which moves it without the player.</summary>
    private bool _isSettingSlider;

    public Action<int>? OnChangeCount { get; set; }

    public Action? OnClickMaxBtn { get; set; }

    /// <summary>Moves the count into the limits without telling anyone.</summary>
    public int min
    {
        get => _minCount;
        set
        {
            _minCount = value;
            FollowLimits();
        }
    }

    /// <inheritdoc cref="min"/>
    public int max
    {
        get => _maxCount;
        set
        {
            _maxCount = value;
            FollowLimits();
        }
    }

    public int count
    {
        get => _count;
        set
        {
            value = Limit(value);
            if (_count == value) return;
            _count = value;
            _refreshUI = true;
            OnChangeCount?.Invoke(value);
        }
    }

    public void SetMaxBtnActive(bool active) => _btnMax.Show(active);

    /// <summary>Gives the slider a range of its own; the limits of the count stay.</summary>
    public void SetSliderMinMaxValue(int min, int max) => SetSlider(min, max, _slider ? _slider.Value : 0);

    protected override void OnStarted()
    {
        if (_slider) _slider.OnValueChanged.Set(OnSlide);
        Listen(_btnMin, () => count = _minCount);
        Listen(_btnMinus, () => count = _count - 1);
        Listen(_btnPlus, () => count = _count + 1);
        Listen(_btnMax, () =>
        {
            count = _maxCount;
            OnClickMaxBtn?.Invoke();
        });
        RefreshUI();
    }

    protected override void OnEnabled()
    {
        if (_slider) _slider.Interactable = true;
    }

    protected override void OnDisabled()
    {
        if (_slider) _slider.Interactable = false;
    }

    protected override void OnFrame()
    {
        ListenToDigits();
        if (_refreshUI) RefreshUI();
    }

    private void ListenToDigits()
    {
        var number = _typed.Count == _count ? _typed.Number : 0;
        for (var digit = 0; digit <= 9; digit++)
            if (Input.WentDown(Key.Digit0 + digit)) Take((int)Math.Min(number * 10L + digit, _maxCount));
        if (Input.WentDown(Key.Backspace)) Take(_count / 10);

        void Take(int typed)
        {
            if (Input.Writing || _slider == null || !_slider.IsInReach) return;
            count = typed;
            _typed = (typed, _count);
        }
    }

    private void Listen(Button? button, Action act)
    {
        if (button == null) return;
        button.OnClick.Set(() =>
        {
            if (Enabled) act();
        });
    }

    private void OnSlide(float value)
    {
        if (!_isSettingSlider) count = (int)value;
    }

    private void FollowLimits()
    {
        _count = Limit(_count);
        _refreshUI = true;
    }

    private int Limit(int value) => value < _minCount ? _minCount : value > _maxCount ? _maxCount : value;

    private void RefreshUI()
    {
        _refreshUI = false;
        if (_txtCount) _txtCount.Text = _count.ToString("n0", CultureInfo.InvariantCulture);
        if (_txtMaxCount) _txtMaxCount.Text = _maxCount.ToString("n0", CultureInfo.InvariantCulture);
        SetSlider(_minCount, _maxCount, _count);
    }

    private void SetSlider(float min, float max, float value)
    {
        if (_slider == null) return;
        _isSettingSlider = true;
        _slider.Min = min;
        _slider.Max = max;
        _slider.Value = value;
        _isSettingSlider = false;
    }
}
