using Engine.UI;

namespace Game;

/// <summary>Leads to a kind of events, or to one of them.</summary>
public sealed partial class EventTab : Component
{
    [Authored] private QXToggle _toggle = null!;
    [Authored] private Image? _icon;
    [Authored] private TextGraphic _label = null!;
    [Authored] private SceneObject _dot = null!;

    /// <summary>The event, or the first one of the kind.</summary>
    public EventId EventId { get; private set; }

    public bool HasDot => _dot.Active;

    public void Fill(string text, EventId eventId, Action choose)
    {
        EventId = eventId;
        _label.Text = text;
        _toggle.SetSilently(false);
        _toggle.OnValueChanged.Set(isOn =>
        {
            if (isOn) choose();
        });
        Owner.SetActive(true);
    }

    public void SetIcon(Sprite icon)
    {
        if (_icon) _icon.Sprite = icon;
    }

    public void TurnOn()
    {
        if (!_toggle.IsOn) _toggle.IsOn = true;
        _toggle.UpdateStatus(true);
    }

    /// <summary>Leaves none of the tabs beside it on, nor itself.</summary>
    public void TurnGroupOff() => _toggle.Group?.TurnAllOff();

    public void ShowDot(bool isShown) => _dot.SetActive(isShown);
}
