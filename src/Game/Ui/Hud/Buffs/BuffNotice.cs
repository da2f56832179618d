using Engine.UI;

namespace Game;

/// <summary>Names one new buff.</summary>
public sealed partial class BuffNotice : UIComponent
{
    private const string Ellipsis = "…";

    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private Image _image = null!;
    [Authored] private TextGraphic _text = null!;

    /// <summary>Seconds for which it has been seen.</summary>
    private float _age;

    /// <summary>0 for none.</summary>
    public int GroupId { get; set; }

    /// <summary>0 while nothing is named.</summary>
    public int BuffId { get; set; }

    public void Show(Sprite? icon, string name, Color color)
    {
        _age = 0;
        Owner.SetActive(true);
        Transform.SetAsFirstSibling();
        _canvasGroup.Alpha = 1;
        _image.Sprite = icon;
        Utility.SetEllipsisText(_text, name, 0, Ellipsis);
        _text.Color = color;
    }

    /// <summary>False once it is not seen any more.</summary>
    public bool GrowOlder(float seconds, float life)
    {
        if (!Owner.ActiveSelf) return false;
        _age += seconds;
        if (_age < life) return true;
        Clear();
        return false;
    }

    public void Clear()
    {
        GroupId = BuffId = 0;
        Owner.SetActive(false);
    }
}
