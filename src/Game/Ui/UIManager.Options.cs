using Engine.UI;

namespace Game;

public sealed partial class UIManager
{
    private const string MinimapRotationKey = "MinimapRotation";
    private const int NoArgument = -1;

    private CameraTouchControl? _uiCameraStick;
    private int cameraStickCount;
    private bool _minimapRotation;

    public Camera? uiCamera => _uiCamera.Live();

    /// <summary>The stick that turns the world's camera.</summary>
    public CameraTouchControl? uiCameraStick => _uiCameraStick.Live();

    /// <summary>The size of the canvas in its own units.</summary>
    public float CanvasWidth => _mainWidget ? _mainWidget.canvasRect.Width : 1280;

    public float CanvasHeight => _mainWidget ? _mainWidget.canvasRect.Height : 720;

    /// <summary>Whether the small map turns with the player.</summary>
    public bool minimapRotation => _minimapRotation;

    /// <summary>Whether the map of the world shows its short ways; for as long as the program runs.</summary>
    public bool openWorldMapShortCut { get; set; } = true;

    /// <summary>The dungeon that a contents link chose for the screen it opened; −1 for none.</summary>
    public int contentsLinkArgument { get; set; } = NoArgument;

    public Camera? GetUICamera() => uiCamera;

    public int GetUICullMask() => CullMask;

    /// <summary>Takes the stick; each taking needs its <see cref="ReleaseCameraStick"/>.</summary>
    public CameraTouchControl? GetCameraStick()
    {
        cameraStickCount++;
        _uiCameraStick.Show(true);
        return uiCameraStick;
    }

    public void ReleaseCameraStick()
    {
        if (--cameraStickCount <= 0 && _uiCameraStick) _uiCameraStick.Owner.SetActive(false);
    }

    public void SetMinimapRotation(bool value_)
    {
        _minimapRotation = value_;
        Preferences.SetInt(MinimapRotationKey, value_ ? 1 : 0);
    }

    public void SetContentsLinkArgument(int arument_) => contentsLinkArgument = arument_;

    public void ResetContentsLinkArgument() => contentsLinkArgument = NoArgument;

    private void LoadCameraStick()
    {
        if (Assets.Load<SceneObject>("Prefabs/CameraTouchControlWidget") is not { } template)
        {
            Log.Error("There is no Camera Rotation stick.");
            return;
        }
        var stick = template.Copy(_uiCamera!.Transform);
        if (stick.GetComponentInChildren<Canvas>(includeInactive: true) is { } canvas) canvas.Camera = _uiCamera;
        _uiCameraStick = stick.GetComponentInChildren<CameraTouchControl>(includeInactive: true);
        _uiCameraStick.Show(false);
    }
}
