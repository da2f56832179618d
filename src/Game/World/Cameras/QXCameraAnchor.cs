using System.Numerics;

namespace Game;

/// <summary>A part of a body at which cameras look, more or less by its share.</summary>
public partial class QXCameraAnchor : Component
{
    private const float Forever = -1;

    public string anchorName = "";
    public float defaultFocusValue = 1;

    /// <summary>Smaller movements leave the look where it is, in world units.</summary>
    public float ignoreValue = 0.2f;
    public float focusDefaultMoveSmoothTime = 1;

    /// <summary>The share when nothing is focused; the root works it out.</summary>
    internal float defaultFocusRatioValue = 1;

    private float _currentFocusValue = 1;
    private float _targetFocusValue = 1;
    private float _focusVelo;
    private float _moveSmoothTime;
    private float _focusKeepTime = 1;
    private float _moveTimer;
    private Vector3 _nowLocalPosition;
    private QXCameraAnchorRoot? _rootAnchor;

    public int anchorNameHash { get; private set; }

    public float targetFocusValue => _targetFocusValue;

    /// <summary>Names are the same whatever their case.</summary>
    public static int HashOf(string anchorName) => TextHash.Of(anchorName.ToLowerInvariant());

    public void AddAnchor()
    {
        _rootAnchor = GetComponentInParent<QXCameraAnchorRoot>();
        if (!_rootAnchor) return;
        _rootAnchor.Add(this);
        _nowLocalPosition = GetLocalPosition();
    }

    public void RemoveAnchor()
    {
        if (_rootAnchor) _rootAnchor.Remove(this);
    }

    /// <summary>The way from the root, along the world's axes.</summary>
    public Vector3 GetLocalPosition() => _rootAnchor ? Transform.Position - _rootAnchor.Transform.Position : Vector3.Zero;

    /// <summary>The same, holding still while the part only trembles.</summary>
    public Vector3 GetPosition()
    {
        var now = GetLocalPosition();
        if (Vector3.Distance(now, _nowLocalPosition) > ignoreValue) _nowLocalPosition = now;
        return _nowLocalPosition;
    }

    public void SetFocusValue(float focusValue, float moveTime, float keepTime) =>
        (_targetFocusValue, _moveSmoothTime, _focusKeepTime, _moveTimer) = (focusValue, moveTime, keepTime, 0);

    public void ResetFocus() => (_targetFocusValue, _moveSmoothTime, _moveTimer) = (defaultFocusRatioValue, focusDefaultMoveSmoothTime, 0);

    /// <summary>Eases the weight by a frame and answers it.</summary>
    public float UpdateAnchor(float deltaTime)
    {
        _moveTimer += deltaTime;
        if (_focusKeepTime == Forever || _moveTimer < _moveSmoothTime + _focusKeepTime)
            _currentFocusValue = Damp.To(_currentFocusValue, _targetFocusValue, ref _focusVelo, _moveSmoothTime, deltaTime);
        else if (_targetFocusValue != defaultFocusRatioValue)
            ResetFocus();
        else
            _currentFocusValue = _targetFocusValue;
        return _currentFocusValue;
    }

    protected override void OnCreated() => anchorNameHash = HashOf(anchorName);

    protected override void OnStarted() => AddAnchor();

    protected override void OnEnabled() => AddAnchor();

    protected override void OnDisabled() => RemoveAnchor();
}
