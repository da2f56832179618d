/*
 * Draws a raw image with a material of its own, whose hole takes its centre, radius and colour
 * from the fields here. EnsureMaterial makes the material once, as soon as a shader is named, and
 * Write fills it. From then on each frame compares the fields with _written, the values last sent,
 * and writes again only after a change.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A curtain with a round hole around what matters.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UI_ImageHole : RawImage
{
    private static readonly PropertyId s_x = "_HoleCenterX";
    private static readonly PropertyId s_y = "_HoleCenterY";
    private static readonly PropertyId s_radius = "_HoleRadius";
    private static readonly PropertyId s_color = "_HoleColor";

    /// <summary>Empty leaves the curtain whole.</summary>
    [Authored] private string _holeShader = "Hole";

    /// <summary>As a fraction of the image, from the bottom left.</summary>
    [Authored] private Vector2 _center = new(0.5f);
    [Authored] private float _radius = 0.2f;
    [Authored] private Color _holeColor = new(1, 1, 1, 0.2f);
    private Material? _imageMaterial;
    private (Vector2, float, Color) _written;

    public void EnsureMaterial()
    {
        if (_imageMaterial || _holeShader.Length == 0) return;
        // Made once and kept, so a later change of _holeShader does not replace it.
        Material = _imageMaterial = new Material(_holeShader);
        Write();
    }

    public void UpdateMaterialParameter()
    {
        if (_imageMaterial && _written != (_center, _radius, _holeColor)) Write();
    }

    protected override void OnCreated() => EnsureMaterial();

    protected override void OnFrame()
    {
        EnsureMaterial();
        UpdateMaterialParameter();
    }

    protected override void OnDestroyed()
    {
        // The image lets go of the material before it is destroyed, so that it is not left holding
        // a dead one.
        Material = null;
        DestroyNow(_imageMaterial);
    }

    private void Write()
    {
        _written = (_center, _radius, _holeColor);
        _imageMaterial!.Set(s_x, _center.X);
        _imageMaterial.Set(s_y, _center.Y);
        _imageMaterial.Set(s_radius, _radius);
        _imageMaterial.Set(s_color, _holeColor);
        Repaint();
    }
}
