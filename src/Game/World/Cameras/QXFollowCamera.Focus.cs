using System.Numerics;

namespace Game;

public sealed partial class QXFollowCamera
{
    private Vector3 _focusTargetDir;
    private float _focusTargetDuration;
    private float _focusTargetTime;

    /// <summary>Leans towards what the character aims at and back.</summary>
    /// <param name="ratio">How much of the way to the character's anchors.</param>
    /// <param name="time">Seconds until it leans most.</param>
    public void SetCameraFocusTarget(float ratio, float time)
    {
        if (!_targetCommander || _targetCommander.TargetCharacter == null || !_targetAnchorRoot) return;
        _focusTargetDir = ((_targetAnchorRoot.GetRootPosition() - _targetCommander.GetPosition()) * ratio) with { Y = 0 };
        (_focusTargetDuration, _focusTargetTime) = (2 * time, 0);
    }

    private Vector3 FocusOffset(float deltaTime)
    {
        if (_focusTargetTime >= _focusTargetDuration) return Vector3.Zero;
        _focusTargetTime += deltaTime;
        return _focusTargetTime < _focusTargetDuration ? MathF.Sin(MathF.PI * _focusTargetTime / _focusTargetDuration) * _focusTargetDir : Vector3.Zero;
    }
}
