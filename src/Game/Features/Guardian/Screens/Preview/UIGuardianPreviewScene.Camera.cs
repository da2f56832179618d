using System.Numerics;

namespace Game;

// The camera glides between its places, of which there is one for each of its states.
public sealed partial class UIGuardianPreviewScene
{
    private const float SecondsOfChange = 0.3f;

    [Authored] private Camera _camera = null!;

    /// <summary>In the order of <see cref="GuardianPreviewCameraState"/>, from Idle on.</summary>
    [Authored] private Transform[] _cameraPlaces = [];

    private GuardianPreviewCameraState _cameraState;
    private Vector3 _from;
    private Quaternion _fromRotation = Quaternion.Identity;
    private float _way = 1, _seconds = SecondsOfChange;

    public Camera Camera => _camera;

    /// <param name="normalizedDuration">Of the change from the last place; the stage's own for 0 or less.</param>
    public void PlayCameraAnim(GuardianPreviewCameraState cameraState, float normalizedDuration)
    {
        var isLeap = cameraState is GuardianPreviewCameraState.Transform or GuardianPreviewCameraState.Awaken || _cameraState == GuardianPreviewCameraState.Transform;
        _cameraState = cameraState;
        if (cameraState == GuardianPreviewCameraState.None) return;
        (_from, _fromRotation) = (_camera.Transform.LocalPosition, _camera.Transform.LocalRotation);
        (_way, _seconds) = (isLeap ? 1 : 0, normalizedDuration > 0 ? normalizedDuration : SecondsOfChange);
        if (isLeap) PlaceCamera();
    }

    private void MoveCamera()
    {
        if (_way >= 1) return;
        _way = Math.Min(1, _way + Clock.Delta / _seconds);
        PlaceCamera();
    }

    private void PlaceCamera()
    {
        var goal = _cameraPlaces[_cameraState - GuardianPreviewCameraState.Idle];
        var eased = _way * _way * (3 - 2 * _way);
        _camera.Transform.LocalPosition = Vector3.Lerp(_from, goal.LocalPosition, eased);
        _camera.Transform.LocalRotation = Quaternion.Slerp(_fromRotation, goal.LocalRotation, eased);
    }
}
