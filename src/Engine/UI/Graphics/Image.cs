using System.Numerics;

namespace Engine.UI;

/// <summary>
/// Shows a sprite, or a plain coloured rectangle without one. Sprites with a border are stretched like a frame; a fill shows only a
/// part, for gauges and cool-downs.
/// </summary>
public partial class Image : Graphic, ILayoutWish
{
    private Sprite? _sprite;
    private Sprite? _overrideSprite;
    private FillKind _fill;
    private float _fillAmount = 1;
    private bool _keepAspect;
    private bool _tiled;
    private float _borderScale = 1;

    public Sprite? Sprite
    {
        get => _sprite.Live();
        set => Show(ref _sprite, value);
    }

    /// <summary>Shown instead of the sprite while it is set.</summary>
    public Sprite? OverrideSprite
    {
        get => _overrideSprite.Live();
        set => Show(ref _overrideSprite, value);
    }

    public FillKind Fill
    {
        get => _fill;
        set => Repaint(ref _fill, value);
    }

    /// <summary>The share of the image that shows, 0 to 1.</summary>
    public float FillAmount
    {
        get => _fillAmount;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_fillAmount == value) return;
            _fillAmount = value;
            if (_fill != FillKind.None) Repaint();
        }
    }

    /// <summary>Fits the sprite into the rectangle without stretching it out of shape.</summary>
    public bool KeepAspect
    {
        get => _keepAspect;
        set => Repaint(ref _keepAspect, value);
    }

    /// <summary>Repeats the sprite in its own size instead of stretching it.</summary>
    public bool Tiled
    {
        get => _tiled;
        set => Repaint(ref _tiled, value);
    }

    /// <summary>Makes the border wider or narrower than the sprite has it.</summary>
    public float BorderScale
    {
        get => _borderScale;
        set => Repaint(ref _borderScale, value);
    }

    private Sprite? Shown => OverrideSprite ?? Sprite;

    /// <summary>The room that the sprite asks for; a frame fits around anything that is larger than its border.</summary>
    private Vector2 Wanted => Shown switch
    {
        null => Vector2.Zero,
        { Border: var border, Density: var density } when border != default => new Vector2(border.X + border.Z, border.Y + border.W) / density,
        { Size: var size } => size,
    };

    /// <summary>Makes the rectangle as large as the sprite.</summary>
    public void SetNativeSize()
    {
        if (Shown is { } sprite) Rect.SetSize(sprite.Size);
    }

    Wish ILayoutWish.GetWish(int axis) => new(0, Wanted[axis]);

    protected override void Paint(Shape shape) =>
        ImagePainter.Paint(shape, Shown, Rect.Min, Rect.Max, this, Color.ToBytes());

    private void Show(ref Sprite? field, Sprite? sprite)
    {
        var wanted = Wanted;
        Repaint(ref field, sprite);
        if (Wanted != wanted && ActiveAndEnabled) Host.Current.Layout.MarkAbove(Rect);
    }
}
