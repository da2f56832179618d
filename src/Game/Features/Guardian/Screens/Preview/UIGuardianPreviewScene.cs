using System.Collections;
using System.Numerics;
using DB.game;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>
/// The small stage on which guardians stand behind their page: one in the middle, perhaps another beside it to compare, or the form that the player
/// takes on from one.
/// </summary>
public sealed partial class UIGuardianPreviewScene : Component
{
    private const float OutOfSight = 500, SecondsOfHiding = 1;

    [Authored] private Transform rootMain = null!;
    [Authored] private Transform rootSub = null!;

    /// <summary>Shine when a guardian has been chosen as companion.</summary>
    [Authored] public SceneObject? fxGuardianEquip;
    [Waiting("The stage behind the guardian is the background.")]
    [Authored] private SceneObject? backGrouond;

    /// <summary>The lights of the grades, from the second one on.</summary>
    [Authored] private SceneObject[] guardianObjectFxArray = [];

    /// <summary>Degrees in a second, back to where a guardian looked at first.</summary>
    [Authored] private float restoreRotationSpeed = 360;

    /// <summary>Degrees in a second for each unit of a drag.</summary>
    [Authored] private float dragRotationSpeed = 10;

    private Guardian? _main, _sub;
    private bool _turnsMainBack, _turnsSubBack;
    private Routine? _hiding;

    public GuardianPreviewState previewState { get; private set; }

    public bool IsLoadedMainGuardian => _main.Live() is not null;

    public void LoadGuardian(t_guardian? guardian, GuardianPreviewState preview_state)
    {
        if (guardian is null) return;
        KeepSub();
        previewState = preview_state;
        switch (preview_state)
        {
            case GuardianPreviewState.FocusSub:
                Load(ref _sub, rootSub, guardian.id, guardian.level, guardian.passive_level);
                _turnsMainBack = true;
                PlayCameraAnim(GuardianPreviewCameraState.Select, 0);
                return;
            case GuardianPreviewState.None: return;
        }
        Load(ref _main, rootMain, guardian.id, guardian.level, guardian.passive_level);
        switch (preview_state)
        {
            case GuardianPreviewState.MainGuardianChanged:
                Release(ref _sub);
                PlayCameraAnim(GuardianPreviewCameraState.Use, 0);
                break;
            case GuardianPreviewState.MainReSelected:
                _turnsSubBack = true;
                _hiding = StartRoutine(ReleaseSubModel(SecondsOfHiding), waitsWhileHidden: true);
                PlayCameraAnim(GuardianPreviewCameraState.Use, 0);
                break;
            case GuardianPreviewState.FocusMain: PlayCameraAnim(GuardianPreviewCameraState.Idle, 0); break;
            case GuardianPreviewState.FocusMainAwaken: PlayCameraAnim(GuardianPreviewCameraState.Awaken, 0); break;
        }
    }

    /// <param name="localPositionOffset_">Beside where its row puts it.</param>
    public void LoadGuardian(int guardianId_, Vector3 localPositionOffset_, int level, byte[]? passiveLevels)
    {
        KeepSub();
        LoadMainGuardianModel(guardianId_, level, passiveLevels);
        if (_main.Live() is { } shown && GuardianRow.Map_.TryGetValue(guardianId_, out var row))
            shown.Transform.LocalPosition = localPositionOffset_ + new Vector3(row.UIPositionX, row.UIPositionY, row.UIPositionZ);
        PlayCameraAnim(GuardianPreviewCameraState.Idle, 0);
        previewState = GuardianPreviewState.FocusMain;
    }

    /// <summary>Without a movement of the camera.</summary>
    public void LoadMainGuardianModel(int guardianId, int level, byte[]? passiveLevels) => Load(ref _main, rootMain, guardianId, level, passiveLevels);

    public void UpdateMainGuardianInfo(int level, byte[]? passiveLevels) => _main.Live()?.UpdateInfo(level, passiveLevels ?? []);

    /// <summary>The guardian in the middle does something, and looks at the player meanwhile.</summary>
    public void MainGuardianAction(Guardian.GuardianState state)
    {
        if (_main.Live() is not { } shown) return;
        shown.SetState(state);
        _turnsMainBack = true;
    }

    public void SetGuardianObjectFx(eGuardianGradeType gradeType)
    {
        for (var i = 0; i < guardianObjectFxArray.Length; i++) guardianObjectFxArray[i].Show(i == gradeType - eGuardianGradeType.UnCommon);
    }

    public void SetBackGroundVisible(bool visible) => backGrouond.Show(visible);

    /// <summary>Turns whom the player looks at.</summary>
    public void OnDragEvent(Vector2 delta)
    {
        var turned = _form.Live()?.Transform ?? (_cameraState == GuardianPreviewCameraState.Select ? _sub : _main).Live()?.Transform;
        if (turned is null) return;
        var degrees = -delta.X * dragRotationSpeed * Clock.SmoothDelta;
        turned.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));
    }

    public void ReleaseAll()
    {
        ReleaseGuardians();
        ReleaseGuardianTransform();
        SetGuardianObjectFx(eGuardianGradeType.None);
    }

    public void ReleaseGuardians()
    {
        Release(ref _main);
        Release(ref _sub);
    }

    /// <summary>The world's camera does not see it.</summary>
    protected override void OnCreated() => Owner.SetLayerRecursively((int)eObjectLayer.UIModel);

    protected override void OnFrame()
    {
        MoveCamera();
        TurnBack(_main, ref _turnsMainBack);
        TurnBack(_sub, ref _turnsSubBack);
        ScreenLight.Shine(_form);
    }

    protected override void OnDestroyed() => ReleaseGuardians();

    /// <summary>One who looks the same stays, and only changes what has become of it.</summary>
    private void Load(ref Guardian? place, Transform parent, int id, int level, byte[]? passives)
    {
        if (place.Live() is { } shown && LooksAlike(shown.GuardianID, id))
        {
            shown.UpdateInfo(id, level, passives ?? []);
            return;
        }
        Release(ref place);
        ReleaseGuardianTransform();
        place = GuardianCreateHelper.CreateGuardian(id, level, passives ?? [], parent, eObjectLayer.UIModel);
    }

    private static bool LooksAlike(int one, int other) => one == other
        || GuardianRow.Map_.TryGetValue(one, out var row) && row.ResourcePathID == GuardianRow.Map_.GetValueOrDefault(other)?.ResourcePathID;

    private static void Release(ref Guardian? place)
    {
        if (place.Live() is { } shown)
        {
            // It may still say goodbye for a moment.
            shown.Transform.LocalPosition = shown.Transform.LocalPosition with { Y = OutOfSight };
            shown.Release(false);
        }
        place = null;
    }

    private void KeepSub()
    {
        if (_hiding is not null) StopRoutine(_hiding);
        _hiding = null;
    }

    private IEnumerator ReleaseSubModel(float delay)
    {
        yield return Wait.Seconds(delay);
        Release(ref _sub);
        _hiding = null;
    }

    private void TurnBack(Guardian? guardian, ref bool turns)
    {
        if (!turns) return;
        if (guardian.Live()?.Transform is not { } turned)
        {
            turns = false;
            return;
        }
        turned.LocalRotation = Rotation.Towards(turned.LocalRotation, Quaternion.Identity, restoreRotationSpeed * Clock.SmoothDelta);
        turns = turned.LocalRotation != Quaternion.Identity;
    }
}
