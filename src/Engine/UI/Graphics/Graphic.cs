using Maths;

namespace Engine.UI;

/// <summary>Base of what a canvas draws. Its triangles are made anew only after it changed.</summary>
public abstract partial class Graphic : UIComponent
{
    private Color _color = Color.White;
    private Material? _material;
    private bool _hitTarget = true;
    private bool _maskable = true;
    private Color _fade = Color.White;
    private Shape? _shape;
    private bool _stale = true;
    private int _pagesSeen;

    public Color Color
    {
        get => _color;
        set => Repaint(ref _color, value);
    }

    /// <summary>Replaces the canvas's own way of drawing.</summary>
    public Material? Material
    {
        get => _material.Live();
        set => Repaint(ref _material, value);
    }

    /// <summary>Takes taps, whether it can be seen or not.</summary>
    public bool HitTarget
    {
        get => _hitTarget;
        set => Redraw(ref _hitTarget, value);
    }

    /// <summary>False shows it beyond the masks above it too.</summary>
    public bool Maskable
    {
        get => _maskable;
        set => Redraw(ref _maskable, value);
    }

    /// <summary>Multiplies the colour, so that states of controls can tint what is coloured already.</summary>
    public Color FadeColor
    {
        get => _fade;
        set => Redraw(ref _fade, value);
    }

    /// <summary>Lets <see cref="FadeColor"/> glide to a colour; 0 seconds reach it at once.</summary>
    public void CrossFade(Color color, float seconds, bool unscaled = true, bool withAlpha = true)
    {
        if (!withAlpha) color = color.WithAlpha(_fade.A);
        Host.Current.Layout.Fades.Begin(this, color, seconds, unscaled);
    }

    /// <summary>Has the graphic painted anew before the next drawing.</summary>
    public void Repaint()
    {
        _stale = true;
        Redraw();
    }

    /// <summary>The canvas that drew it last.</summary>
    internal Canvas? DrawnBy { get; set; }

    private protected void Redraw() => DrawnBy.Live()?.MarkChanged();

    /// <summary>Sets a field that the triangles depend on.</summary>
    private protected void Repaint<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Repaint();
    }

    /// <summary>Sets a field that only matters when the canvas joins the triangles.</summary>
    private void Redraw<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }

    /// <summary>Adds the triangles, in the rectangle's own space.</summary>
    protected abstract void Paint(Shape shape);

    /// <summary>Whether a point of the own space, already known to lie in the rectangle, is hit.</summary>
    protected internal virtual bool Hits(System.Numerics.Vector2 local) => true;

    /// <summary>True when what was painted no longer suits so many pixels to a unit.</summary>
    private protected virtual bool Outdated(float pixelsPerUnit) => false;

    /// <summary>Hears, before painting, how many pixels a unit has.</summary>
    private protected virtual void Prepare(float pixelsPerUnit) { }

    /// <summary>True when the origin has to fall on a whole pixel for a sharp picture.</summary>
    internal virtual bool Snaps => false;

    internal Shape GetShape(float pixelsPerUnit)
    {
        var pages = Host.Current.Layout.Glyphs.Generation;
        if (!_stale && _shape is not null && _pagesSeen == pages && !Outdated(pixelsPerUnit)) return _shape;
        _stale = false;
        _pagesSeen = pages;
        _shape ??= new Shape();
        _shape.Clear();
        Prepare(pixelsPerUnit);
        Paint(_shape);
        foreach (var component in Owner.Components)
            if (component is Outline { Enabled: true, Gone: false } outline) outline.AddTo(_shape);
        return _shape;
    }

    protected override void OnSizeChanged() => Repaint();

    protected override void OnEnabled() => Canvas.MarkAbove(Transform);

    protected override void OnDisabled()
    {
        Canvas.MarkAbove(Transform);
        DrawnBy = null;
    }
}
