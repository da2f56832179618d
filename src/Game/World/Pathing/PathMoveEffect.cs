using System.Numerics;

namespace Game;

/// <summary>Carries an object around a closed, smooth loop at an even speed, such as a bird around a tower.</summary>
public sealed partial class PathMoveEffect : Component
{
    private const float ShortestWay = 0.00001f;

    private readonly List<Vector3> _positions = [];

    /// <summary>Its children, in order, are the points of the loop.</summary>
    public Transform? _nodeParent;
    public Transform? _targetTransform;

    /// <summary>Units a second.</summary>
    public float _moveSpeed = 10;

    /// <summary>About how many seconds the object takes to turn into its way.</summary>
    public float _rotateInterpolateTime = 0.5f;

    /// <summary>How far apart the loop is sampled.</summary>
    public float _nodeDistance = 1;

    private bool _isStart;
    private Vector3 _lastPosition;
    private int _positionIdx = -1;
    private Vector3 _forwardVelocity;

    /// <summary>Begins at the first point, with the loop as its points stand now.</summary>
    public void StartMove()
    {
        if (!_targetTransform || !_nodeParent || _nodeDistance <= 0) return;
        ReadLoop(_nodeParent);
        if (_positions.Count < 2) return;
        (_positionIdx, _lastPosition, _forwardVelocity, _isStart) = (0, _positions[0], Vector3.Zero, true);
        _targetTransform.Position = _lastPosition;
        _targetTransform.LookAt(_positions[1]);
    }

    public void StopMove() => _isStart = false;

    protected override void OnEnabled() => StartMove();

    protected override void OnDisabled() => StopMove();

    protected override void OnFrame()
    {
        if (!_isStart || !_targetTransform) return;
        _targetTransform.Position = _lastPosition = Advance(Clock.Delta * _moveSpeed);
        var wanted = (_positions[Next] - _lastPosition).Unit();
        var forward = Damp.To(_targetTransform.Forward, wanted, ref _forwardVelocity, _rotateInterpolateTime, Clock.Delta);
        if (forward.Length() > ShortestWay) _targetTransform.LookAt(_lastPosition + forward);
    }

    private int Next => (_positionIdx + 1) % _positions.Count;

    private Vector3 Advance(float step)
    {
        var from = _lastPosition;
        while (true)
        {
            var way = _positions[Next] - from;
            var length = way.Length();
            if (length > step) return from + way / length * step;
            _positionIdx = Next;
            from = _positions[_positionIdx];
            step -= length;
        }
    }

    private void ReadLoop(Transform points)
    {
        _positions.Clear();
        var count = points.ChildCount;
        for (var i = 0; i < count; i++)
        {
            var (p1, p2) = (PlaceOf(i), PlaceOf(i + 1));
            var length = Vector3.Distance(p1, p2);
            for (var at = 0f; at < length; at += _nodeDistance)
                _positions.Add(Utility.CatMullRomPosition(PlaceOf(i + count - 1), p1, p2, PlaceOf(i + 2), at / length));
        }

        Vector3 PlaceOf(int point) => points.GetChild(point % count).Position;
    }
}
