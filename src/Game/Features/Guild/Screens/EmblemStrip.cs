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
        var (slot, space, view) = (_list.GetChild(0).GetComponent<Rect>()!.Size.X, _list.GetComponent<HorizontalLayout>()!.Spacing, _scrollRect.Viewport.Size.X);
        var hidden = (slot + space) * _count - view;
        _scrollRect.HorizontalPosition = hidden > 0 ? Math.Clamp(((slot + space) * index + slot / 2 - view / 2) / hidden, 0, 1) : 0;
    }

    protected override void OnFrame()
    {
        if (_prevBtn.IsPointerPressed) Move(-1);
        else if (_nextBtn.IsPointerPressed) Move(1);
    }

    private void Move(int direction) => _scrollRect.HorizontalPosition = Math.Clamp(_scrollRect.HorizontalPosition + direction * Speed * Clock.UnscaledDelta, 0, 1);
}
