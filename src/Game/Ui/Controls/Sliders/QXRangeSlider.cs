using Engine.UI;

namespace Game;

/// <summary>
/// Picks a range of whole numbers with two thumbs on the track that it stands on. A thumb may be dragged past the other; the left one
/// is always the lower end. Set the limits, then call <see cref="Init"/>, then set the range.
/// </summary>
public sealed partial class QXRangeSlider : UIComponent
{
    public int _minLimitValue;
    public int _maxLimitValue = 10;

    [Authored] private Rect _thumb1 = null!;
    [Authored] private Rect _thumb2 = null!;

    /// <summary>The bar between the thumbs.</summary>
    [Authored] private Rect _guage = null!;
    private float[] _thumbPosition = [];
    private Rect? _dragThumb;

    /// <summary>Where a thumb stands for each value, counted from the track's left edge.</summary>
    public IReadOnlyList<float> ThumbPosition => _thumbPosition;

    /// <summary>The way from one value to the next.</summary>
    public float UnitWidth { get; private set; }

    /// <summary>A value beyond the limits throws.</summary>
    public int MinValue
    {
        get => ValueAt(LeftThumb.AnchoredPosition.X);
        set => Move(LeftThumb, _thumbPosition[value - _minLimitValue]);
    }

    /// <inheritdoc cref="MinValue"/>
    public int MaxValue
    {
        get => ValueAt(RightThumb.AnchoredPosition.X);
        set => Move(RightThumb, _thumbPosition[value - _minLimitValue]);
    }

    private Rect LeftThumb => _thumb1!.AnchoredPosition.X < _thumb2!.AnchoredPosition.X ? _thumb1 : _thumb2;

    private Rect RightThumb => _thumb1!.AnchoredPosition.X > _thumb2!.AnchoredPosition.X ? _thumb1 : _thumb2;

    /// <summary>Lays the slider out for its limits; the range is the whole span then.</summary>
    public void Init()
    {
        if (_guage == null || _thumb1 == null || _thumb2 == null) return;
        var steps = Math.Max(_maxLimitValue - _minLimitValue, 0);
        UnitWidth = steps == 0 ? 0 : Rect.Width / steps;
        _thumbPosition = new float[steps + 1];
        for (var i = 0; i <= steps; i++) _thumbPosition[i] = UnitWidth * i;

        Utility.SetEvent(Owner, PointerKind.Down, OnTrackDown);
        _guage.Pivot = new(0, 0.5f);
        var height = _guage.Height;
        _guage.SetAnchors(new(0, 0.5f), new(0, 0.5f));
        _guage.SetHeight(height);
        Prepare(_thumb1);
        Prepare(_thumb2);
        _thumb1.AnchoredPosition = default;
        Move(_thumb2, Rect.Width);
    }

    protected override void OnCreated() => Init();

    private void Prepare(Rect thumb)
    {
        thumb.Pivot = new(0.5f, 0.5f);
        thumb.SetAnchors(new(0, 0.5f), new(0, 0.5f));
        Utility.SetEvent(thumb.Owner, PointerKind.BeginDrag, _ => _dragThumb = thumb);
        Utility.SetEvent(thumb.Owner, PointerKind.Drag, pointer => Drag(thumb, pointer, snap: false));
        Utility.SetEvent(thumb.Owner, PointerKind.EndDrag, pointer => Drag(thumb, pointer, snap: true));
    }

    private void OnTrackDown(PointerEvent pointer)
    {
        if (!TryFind(pointer, out var x)) return;
        var value = ValueAt(x);
        if (Math.Abs(MinValue - value) < Math.Abs(MaxValue - value)) MinValue = value;
        else MaxValue = value;
    }

    private void Drag(Rect thumb, PointerEvent pointer, bool snap)
    {
        if (_dragThumb != thumb || !TryFind(pointer, out var x)) return;
        x = Math.Clamp(x, 0, Rect.Width);
        Move(thumb, snap ? _thumbPosition[Nearest(x)] : x);
        if (snap) _dragThumb = null;
    }

    private bool TryFind(PointerEvent pointer, out float x)
    {
        var found = Rect.TryToLocal(pointer.Position, pointer.PressCamera, out var local);
        x = local.X - Rect.Min.X;
        return found;
    }

    private void Move(Rect thumb, float x)
    {
        thumb.SetAnchoredPositionX(x);
        var left = LeftThumb.AnchoredPosition.X;
        _guage!.AnchoredPosition = new(left, 0);
        _guage.SetWidth(RightThumb.AnchoredPosition.X - left);
    }

    private int ValueAt(float x) => Nearest(x) + _minLimitValue;

    /// <summary>Of two positions equally near, the lower one.</summary>
    private int Nearest(float x)
    {
        var nearest = 0;
        for (var i = 1; i < _thumbPosition.Length; i++)
            if (MathF.Abs(_thumbPosition[i] - x) < MathF.Abs(_thumbPosition[nearest] - x)) nearest = i;
        return nearest;
    }
}
