using System.Numerics;
using DB.game;

namespace Game;

/// <summary>The small stage on which guardians stand behind their page.</summary>
public partial class UIGuardianPreviewScene : Component
{
    /// <summary>Shines when a guardian has been chosen as companion.</summary>
    [Authored] public SceneObject? fxGuardianEquip;

    public GuardianPreviewState previewState { get; private set; }

    public bool IsLoadedMainGuardian => Unbuilt.Answer(false);

    public void LoadGuardian(t_guardian? guardian, GuardianPreviewState preview_state) => Unbuilt.Tell();

    public void LoadGuardian(int guardianId_, Vector3 localPositionOffset_, int level, byte[]? passiveLevels) => Unbuilt.Tell();

    /// <summary>Without a movement of the camera.</summary>
    public void LoadMainGuardianModel(int guardianId, int level, byte[]? passiveLevels) => Unbuilt.Tell();

    /// <summary>Shows whom the player becomes with this guardian.</summary>
    public void LoadGuardianTransform(TBL.Guardian.Guardian tblGuardian) => Unbuilt.Tell();

    public void UpdateMainGuardianInfo(int level, byte[]? passiveLevels) => Unbuilt.Tell();

    public void MainGuardianAction(Guardian.GuardianState state) => Unbuilt.Tell();

    /// <param name="normalizedDuration">Of the change from the last state; the stage's own for 0 or less.</param>
    public void PlayCameraAnim(GuardianPreviewCameraState cameraState, float normalizedDuration) => Unbuilt.Tell();

    public void SetGuardianObjectFx(eGuardianGradeType gradeType) => Unbuilt.Tell();

    public void SetBackGroundVisible(bool visible) => Unbuilt.Tell();

    public void OnDragEvent(Vector2 delta) => Unbuilt.Tell();

    public void ReleaseAll() => Unbuilt.Tell();

    public void ReleaseGuardians() => Unbuilt.Tell();

    public void ReleaseGuardianTransform() => Unbuilt.Tell();
}
