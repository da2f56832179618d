using System.Numerics;

namespace Game;

/// <summary>Follows the character in play; the player turns it and chooses its distance.</summary>
public sealed partial class QXFollowCamera(QXCameraMan cameraMan) : DirectCamera
{
    /// <summary>Called after the player has chosen another preset.</summary>
    public event Action? onFreesetChange;

    /// <summary>False lets the camera look at the character's place without following its body.</summary>
    public bool IsUpdateFollow { get; set; } = true;

    /// <summary>Forgets the stored choices of a character.</summary>
    public static void DeleteCameraSetting(ulong deleteUid) => Unbuilt.Tell();

    public void SetTargetTransform(Transform targetTransform, bool loadDefaultSetting)
    {
        parentCamera = cameraMan;
        Unbuilt.Tell();
    }

    public void SetDefaultSetting() => Unbuilt.Tell();

    public void SetCustomSetting(float minXAngle, float maxXAngle, float minDistance, float maxDistance) => Unbuilt.Tell();

    public void LoadCameraSetting() => Unbuilt.Tell();

    public void SaveCameraSetting() => Unbuilt.Tell();

    /// <summary>Goes on to the next preset.</summary>
    public void ChangeCameraFreesetMode() => onFreesetChange?.Invoke();

    public void ResetCamera() => Unbuilt.Tell();

    /// <summary>Stands straight behind the character.</summary>
    public void ResetLookAt() => Unbuilt.Tell();

    /// <summary>Swings behind the character.</summary>
    public void MoveToBackPosition() => Unbuilt.Tell();

    /// <summary>Leans towards what the character aims at and back.</summary>
    public void SetCameraFocusTarget(float ratio, float time) => Unbuilt.Tell();

    public void StartCutSceneMode(
        float duration, float interpolateTime, Vector3 cutScenePosition, Vector3 cutSceneTargetPosition, float startXAngle, float endXAngle,
        float startYAngle, float endYAngle, float startDist, float endDist) => Unbuilt.Tell();

    public void StopCutSceneMode() => Unbuilt.Tell();

    public void SetInputEnable(bool inputEnable) => Unbuilt.Tell();

    /// <summary>Looks from the opposite side.</summary>
    public void SetReverse(bool reverse) => Unbuilt.Tell();

    public Vector3 GetTargetAnchorPosition(float deltaTime) => Vector3.Zero;

    public Vector3 GetTargetAnchorRootPosition() => Vector3.Zero;
}
