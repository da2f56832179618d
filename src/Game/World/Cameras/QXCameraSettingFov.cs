namespace Game;

/// <summary>The field of view, in degrees from the lower edge to the upper one.</summary>
public sealed partial class QXCameraSettingFov : QXCameraSetting
{
    public float minFov = 30;
    public float maxFov = 60;
    public float defaultFovValue = 45;
}
