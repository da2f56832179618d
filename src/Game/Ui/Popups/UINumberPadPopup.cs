using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>Lets the player type a whole number within bounds.</summary>
public sealed partial class UINumberPadPopup : UIPopup
{
    /// <summary>What the mark of a selected number is wider than the number.</summary>
    private const float SelectionMargin = 20;

    [Authored] private RichText _number_Text = null!;
    [Authored] private Button[] _number_Btn = [];
    [Authored] private Button _clear_Btn = null!;
    [Authored] private Button _back_Btn = null!;
    [Authored] private SceneObject _max_Obj = null!;
    [Authored] private Button _max_Btn = null!;
    [Authored] private RichText _title_Text = null!;
    [Authored] private Button _close_Btn = null!;
    [Authored] private Button _confirm_Btn = null!;
    [Authored] private Rect _selected_TF = null!;
    private int _minNumber;
    private int _maxNumber;

    /// <summary>The next digit begins a new number.</summary>
    private bool _selectedStatus;
    private Action<int>? _onConfirm;

    /// <summary>What was typed so far; smaller than the number while that is held at its minimum.</summary>
    private int _typed;

    public int Number { get; private set; }

    /// <param name="selectedStatus">Has the first digit replace the value.</param>
    /// <param name="onConfirm">Decides whether the popup closes.</param>
    public void SetValueInfo(string title, int value, int minValue, int maxValue, bool showMaxBtn, bool selectedStatus, Action<int>? onConfirm)
    {
        _title_Text.Text = title;
        _onConfirm = onConfirm;
        _minNumber = minValue;
        _maxNumber = maxValue;
        _max_Obj.Show(showMaxBtn);
        SetNumber(value);
        SetSelected(selectedStatus);
    }

    public void SetNumber(int newNumber)
    {
        Number = _typed = newNumber < _minNumber ? _minNumber : Math.Min(newNumber, _maxNumber);
        _number_Text.Text = Number.ToString("n0");
        // The mark is as wide as what it marks.
        if (_selectedStatus) SetSelected(true);
    }

    public void SetSelected(bool selected)
    {
        _selectedStatus = selected;
        if (_selected_TF == null) return;
        _selected_TF.Owner.SetActive(selected);
        if (selected && _number_Text) _selected_TF.SetWidth(_number_Text.PreferredWidth + SelectionMargin);
    }

    /// <summary>Types a digit; one that would lead beyond the bounds is ignored.</summary>
    public void AddNumber(int addNumber)
    {
        var typed = (_selectedStatus ? 0 : _typed * 10L) + addNumber;
        if (typed > _maxNumber) return;
        SetSelected(false);
        SetNumber((int)typed);
        _typed = (int)typed;
    }

    public void OnBackButton() => OnClose(false);

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (!Global.UIManager.IsInFront(this)) return;
        for (var digit = 0; digit < _number_Btn.Length; digit++)
            if (Input.WentDown(Key.Digit0 + digit)) AddNumber(digit);
        if (Input.WentDown(Key.Backspace)) RemoveDigit();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        for (var i = 0; i < _number_Btn.Length; i++)
        {
            var digit = i;
            Wire(_number_Btn[i], () => AddNumber(digit));
        }
        Wire(_clear_Btn, Clear);
        Wire(_back_Btn, RemoveDigit);
        Wire(_max_Btn, () => SetNumber(_maxNumber));
        Wire(_close_Btn, OnBackButton);
        Wire(_confirm_Btn, () => _onConfirm?.Invoke(Number));
    }

    private static void Wire(Button? key, Action handler)
    {
        if (key) key.OnClick.Set(handler);
    }

    private void RemoveDigit() => SetNumber(Number / 10);

    private void Clear()
    {
        SetNumber(_minNumber);
        SetSelected(true);
    }
}
