using Engine.UI;

namespace Game;

/// <summary>A tab or switch: shows one set of objects while it is on and another while it is off. Its owner may refuse a click.</summary>
public partial class QXToggle : Toggle
{
    [Authored] private List<SceneObject> _onObjectList = [];
    [Authored] private List<SceneObject> _offObjectList = [];
    [Authored] private List<TextGraphic> _textList = [];
    [Authored] private List<Image> _imageList = [];
    [Authored] private SceneObject? _notifyDot;

    /// <summary>The state that the objects show.</summary>
    private bool _lastIsOn;

    /// <summary>Asked before a click switches the toggle on.</summary>
    public Func<Toggle, bool>? checkSelectedToggle { get; set; }

    /// <summary>Asked before every click.</summary>
    public Func<Toggle, bool>? onPrePointerClick { get; set; }

    /// <summary>Hears the state, and whether to glide to it, after the objects show it.</summary>
    public Action<bool, bool>? onUpdateStatus { get; set; }

    /// <summary>Shows a changed state now; otherwise it shows at the end of the frame, gliding.</summary>
    public void UpdateStatus(bool isAnimated)
    {
        if (_lastIsOn != IsOn) ShowStatus(isAnimated);
    }

    public void SetText(string text)
    {
        foreach (var label in _textList)
            if (label) label.Text = text;
    }

    public void SetIcon(Sprite? sprite)
    {
        foreach (var image in _imageList)
            if (image) image.Sprite = sprite;
    }

    public void SetNotify(bool visible) => _notifyDot.Show(visible);

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (!ActiveAndEnabled || !IsInteractable) return;
        if (!IsOn && checkSelectedToggle?.Invoke(this) == false) return;
        if (onPrePointerClick?.Invoke(this) == false) return;
        base.OnPointerClick(pointer);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowStatus(isAnimated: false);
    }

    protected override void OnLateFrame() => UpdateStatus(isAnimated: true);

    private void ShowStatus(bool isAnimated)
    {
        _lastIsOn = IsOn;
        foreach (var item in _onObjectList) item.Show(_lastIsOn);
        foreach (var item in _offObjectList) item.Show(!_lastIsOn);
        onUpdateStatus?.Invoke(_lastIsOn, isAnimated);
    }
}
