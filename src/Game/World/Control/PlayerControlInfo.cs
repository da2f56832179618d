namespace Game;

/// <summary>How the class of a character aims, and how its camera stands.</summary>
public partial class PlayerControlInfo : Component
{
    private const float TownViewDistance = 8;
    private const float FieldViewDistance = 6;
    private const float OrbitLatitude = 165;

    /// <summary>The farthest distance at which a target is picked for the player.</summary>
    public float recognizeMaxDistance = 200;
    public float recognizeDistanceIgnoreAngle = 2;

    /// <summary>Degrees from one edge of the view to the other.</summary>
    public float recognizeAngle = 90;
    public float recognizeMinHeight;
    public float recognizeMaxHeight = 3;
    public float reviveEnableUpdateCycleTime = 0.5f;

    /// <summary>The values in force.</summary>
    public CameraControlInfo cameraControlInfo = new();
    public CameraControlInfo defaultCameraControlInfo = new();
    public CameraControlInfo townCameraControlInfo = new();

    public float TargetViewFrontViewDistanceRatio
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    }

    public Commander? OwnerCharacter { get; internal set; }

    public void LoadCameraControlInfo()
    {
        SetDefaultCameraControlInfo();
        cameraControlInfo.freeViewOrbitLatitude = OrbitLatitude;
    }

    /// <summary>Takes the values of the town or of the field.</summary>
    public void SetDefaultCameraControlInfo()
    {
        var isTown = Global.GameManager?.IngameSetting is { WorldType: eWorldType.Town };
        var chosen = isTown ? townCameraControlInfo : defaultCameraControlInfo;
        chosen.freeViewViewDistance = isTown ? TownViewDistance : FieldViewDistance;
        cameraControlInfo.SetControlDefaultValue(chosen);
        cameraControlInfo.SetFreeView(chosen);
    }

    protected override void OnStarted()
    {
        OwnerCharacter = GetComponent<Commander>();
        LoadCameraControlInfo();
    }
}
