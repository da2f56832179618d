/*
 * Runs the entrance of a boss as one coroutine. Begin records the monster's id and starts Play,
 * which darkens the screen, hides the HUD, has Place spawn a body and a camera, and lights the
 * screen again. Appear and ShowName then wait frame by frame and call Look, which turns the camera
 * through Orbit. At the end the screen goes dark once more, Clear takes away what was made,
 * WaitForBoss gives the real boss time to come, and End sets IsOver, for which the starter polls.
 * Skip only raises a flag that these steps read.
 */
using System.Collections;
using System.Numerics;
using MultiGame;
using TBL.PathInfoTable;
using Row = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>A boss appears, the camera walks around it, and its name is shown. It can be skipped at any time.</summary>
public sealed partial class BossEntrance : Component
{
    /// <summary>
    /// Seconds, degrees and world units. At 3 degrees per second, an entrance of 10 seconds turns
    /// the camera by 30 degrees.
    /// </summary>
    private const float FadeTime = 0.5f, DegreesPerSecond = 3, LongestWait = 10, DistanceBesideBody = 4;

    /// <summary>Where the camera looks at bodies without a mark of their own, the best first.</summary>
    private static readonly string[] s_bones = ["Spine2", "Spine1", "Spine", "Pelvis", "Head", "Neck"];

    private UIBaseBattlePage? _page;
    private ActorObject? _body;
    private Camera? _camera;
    private Transform? _target;
    private float _angle;
    private float _distance;
    /// <summary>
    /// Set once and not taken back. The waits in the dark do not read it, so a skip during them
    /// takes effect when Appear is reached.
    /// </summary>
    private bool _isSkipped;

    public bool IsOver { get; private set; }

    private static FadeInOut Curtain => FadeInOut.current;

    public void Begin(int monster, Vector3 position, Quaternion rotation)
    {
        // While this id is not 0, CutSceneTimeline.IsInFilm is true; End sets it back.
        CutSceneTimeline.CurrentCutSceneBossMonsterId = monster;
        // Nobody minds the character meanwhile.
        OwnPlayer.Current?.Movement.StopMoving();
        StartRoutine(Play(monster, position, rotation));
    }

    public void Skip() => _isSkipped = true;

    /// <summary>Who leaves the world in the middle of it finds the next one lit.</summary>
    protected override void OnDestroyed()
    {
        // After a regular end, Play has cleaned up already, and a second pass would disturb the
        // screen of whoever came next.
        if (IsOver) return;
        End();
        Clear();
        Curtain.ForceStopFade(0);
    }

    /// <summary>A lesson may begin at any time.</summary>
    protected override void OnLateFrame()
    {
        if (!IsOver) Global.UIManager.ForceHideEnforceTutorial();
    }

    private void End()
    {
        (IsOver, CutSceneTimeline.CurrentCutSceneBossMonsterId) = (true, 0);
        if (Global.Instance) Global.UIManager.RestoreFromForceHiddenEnforceTutorial();
    }

    private IEnumerator Play(int monster, Vector3 position, Quaternion rotation)
    {
        Curtain.FadeOut(FadeTime);
        yield return CutSceneTimeline.WaitForSeconds(FadeTime);
        // From here on the screen is black, so nobody sees the HUD go or the body come.
        Global.UIManager.MoveTopUI();
        _page = Global.UIManager.GetHUD();
        _page.Live()?.ForceHide();
        Global.UIManager.OpenUIScene<UISkipScene>().Live()?.Init(_ => Skip());
        // Place can fail halfway, with a body but no target. Clear therefore takes away whatever
        // exists, and End still sets IsOver, or the caller would wait forever.
        if (!Place(monster, position, rotation))
        {
            Clear();
            Curtain.ForceStopFade(0);
            End();
            yield break;
        }

        yield return CutSceneTimeline.WaitForSeconds(FadeTime);
        var animator = _body!.GetComponentInChildren<Animator>();
        if (animator != null)
        {
            animator.Enabled = true;
            CutSceneTimeline.SetAnimatorTrigger(animator, CharacterAnimatorHash.Appear, true);
            // Zero time passes, but the trigger can already take effect, so that Appear does not
            // begin by judging the state from before it.
            animator.Evaluate(0);
        }
        Curtain.FadeIn(FadeTime);
        yield return Appear(animator);
        yield return ShowName();

        // After a skip the screen goes black at once, and there is no fade to wait for.
        Curtain.FadeOut(_isSkipped ? 0 : FadeTime);
        if (!_isSkipped) yield return CutSceneTimeline.WaitForSeconds(FadeTime);
        Clear();
        yield return WaitForBoss(monster);
        Curtain.FadeIn(FadeTime);
        // Not the WaitForSeconds of CutSceneTimeline, which would hide the characters again that
        // Clear has just shown.
        yield return Wait.Seconds(FadeTime);
        End();
    }

    private bool Place(int monster, Vector3 position, Quaternion rotation)
    {
        if (!Row.Map_.TryGetValue(monster, out var row) || !CharacterPath.Map_.TryGetValue(row.Resource_Path_ID, out var path)) return false;
        _body = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.MONSTER, eObjectLayer.Enemy, row.Resource_Path_ID, null, path.InGameControllerPath, useOptimize: false, partsLoadAsync: true);
        if (_body == null) return false;
        _body.Transform.SetPositionAndRotation(position, rotation);
        _target = FindTarget(_body);
        if (_target == null) return false;
        _camera = CutSceneCamera.Make("_bossCamera", Transform);
        var half = _body.GetComponentInChildren<SkinnedMeshRenderer>()?.Bounds.Extents.Y ?? 0;
        // Orbit begins in front of the body, so the target's own lead is taken off. With a half
        // height of 1.5 and a target 0.5 ahead, the distance is 1.5 - 0.5 + 4 = 5, and the camera
        // starts 5.5 ahead of the body's origin.
        _distance = half - _body.Transform.ToLocal(_target.Position).Z + DistanceBesideBody;
        Orbit();
        return true;
    }

    private static Transform? FindTarget(ActorObject body)
    {
        foreach (var anchor in body.Owner.GetComponentsInChildren<TransformAnchor>())
            if (anchor._anchorType == eTransformAnchorType.CutSceneCameraTarget) return anchor.Transform;
        var bones = body.Owner.GetComponentsInChildren<Transform>(includeInactive: true);
        // The names are the outer loop, so their rank decides and not the order of the bones.
        // Contains also accepts prefixed names, and "Spine" would match "Spine1", which is why the
        // longer names come first.
        foreach (var name in s_bones)
            if (bones.Find(bone => bone.Name.Contains(name)) is { } found) return found;
        return null;
    }

    /// <summary>Until the body has come, which it shows by its second change of movement or by standing still.</summary>
    private IEnumerator Appear(Animator? animator)
    {
        var (changes, last) = (0, 0);
        while (!_isSkipped && animator)
        {
            // A hash of 0 means that no change is under way, and one that lasts several frames
            // counts once. The hashes 0, A, A, 0, B give one change at A and the second at B,
            // which ends the wait.
            if (animator.CurrentFade().NameHash is not 0 and var change && change != last) (last, changes) = (change, changes + 1);
            if (changes == 2 || animator.CurrentState().NormalizedTime >= 1) break;
            yield return Look();
        }
    }

    private IEnumerator ShowName()
    {
        if (_isSkipped) yield break;
        var card = Global.UIManager.OpenUIScene<UIBossAppear>();
        card.Live()?.Init(_ => Skip());
        // A card without a ClipPlayer, or with one that is not playing, is not waited for.
        var motion = card.Live()?.GetComponentInChildren<ClipPlayer>(includeInactive: true);
        while (!_isSkipped && card && card.Owner.Active && motion is { IsPlaying: true }) yield return Look();
    }

    /// <summary>
    /// Returns null so that "yield return Look()" does its work and then waits one frame. Hiding is
    /// repeated because characters may join at any frame.
    /// </summary>
    private object? Look()
    {
        CutSceneTimeline.ShowAllCommanders(false);
        _angle += DegreesPerSecond * Clock.Delta;
        Orbit();
        return null;
    }

    private void Orbit()
    {
        if (!_camera || !_target || !_body) return;
        var way = Vector3.Transform(Vector3.UnitZ, Rotation.FromEuler(0, _body.Transform.EulerAngles.Y + _angle));
        _camera.Transform.Position = _target.Position + way * _distance;
        _camera.Transform.LookAt(_target.Position);
    }

    /// <summary>
    /// Copes with a half-built scene, since each thing is tested before it goes. The body is not a
    /// child of this object and would outlive it without this.
    /// </summary>
    private void Clear()
    {
        if (_body) Global.ObjectManager.Destroy(_body, true);
        if (_camera) DestroyNow(_camera.Owner);
        CutSceneTimeline.ShowAllCommanders(true);
        if (!Global.Instance) return;
        Global.UIManager.CloseScenes(static page => page is UIBossAppear or UISkipScene);
        _page.Live()?.RestoreFromForceHidden();
        (_body, _camera, _page) = (null, null, null);
    }

    private static IEnumerator WaitForBoss(int monster)
    {
        // Counts unscaled time, so a slowed or halted clock cannot stretch the 10 seconds. If the
        // boss is there already, not even one frame passes.
        for (var left = LongestWait; left > 0 && !IsThere(monster); left -= Clock.UnscaledDelta) yield return null;
    }

    /// <summary>Whether the boss of a level is there, or the one of this row, which in a field is one monster among others.</summary>
    internal static bool IsThere(int monster) =>
        Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Enemy)?.Exists(enemy => enemy && (enemy.IsBoss || enemy.tableIDX == monster)) == true;
}
