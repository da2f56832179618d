namespace Engine.UI;

/// <summary>Switches between on and off when it is tapped. In a group at most one is on.</summary>
public partial class Toggle : Selectable, IPointerClick
{
    private bool _isOn;
    private ToggleGroup? _group;
    private Graphic? _check;

    /// <summary>Setting another state notifies; the same state does nothing.</summary>
    public bool IsOn
    {
        get => _isOn;
        set => Set(value, notify: true);
    }

    /// <summary>Its object shows while the toggle is on.</summary>
    public Graphic? Check
    {
        get => _check.Live();
        set
        {
            _check = value;
            ShowCheck();
        }
    }

    public ToggleGroup? Group
    {
        get => _group.Live();
        set
        {
            if (ReferenceEquals(_group, value)) return;
            Group?.Leave(this);
            _group = value;
            if (ActiveAndEnabled) Group?.Join(this);
        }
    }

    public Callbacks<bool> OnValueChanged { get; } = new();

    /// <summary>Takes a state without telling anyone.</summary>
    public void SetSilently(bool isOn) => Set(isOn, notify: false);

    /// <summary>Takes a state and tells it exactly once, even when it was so before.</summary>
    public void SetForced(bool isOn)
    {
        if (_isOn == isOn) OnValueChanged.Invoke(isOn);
        else Set(isOn, notify: true);
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (ActiveAndEnabled && IsInteractable) IsOn = !IsOn;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (Group is null && Transform.Parent?.Owner.GetComponent<ToggleGroup>() is { TakesChildren: true } around) _group = around;
        Group?.Join(this);
        ShowCheck();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Group?.Leave(this);
    }

    /// <summary>Turns off because another toggle of the group is on.</summary>
    internal void GiveWay(bool notify)
    {
        if (_isOn) Change(false, notify);
    }

    private void Set(bool isOn, bool notify)
    {
        if (_isOn == isOn || !isOn && Group is { } group && !group.MayTurnOff(this)) return;
        Change(isOn, notify);
    }

    private void Change(bool isOn, bool notify)
    {
        _isOn = isOn;
        // The others tell that they are off before this one tells that it is on.
        if (isOn) Group?.TurnOthersOff(this, notify);
        ShowCheck();
        if (notify) OnValueChanged.Invoke(isOn);
    }

    private void ShowCheck()
    {
        if (Check is not { } check) return;
        if (ReferenceEquals(check.Owner, Owner)) check.Enabled = _isOn;
        else check.Owner.SetActive(_isOn);
    }
}
