/*
 * Finds the camera rig and hands out the cameras that work on it. InitializePlayerCamera must have
 * found a rig first; until then the camera properties give none. Each camera is built when it is
 * first asked for and then kept, and UpdatePlayerCameraSettings runs down two timers beside them.
 */
namespace Game;

public partial class BaseGameManager
{
    private QXFollowCamera? _followCam;
    private QXStaticCamera? _staticCam;
    private QXRaidBossCamera? _bossTargetCam;
    private float _remainPlayerCameraAnchorTime;

    /// <summary>The camera rig.</summary>
    public QXCameraMan? CameraMan => _cameraMan.Live();

    public float RemainPlayCameraViewTargetTime { get; private set; }

    /// <summary>Follows the own character; none without a rig. The first who asks for it switches to it.</summary>
    public QXFollowCamera? FollowCamera
    {
        get
        {
            // A follow camera that exists is returned without a look at the rig, so SetCamera runs
            // only when it is built and later reads do not switch the view back.
            if (_followCam is not null || CameraMan is not { } rig) return _followCam;
            _followCam = new QXFollowCamera(rig);
            rig.SetCamera(_followCam, true);
            return _followCam;
        }
    }

    /// <summary>
    /// Unlike FollowCamera, asking for this one does not switch the rig to it.
    /// </summary>
    public QXStaticCamera? StaticCamera => CameraMan is { } rig ? _staticCam ??= new QXStaticCamera(rig) : null;

    /// <summary>Shows the own character and a boss.</summary>
    public QXRaidBossCamera? BossTargetCamera => CameraMan is { } rig ? _bossTargetCam ??= new QXRaidBossCamera(rig) : null;

    /// <summary>Finds the rig.</summary>
    public void InitializePlayerCamera()
    {
        if (Camera.Main.Live() is not { } main)
        {
            Log.Error("InitializePlayerCamera Camera.main is null");
            return;
        }
        // The main camera's own rig comes first; the loaded scenes are searched only when it has
        // none.
        _cameraMan = main.GetComponent<QXCameraMan>() ?? Scenes.FindComponent<QXCameraMan>();
        if (!_cameraMan) Log.Error($"There is no QXCameraMan. {main} {Scenes.Active.Name} {Scenes.Loaded.Contains(Scenes.Active)} ");
    }

    /// <summary>
    /// Takes one frame's time off both timers, so it belongs in each frame once. They stop at 0:
    /// 0.01 left and a frame of 0.02 gives 0, not -0.01.
    /// </summary>
    public void UpdatePlayerCameraSettings()
    {
        _remainPlayerCameraAnchorTime = MathF.Max(0, _remainPlayerCameraAnchorTime - Clock.Delta);
        RemainPlayCameraViewTargetTime = MathF.Max(0, RemainPlayCameraViewTargetTime - Clock.Delta);
    }

    /// <summary>Learns the ways through this scene.</summary>
    public void InitializePathGraph() => Global.PathFinder.PreparePathData(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType);
}
