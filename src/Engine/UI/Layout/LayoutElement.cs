using System.Numerics;

namespace Engine.UI;

/// <summary>Overrules what its object asks of the layout above it. Negative values leave the object's own wish.</summary>
public sealed partial class LayoutElement : UIComponent
{
    private Vector2 _min = new(-1);
    private Vector2 _preferred = new(-1);
    private Vector2 _grow = new(-1);
    private bool _ignored;

    public Vector2 Min
    {
        get => _min;
        set
        {
            _min = value;
            Mark();
        }
    }

    public Vector2 Preferred
    {
        get => _preferred;
        set
        {
            _preferred = value;
            Mark();
        }
    }

    /// <summary>The share of left-over room that the object takes.</summary>
    public Vector2 Grow
    {
        get => _grow;
        set
        {
            _grow = value;
            Mark();
        }
    }

    /// <summary>Leaves the object where it is.</summary>
    public bool Ignored
    {
        get => _ignored;
        set
        {
            _ignored = value;
            Mark();
        }
    }

    internal Wish Overrule(Wish wish, int axis)
    {
        var min = _min[axis] < 0 ? wish.Min : _min[axis];
        var preferred = _preferred[axis] < 0 ? wish.Preferred : _preferred[axis];
        return new Wish(min, MathF.Max(min, preferred), _grow[axis] < 0 ? wish.Grow : _grow[axis]);
    }

    protected override void OnEnabled() => Mark();

    protected override void OnDisabled() => Mark();

    private void Mark() => Host.Current.Layout.MarkAbove(Rect);
}
