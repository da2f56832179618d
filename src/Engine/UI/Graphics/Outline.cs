using System.Numerics;
using Maths;

namespace Engine.UI;

/// <summary>Draws the graphics of its object with an edge, or a shadow to one side.</summary>
public sealed partial class Outline : UIComponent
{
    private Color _effectColor = new(0, 0, 0, 0.5f);
    private Vector2 _distance = new(1, -1);
    private bool _shadow;

    public Color EffectColor
    {
        get => _effectColor;
        set
        {
            _effectColor = value;
            Repaint();
        }
    }

    /// <summary>How far the edge reaches, or where the shadow falls.</summary>
    public Vector2 Distance
    {
        get => _distance;
        set
        {
            _distance = value;
            Repaint();
        }
    }

    /// <summary>One copy at the distance instead of an edge all around.</summary>
    public bool Shadow
    {
        get => _shadow;
        set
        {
            _shadow = value;
            Repaint();
        }
    }

    internal void AddTo(Shape shape)
    {
        var color = _effectColor.ToBytes();
        if (_shadow)
        {
            shape.AddBeneath([_distance], color);
            return;
        }
        var (x, y) = (_distance.X, _distance.Y);
        var (a, b) = (x * 0.7f, y * 0.7f);
        shape.AddBeneath([new(x, 0), new(-x, 0), new(0, y), new(0, -y), new(a, b), new(a, -b), new(-a, b), new(-a, -b)], color);
    }

    protected override void OnEnabled() => Repaint();

    protected override void OnDisabled() => Repaint();

    private void Repaint()
    {
        foreach (var component in Owner.Components)
            if (component is Graphic graphic) graphic.Repaint();
    }
}
