using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A tab of the shop. What waits to be fetched counts more than what is only new.</summary>
public sealed partial class ShopTab : Component
{
    [Authored] private QXToggle _toggle = null!;
    [Authored] private SceneObject _new = null!;
    [Authored] private Image? _icon;

    public bool IsOn => _toggle.IsOn;

    public void Fill(int name, Sprite? icon, Action choose)
    {
        _toggle.SetText(TextExtension.GetText(name));
        if (_icon) _icon.Sprite = icon;
        _toggle.OnValueChanged.Set(isOn =>
        {
            if (isOn) choose();
        });
    }

    public void Choose() => _toggle.SetForced(true);

    public void ShowMark(bool waits, bool isNew)
    {
        _toggle.SetNotify(waits);
        _new.Show(isNew && !waits);
    }
}
