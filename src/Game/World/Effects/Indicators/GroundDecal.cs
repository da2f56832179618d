using System.Numerics;

namespace Game;

/// <summary>A mark that projectors below its object throw on the ground.</summary>
public abstract partial class GroundDecal : Component
{
    private static readonly PropertyId s_fill = "_Fill";

    [Authored] private float progress;
    [Authored] private float scale = 7;
    [Authored] private float width;

    private readonly List<Projector> _projectors = [];

    public abstract DecalScaling Scaling { get; }

    /// <summary>How far the mark is filled, 0 to 1.</summary>
    public float Progress
    {
        get => progress;
        set
        {
            progress = value;
            OnValueChanged();
        }
    }

    /// <summary>The diameter, or a line's length.</summary>
    public float Scale
    {
        get => scale;
        set
        {
            scale = value;
            OnValueChanged();
        }
    }

    /// <summary>How wide a line is.</summary>
    public float Width
    {
        get => width;
        set
        {
            width = value;
            OnValueChanged();
        }
    }

    public IReadOnlyList<Projector> Projectors => _projectors;

    /// <summary>Gives each projector a material of its own, so that marks of one kind may differ.</summary>
    public virtual void Initialize()
    {
        Owner.GetComponentsInChildren(_projectors, includeInactive: true);
        foreach (var projector in _projectors)
            if (projector.Material) projector.Material = new Material(projector.Material);
    }

    public virtual void OnValueChanged()
    {
        foreach (var projector in _projectors)
        {
            if (Scaling == DecalScaling.None) break;
            projector.AspectRatio = Scaling == DecalScaling.LengthOnly && scale > 0 ? width / scale : 1;
            projector.OrthographicSize = scale * 0.5f;
        }
        SetShaderFloat(s_fill, progress);
    }

    public virtual void OnShow() { }

    public virtual void OnHide() { }

    public void SetShaderFloat(PropertyId name, float value)
    {
        foreach (var projector in _projectors)
            if (projector.Material.Live() is { } material && material.Has(name)) material.Set(name, value);
    }

    protected void ShowProjectors(bool isShown)
    {
        foreach (var projector in _projectors) projector.Enabled = isShown;
    }

    protected override void OnCreated() => Initialize();

    protected override void OnDestroyed()
    {
        foreach (var projector in _projectors) EngineObject.Destroy(projector.Material);
    }
}
