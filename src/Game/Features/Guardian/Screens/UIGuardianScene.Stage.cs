using Engine.UI;

namespace Game;

// The stage stands in the world, far below; the page shows a picture of it.
public sealed partial class UIGuardianScene
{
    /// <summary>The path of the stage, which is read when somebody first steps on it.</summary>
    [Authored] private string _previewPrefab = "";
    [Authored] private RawImage _picture = null!;
    [Authored] private UIDragComponent drag = null!;
    [Authored] private SceneObject _shadow = null!;
    private RenderTexture? _pictureOfStage;
    private UIGuardianPreviewScene? _stage;
    private bool _isStageClosed;

    /// <summary>None once the page has gone.</summary>
    public UIGuardianPreviewScene? guardianPreviewScene => _stage.Live() ?? (_isStageClosed ? null : OpenStage());

    /// <summary>An empty stage has no shadow on it.</summary>
    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        _shadow.Show(_stage.Live() is { IsLoadedMainGuardian: true });
    }

    public override void ForceHide()
    {
        base.ForceHide();
        _stage.Live().Show(false);
    }

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        _stage.Live().Show(true);
        // A hidden page forgets what it was playing, and only the end of that opens the result and the way back.
        if (isBackLocked) PlayAnim(_played);
    }

    private UIGuardianPreviewScene? OpenStage()
    {
        _stage = UIManager.LoadAsset<SceneObject>(_previewPrefab, isBuiltIn: false)?.GetComponent<UIGuardianPreviewScene>()?.Copy();
        if (_stage.Live() is not { } stage) return null;
        Canvas.UpdateAll();
        stage.Camera.Target = _pictureOfStage = _picture.NewPicture();
        _picture.Enabled = true;
        drag.onDraged = stage.OnDragEvent;
        return stage;
    }

    private void CloseStage()
    {
        _isStageClosed = true;
        if (_stage.Live() is { } stage)
        {
            stage.ReleaseAll();
            EngineObject.Destroy(stage.Owner);
        }
        if (_pictureOfStage) EngineObject.Destroy(_pictureOfStage);
    }
}
