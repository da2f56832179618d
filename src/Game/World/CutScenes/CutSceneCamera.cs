namespace Game;

/// <summary>
/// Looks instead of the world's camera while a cut scene plays: like that one, with its effects. The world's own camera rests meanwhile,
/// since drawing everything twice would be seen as stutter.
/// </summary>
public sealed partial class CutSceneCamera : Component
{
    private const int AllLayers = -1;

    private Camera? _resting;

    private static QXCameraMan? Rig => Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.CameraMan;

    /// <summary>Makes a camera that sees what the world's camera would see from there.</summary>
    public static Camera Make(string name, Transform? parent)
    {
        var camera = new SceneObject(name, parent).AddComponent<Camera>();
        if (Rig?.Camera is { } own) (camera.FieldOfView, camera.Far, camera.Clear) = (own.FieldOfView, own.Far, own.Clear);
        camera.Owner.AddComponent<CutSceneCamera>();
        return camera;
    }

    protected override void OnEnabled()
    {
        if (Rig is not { Camera: { } own } rig || GetComponent<Camera>() is not { } camera || own == camera) return;
        (camera.IsMain, camera.Depth) = (true, own.Depth);
        if (camera.Layers == AllLayers) camera.Layers = rig.DefaultCullingMask;
        if (rig.HDROutput is { } effects) Copy(effects, GetComponent<HDROutput>() ?? Owner.AddComponent<HDROutput>());
        Rest(own);
    }

    /// <summary>A screen that closes wakes the world's camera.</summary>
    protected override void OnLateFrame()
    {
        if (Rig?.Camera is { } own) Rest(own);
    }

    protected override void OnDisabled()
    {
        if (_resting) _resting.Enabled = true;
        _resting = null;
    }

    /// <summary>The blur of the last blow passes in the world's picture alone, and would stay in this one.</summary>
    private static void Copy(HDROutput world, HDROutput own)
    {
        world.Copy(own);
        own.UseRadialBlur = false;
    }

    private void Rest(Camera own)
    {
        // Another cut scene's camera may have sent it to rest already.
        if (own.Enabled && own.Owner != Owner) (_resting, own.Enabled) = (own, false);
    }
}
