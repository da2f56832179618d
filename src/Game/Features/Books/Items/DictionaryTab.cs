using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A part of the book of finds, with how much of it is full.</summary>
public sealed partial class DictionaryTab : Component
{
    [Authored] private QXToggle _toggle = null!;
    [Authored] private UIProgressBar _progress = null!;
    [Authored] private Image? _icon;

    public void Fill(int name, Action choose, string icon = "")
    {
        if (_icon) _icon.Sprite = Global.UIManager.GetIconSprite(icon, true);
        _toggle.SetText(TextExtension.GetText(name));
        _toggle.OnValueChanged.Set(isOn =>
        {
            if (isOn) choose();
        });
    }

    public void Choose() => _toggle.SetForced(true);

    /// <param name="waits">A reward can be taken.</param>
    /// <param name="progress">From 0 to 1; below 0 where nothing gets full.</param>
    public void ShowState(bool waits, float progress)
    {
        _toggle.SetNotify(waits);
        _progress.fillAmount = progress;
        _progress.Show(progress >= 0);
    }
}
