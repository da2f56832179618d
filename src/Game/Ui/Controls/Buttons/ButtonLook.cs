using Engine.UI;

namespace Game;

/// <summary>Gives a button the colours of its kind.</summary>
public sealed partial class ButtonLook : UIComponent
{
    [Authored] private Image _surface = null!;

    /// <summary>The texts and signs on it.</summary>
    [Authored] private Graphic[] _signs = [];

    /// <summary>By <see cref="ButtonKind"/>, as the colours.</summary>
    [Authored] private Sprite[] _surfaces = [];
    [Authored] private Color[] _colors = [];
    [Authored] private ButtonKind _kind;

    public ButtonKind Kind
    {
        get => _kind;
        set
        {
            _kind = value;
            Show();
        }
    }

    protected override void OnCreated() => Show();

    private void Show()
    {
        _surface.Sprite = _surfaces[(int)_kind];
        foreach (var sign in _signs) sign.Color = _colors[(int)_kind];
    }
}
