namespace Game;

/// <summary>
/// How a camera keeps a character and a boss in the picture: the further apart they are, the further away and the higher. A raid whose
/// level has it is seen so from the boss's arrival on.
/// </summary>
public sealed partial class QXCameraSettingBoss : QXCameraSetting
{
    public float distanceDefault = 3;
    public float distanceRatio = 0.4f;
    public float minCameraDistance = 5;
    public float maxCameraDistance = 25;
    public float heightDefault = 2;
    public float heightRatio = 0.3f;
    public float minCameraHeight;
    public float maxCameraHeight = 10;
}
