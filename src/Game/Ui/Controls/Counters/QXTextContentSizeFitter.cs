using Engine.UI;

namespace Game;

/// <summary>Makes the rectangle of the label beside it as large as its text.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class QXTextContentSizeFitter : UIComponent
{
    [Authored] private FitterType _fitterType;
    private TextGraphic? _target;

    [Flags]
    public enum FitterType
    {
        None = 0,
        Horizontal = 1,
        Vertical = 2,
        Both = 3,
    }

    protected override void OnCreated() => _target = GetComponent<TextGraphic>();

    protected override void OnLateFrame()
    {
        if (_target == null) return;
        if ((_fitterType & FitterType.Horizontal) != 0) Rect.SetWidth(_target.PreferredWidth);
        // The height depends on where lines break, so it comes after the width.
        if ((_fitterType & FitterType.Vertical) != 0) Rect.SetHeight(_target.PreferredHeight);
    }
}
