using Engine.UI;

namespace Game;

// The stage stands in the world, far below; the page shows a picture of it.
public sealed partial class UIGuardianScene
{
    [Authored] private UIGuardianPreviewScene? _previewPrefab;
    [Authored] private RawImage _picture = null!;
    [Authored] private UIDragComponent drag = null!;
    private RenderTexture? _pictureOfStage;

    public UIGuardianPreviewScene? guardianPreviewScene { get; set; }

    public override void ForceHide()
    {
        base.ForceHide();
        guardianPreviewScene.Live().Show(false);
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        guardianPreviewScene.Live().Show(true);
    }

    private void OpenStage()
    {
        if (guardianPreviewScene.Live() is null && _previewPrefab) guardianPreviewScene = _previewPrefab.Copy();
        if (guardianPreviewScene.Live() is not { } stage) return;
        Canvas.UpdateAll();
        var pixels = _picture.Rect.Size * (_picture.GetComponentInParent<CanvasScaler>()?.Factor ?? 1);
        _picture.Texture = stage.Camera.Target = _pictureOfStage = new RenderTexture((int)pixels.X, (int)pixels.Y);
        drag.onDraged = stage.OnDragEvent;
    }

    private void CloseStage()
    {
        if (guardianPreviewScene.Live() is { } stage)
        {
            stage.ReleaseAll();
            EngineObject.Destroy(stage.Owner);
        }
        guardianPreviewScene = null;
        if (_pictureOfStage) EngineObject.Destroy(_pictureOfStage);
    }
}
