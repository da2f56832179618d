using Engine.UI;

namespace Game;

/// <summary>A toggle with one action, for records that hold toggles.</summary>
[Authored]
public partial class CustomToggle
{
    public Toggle toggle = null!;

    public bool IsSetListener { get; private set; }

    /// <summary>Keeps an action that was set before; <see cref="ClearListener"/> makes room for another.</summary>
    public void Set(Action<bool>? action)
    {
        if (IsSetListener || toggle == null) return;
        IsSetListener = true;
        toggle.OnValueChanged.Add(isOn => action?.Invoke(isOn));
    }

    public void ClearListener()
    {
        if (toggle == null) return;
        IsSetListener = false;
        toggle.OnValueChanged.RemoveAll();
    }
}
