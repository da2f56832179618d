/*
 * Places the object at a weighted point between two targets plus an offset. The fields hold the
 * targets and positions last seen, and the placing works from these, so IsChanged must refresh
 * them first.
 */
using System.Numerics;

namespace Game;

/// <summary>Holds the object between two points: at 1 it is at the first one. With one of them, between where it was and that one.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class TwoPointConstraint : OffsetConstraint
{
    public Transform? TargetA;
    public Transform? TargetB;

    private Transform? _targetA;
    private Transform? _targetB;
    private Vector3 _targetAPos;
    private Vector3 _targetBPos;
    private Vector3 _prevPos;
    private Vector3 _originalPos;

    protected override bool HasTarget => TargetA || TargetB;

    /// <summary>
    /// With Weight 0.25, A at x = 10 and B at x = 2, x is 2 + 8 * 0.25 = 4.
    /// </summary>
    private Vector3 Between => (TargetA.Live() is not null, TargetB.Live() is not null) switch
    {
        (true, true) => Vectors.Lerp(_targetBPos, _targetAPos, Weight),
        (true, false) => Vectors.Lerp(_originalPos, _targetAPos, Weight),
        (false, true) => Vectors.Lerp(_originalPos, _targetBPos, Weight),
        _ => Vector3.Zero,
    };

    public override void UpdateConstraint()
    {
        if (_targetA || _targetB) _prevPos = Transform.Position = Between + Offset;
    }

    protected override void Begin()
    {
        base.Begin();
        _originalPos = _prevPos = Transform.Position;
        // Called only to fill the remembered targets and positions; the result is not needed.
        IsChanged();
    }

    /// <summary>
    /// The single | runs all four comparisons; || would stop at the first change and leave later
    /// fields stale. A missing target keeps its last position.
    /// </summary>
    protected override bool IsChanged() => IsNew(ref _targetA, TargetA) | IsNew(ref _targetB, TargetB)
        | IsNew(ref _targetAPos, TargetA.Live()?.Position ?? _targetAPos) | IsNew(ref _targetBPos, TargetB.Live()?.Position ?? _targetBPos);

    protected override Vector3? FindOffset() => IsNew(ref _prevPos, Transform.Position) ? _prevPos - Between : null;
}
