using Engine.UI;

namespace Game;

/// <summary>Marks or colours beside each other. The buttons at its ends move it as long as they are held.</summary>
public sealed partial class EmblemStrip : UIComponent
{
    /// <summary>Whole lengths a second.</summary>
    private const float Speed = 4;

    [Authored] private ScrollView _scrollRect = null!;
    [Authored] private Rect _list = null!;
    [Authored] private QXButton _prevBtn = null!;
    [Authored] private QXButton _nextBtn = null!;

    private int _count;

    /// <summary>Where the strip comes to rest after a button has moved it.</summary>
    private float? _goal;

    private float Step => _list.GetChild(0).GetComponent<Rect>()!.Size.X + _list.GetComponent<HorizontalLayout>()!.Spacing;

    /// <summary>How much of its length is out of sight.</summary>
    private float Hidden => Step * _count - _scrollRect.Viewport.Size.X;

    public void Show(int count, int selected, Action<EmblemSlot, int> draw, Action<int> onSelect)
    {
        _count = count;
        using var slots = new PooledRows<EmblemSlot>(_list);
        for (var i = 0; i < count; i++)
        {
            var (slot, index) = (slots.Next(), i);
            draw(slot, i);
            slot.SetSelected(i == selected);
            slot.OnChosen = () => onSelect(index);
        }
    }

    /// <summary>Brings one of them into the middle, as far as the strip goes.</summary>
    public void Centre(int index)
    {
        var slot = _list.GetChild(0).GetComponent<Rect>()!.Size.X;
        _goal = null;
        _scrollRect.HorizontalPosition = PositionOf(MathF.Round(index + (slot - _scrollRect.Viewport.Size.X) / 2 / Step));
    }

    protected override void OnFrame()
    {
        var direction = _prevBtn.IsPointerPressed ? -1 : _nextBtn.IsPointerPressed ? 1 : 0;
        var position = _scrollRect.HorizontalPosition;
        if (direction != 0) _goal = PositionOf(MathF.Round(position * Hidden / Step + direction * 0.51f));
        if (_goal is not { } goal) return;
        var way = Speed * Clock.UnscaledDelta;
        _scrollRect.HorizontalPosition = position + Math.Clamp(goal - position, -way, way);
        if (Math.Abs(goal - position) <= way) _goal = null;
    }

    /// <summary>Where the first one in sight is this one, and whole.</summary>
    private float PositionOf(float first) => Hidden > 0 ? Math.Clamp(first * Step / Hidden, 0, 1) : 0;
}
