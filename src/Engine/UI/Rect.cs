using System.Numerics;

namespace Engine.UI;

/// <summary>
/// A transform with a size, placed relative to its parent's rectangle: anchors are the parent's fractions it hangs on, the pivot
/// is its own point that is placed there. Position and size follow at once when the parent's size changes.
/// </summary>
public sealed partial class Rect : Transform
{
    private Vector2 _anchorMin = new(0.5f);
    private Vector2 _anchorMax = new(0.5f);
    private Vector2 _pivot = new(0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _sizeDelta = new(100);
    private Vector2 _size = new(100);
    private bool _placing;
    private (Vector2, Vector3, Quaternion, float) _driven;
    private int _drivenRevision;

    /// <summary>The parent's fraction, from the bottom left, that the lower left corner follows.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set
        {
            if (_anchorMin == value) return;
            _anchorMin = value;
            Place();
        }
    }

    /// <summary>The parent's fraction that the upper right corner follows.</summary>
    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set
        {
            if (_anchorMax == value) return;
            _anchorMax = value;
            Place();
        }
    }

    /// <summary>The fraction of the own size that lies at the position; turning and scaling happen about it.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            if (_pivot == value) return;
            _pivot = value;
            Place();
            PlaceChildren();
            HearSize();
        }
    }

    /// <summary>The pivot's place relative to the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set
        {
            if (_anchoredPosition == value) return;
            _anchoredPosition = value;
            Place();
        }
    }

    public Vector3 AnchoredPosition3D
    {
        get => new(_anchoredPosition, LocalPosition.Z);
        set
        {
            AnchoredPosition = new Vector2(value.X, value.Y);
            if (LocalPosition.Z != value.Z) LocalPosition = LocalPosition with { Z = value.Z };
        }
    }

    /// <summary>What the size adds to the distance between the anchors; the whole size when they coincide.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set
        {
            if (_sizeDelta == value) return;
            _sizeDelta = value;
            Place();
        }
    }

    /// <summary>The lower left corner relative to the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchoredPosition - _sizeDelta * _pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner relative to the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _anchoredPosition + _sizeDelta * (Vector2.One - _pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>True while the layout system has this rectangle on its list.</summary>
    internal bool LayoutMarked { get; set; }

    public Vector2 Size => _size;

    public float Width => _size.X;

    public float Height => _size.Y;

    /// <summary>The lower left corner in the own space.</summary>
    public Vector2 Min => -_pivot * _size;

    /// <summary>The upper right corner in the own space.</summary>
    public Vector2 Max => (Vector2.One - _pivot) * _size;

    public Vector2 Center => (new Vector2(0.5f) - _pivot) * _size;

    /// <summary>Makes an object below this one and answers its component.</summary>
    public T Add<T>(string name = "") where T : Component, new()
    {
        var child = new SceneObject(name, this) { Layer = Owner.Layer };
        child.AddComponent<Rect>();
        return typeof(T) == typeof(Rect) ? (T)(Component)child.Transform : child.AddComponent<T>();
    }

    /// <summary>Fills the parent, less a margin on each side.</summary>
    public Rect Stretch(float margin = 0)
    {
        SetAnchors(Vector2.Zero, Vector2.One);
        SetOffsets(new Vector2(margin), new Vector2(-margin));
        return this;
    }

    public void SetAnchors(Vector2 min, Vector2 max)
    {
        _anchorMin = min;
        _anchorMax = max;
        Place();
    }

    /// <summary>Makes the size so large, whatever the anchors are.</summary>
    public void SetSize(Vector2 size) => SizeDelta = size - ParentSize * (_anchorMax - _anchorMin);

    public void SetWidth(float width) => SetSize(_size with { X = width });

    public void SetHeight(float height) => SetSize(_size with { Y = height });

    /// <summary>Sets all at once, so that children are placed once.</summary>
    internal void Set(Vector2 anchorMin, Vector2 anchorMax, Vector2 sizeDelta, Vector2 anchoredPosition)
    {
        (_anchorMin, _anchorMax, _sizeDelta, _anchoredPosition) = (anchorMin, anchorMax, sizeDelta, anchoredPosition);
        Place();
    }

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        _sizeDelta = max - min;
        _anchoredPosition = min + _sizeDelta * _pivot;
        Place();
    }

    private Vector2 ParentSize => Parent is Rect parent ? parent._size : Vector2.Zero;

    /// <summary>The point of the parent's space that the anchored position counts from.</summary>
    private Vector2 Reference =>
        Parent is Rect parent ? parent.Min + parent._size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot) : Vector2.Zero;

    /// <summary>Works out size and local position from anchors, offsets and the parent.</summary>
    internal void Place()
    {
        var position = new Vector3(Reference + _anchoredPosition, LocalPosition.Z);
        if (position != LocalPosition)
        {
            _placing = true;
            LocalPosition = position;
            _placing = false;
        }
        var size = ParentSize * (_anchorMax - _anchorMin) + _sizeDelta;
        if (size == _size) return;
        _size = size;
        PlaceChildren();
        HearSize();
        if (Parent is Rect parent) parent.HearChildren(resized: true);
    }

    /// <summary>Puts the topmost rectangle of a canvas onto its screen.</summary>
    internal void Drive(Vector2 size, Vector3 position, Quaternion rotation, float scale)
    {
        if (_driven == (size, position, rotation, scale) && _drivenRevision == Revision) return;
        _driven = (size, position, rotation, scale);
        _anchorMin = _anchorMax = _pivot = new Vector2(0.5f);
        SizeDelta = size;
        Position = position;
        WorldRotation = rotation;
        LocalScale = new Vector3(scale / (Parent?.WorldScale.X ?? 1));
        _drivenRevision = Revision;
    }

    private void HearSize()
    {
        if (Gone) return;
        foreach (var component in Owner.Components)
            if (component is UIComponent part) part.HearSize();
    }

    private void PlaceChildren()
    {
        foreach (var child in Children)
            if (child is Rect rect) rect.Place();
    }

    private protected override void OnPositionSet()
    {
        if (!_placing) _anchoredPosition = new Vector2(LocalPosition.X, LocalPosition.Y) - Reference;
    }

    private protected override void OnParentSet() => Place();

    private protected override void OnChildrenChanged()
    {
        Canvas.MarkAbove(this);
        HearChildren(resized: false);
    }

    protected override void OnEnabled() => HearActivity();

    protected override void OnDisabled() => HearActivity();

    private void HearActivity()
    {
        if (Parent is Rect { Gone: false } parent) parent.HearChildren(resized: false);
    }

    /// <summary>Tells the components that children came, went, changed places, activity or size.</summary>
    internal void HearChildren(bool resized)
    {
        if (Gone) return;
        foreach (var component in Owner.Components)
            if (component is UIComponent part) part.HearChildren(resized);
    }
}
