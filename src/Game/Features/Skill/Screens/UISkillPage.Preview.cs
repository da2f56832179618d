/*
 * Shows the selected active skill on a stage that is built when needed. ShowLarge switches the
 * panels and then calls ShowScene, which builds, redirects or removes the stage as HasScene
 * demands. _preview and _small live until LeaveScene destroys them.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

// The chosen skill on a stage of its own: in a picture on the page, or large behind it.
public sealed partial class UISkillPage
{
    [Authored] private SceneObject backgroundImage = null!;
    [Authored] private SceneObject _scene = null!;
    [Authored] private RawImage _picture = null!;
    [Authored] private Button previewBtn = null!;
    [Authored] private Button previewCloseBtn = null!;
    [Authored] private SceneObject _previewPanel = null!;
    [Authored] private SkillDetails _previewDetails = null!;
    [Authored] private SceneObject _stage = null!;

    private SkillPreviewScene? _preview;
    private RenderTexture? _small;

    private SkillDetails[] AllDetails => field ??= [_details, _previewDetails];

    /// <summary>What always works has nothing to show.</summary>
    private bool HasScene => _source == ISkillSource.Active && !IsEquipSkil && OpenState == EUIOpenState.Opened;

    public void OpenSkillPreview() => ShowLarge(true);

    public void CloseSkillPreview() => ShowLarge(false);

    private void InitializePreview()
    {
        previewBtn.OnClick.Set(OpenSkillPreview);
        previewCloseBtn.OnClick.Set(CloseSkillPreview);
        _previewPanel.SetActive(false);
    }

    private void ShowLarge(bool isLarge)
    {
        backgroundImage.SetActive(!isLarge);
        // Depends on IsEquipSkil, so SetSkillEquipPage sets that flag before it calls ShowLarge.
        rightPanel.SetActive(!isLarge && !IsEquipSkil);
        _previewPanel.SetActive(isLarge);
        ShowScene();
    }

    /// <summary>Builds the stage when there is something to see on it, and takes it away when not.</summary>
    private void ShowScene()
    {
        _scene.SetActive(HasScene);
        if (!HasScene)
        {
            LeaveScene();
            return;
        }
        if (_preview == null)
        {
            // An existing stage is kept, so switching between small and large changes where it is
            // shown without starting it anew.
            _preview = Global.RecycleManager.GetInstance(_stage, _stage.Transform.Position, Quaternion.Identity, null, activate: true)?.GetComponent<SkillPreviewScene>();
            _preview.Live()?.Initialize(_selectedActive, ISkillSource.Active.NextLevel(_selectedActive));
        }
        // Reads the state of _previewPanel, which ShowLarge must have set before. Null stands for
        // the large view.
        _preview.Live()?.ShowOn(_previewPanel.ActiveSelf ? null : SmallPicture());
    }

    private void LeaveScene()
    {
        _preview.Live()?.Destroy();
        // Cleared so that the next ShowScene builds a new stage.
        _preview = null;
        if (_small) EngineObject.Destroy(_small);
        _small = null;
    }

    private RenderTexture SmallPicture()
    {
        if (_small) return _small;
        // Brings the layout up to date before the picture is made from _picture. The result is
        // reused until LeaveScene.
        Canvas.UpdateAll();
        return _small = _picture.NewPicture();
    }
}
