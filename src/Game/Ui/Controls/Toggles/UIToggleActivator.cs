using Engine.UI;

namespace Game;

/// <summary>Shows an object while the toggle beside it is on.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIToggleActivator : UIComponent
{
    public SceneObject? activateUI;

    private Toggle? _toggle;

    /// <summary>Hears a state after the object follows it.</summary>
    public Action<bool>? OnValueChanged { get; set; }

    public bool IsOn
    {
        get => _toggle == true && _toggle.IsOn;
        set
        {
            if (_toggle) _toggle.IsOn = value;
        }
    }

    /// <summary>Switches on and tells it, even when it was on before.</summary>
    public bool IsOnForce
    {
        set
        {
            if (_toggle) _toggle.SetForced(value);
        }
    }

    protected override void OnCreated()
    {
        if (activateUI == null) return;
        _toggle = GetComponent<Toggle>();
        if (_toggle == null) return;
        activateUI.SetActive(_toggle.IsOn);
        _toggle.OnValueChanged.Set(Follow);
    }

    private void Follow(bool isOn)
    {
        activateUI.Show(isOn);
        OnValueChanged?.Invoke(isOn);
    }
}
