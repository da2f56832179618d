using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Swaps the caption with the state of the toggle beside it.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UITextToggle : UIComponent
{
    /// <summary>The number of the text while the toggle is on.</summary>
    public int TextIndexOn;
    public int TextIndexOff;

    private Toggle? _toggle;

    public void ChangeText(Toggle toggle) => toggle.SetToggleText(TextIndexOn, TextIndexOff);

    protected override void OnStarted()
    {
        _toggle = GetComponent<Toggle>();
        if (_toggle == null) return;
        _toggle.OnValueChanged.Add(OnValueChanged);
        ChangeText(_toggle);
    }

    protected override void OnDestroyed()
    {
        if (_toggle) _toggle.OnValueChanged.Remove(OnValueChanged);
    }

    private void OnValueChanged(bool isOn) => ChangeText(_toggle!);
}
