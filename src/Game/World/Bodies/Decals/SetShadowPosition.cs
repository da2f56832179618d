using System.Numerics;

namespace Game;

/// <summary>Keeps a flat shadow on the ground below a foot, fainter the higher the foot is.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class SetShadowPosition : Component
{
    /// <summary>Up to here a foot counts as standing.</summary>
    private const float StandingHeight = 2;

    private static readonly PropertyId s_lift = "_HeightAdd";

    public Transform? foot;

    /// <summary>Where the ground lies.</summary>
    public float height;

    public float heightScale = 1;

    private Material? _mat;

    public void UpdatePosition()
    {
        if (foot == null) return;
        var place = foot.Position;
        Transform.SetPositionAndRotation(place with { Y = height }, Rotation.FromEuler(90, 0));
        _mat.Live()?.Set(s_lift, MathF.Max(place.Y - height - StandingHeight, 0) * heightScale);
    }

    protected override void OnStarted()
    {
        if (foot == null) return;
        _mat = GetComponent<MeshRenderer>().Live()?.Material;
        UpdatePosition();
        Log.Error($"{Name}: levels no longer tell the height of their ground; find it while the game runs.");
    }

    protected override void OnFrame() => UpdatePosition();
}
