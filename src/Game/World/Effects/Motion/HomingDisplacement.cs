using System.Numerics;

namespace Game;

/// <summary>Flies to somebody and is gone: gold and things that a player picks up.</summary>
public sealed partial class HomingDisplacement : Component
{
    private const float Near = 0.3f;

    /// <summary>How far it comes with each frame, over its first second.</summary>
    public Curve Curve = Curve.Linear;
    public float _curveValueToDistRate = 0.55f;

    private float _proceed;
    private Transform? _target;

    /// <summary>Called once, with the object that has arrived.</summary>
    public Action<SceneObject>? OnArrive { get; set; }

    public void Init(Transform? target) => (_target, _proceed) = (target, 0);

    protected override void OnFrame()
    {
        if (_target == null) return;
        var way = _target.Position + Vector3.UnitY - Transform.Position;
        var distance = way.Length();
        if (_proceed > 0.5f && distance < Near)
        {
            var arrived = OnArrive;
            OnArrive = null;
            arrived?.Invoke(Owner);
            if (GetComponent<RecycleObject>() is { } pooled) pooled.Destroy(false);
            else EngineObject.Destroy(Owner);
            return;
        }
        var step = Curve.At(_proceed) * _curveValueToDistRate;
        if (distance > 0) Transform.Position += way * Math.Clamp(step / distance, 0, 1);
        _proceed = MathF.Min(_proceed + Clock.Delta, 1);
    }
}
