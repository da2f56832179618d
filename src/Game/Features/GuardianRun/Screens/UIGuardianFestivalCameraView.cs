/*
 * Lets the player's camera follow a runner and step through the others. Open shows the scene and
 * sets the first target; SetTargetGuardianRunner saves the player's view once and then moves
 * camera, minimap and card together. _runnerInfo tells whether the camera is away from the player,
 * and on closing it decides whether the saved view has to be brought back. Leaving leads back to
 * the status tab of the race page.
 */
using Engine.UI;
using RunnerInfo = Game.GuardianFestivalGameManager.GuardianRunnerInfo;

namespace Game;

/// <summary>Runs beside one of the guardians.</summary>
public sealed partial class UIGuardianFestivalCameraView : UIScene
{
    private const int StatusTab = 1;

    [Authored] private Button _prev_Btn = null!;
    [Authored] private Button _next_Btn = null!;
    [Authored] private Button _exit_Btn = null!;
    [Authored] private RunnerSlot _card = null!;
    [Authored] private UIMinimap _minimap = null!;

    public float _cameraXAngle = 15;
    public float _cameraDistance = 5;

    /// <summary>
    /// Null means that the camera is not on a runner and no view is waiting to be restored.
    /// </summary>
    private RunnerInfo? _runnerInfo;

    private static GuardianFestivalGameManager? Race => UIGuardianFestival.Race;

    public static void Open(RunnerInfo runner) => Global.UIManager.OpenUIScene<UIGuardianFestivalCameraView>(true).Live()?.SetTargetGuardianRunner(runner);

    public void SetTargetGuardianRunner(RunnerInfo runnerInfo)
    {
        // Without a camera or the runner's body nothing changes at all, and the former target
        // stays.
        if (Race is not { FollowCamera: { } camera } || Global.ObjectManager.FindByNID<Commander>(runnerInfo.networkSceneId) is not { } runner) return;
        // The player's own view comes back in the end, so it is kept before anything else is looked at.
        if (_runnerInfo is null) camera.SaveCameraSetting();
        camera.SetTargetTransform(runner.Transform, true);
        camera.SetCustomSetting(_cameraXAngle, _cameraXAngle, _cameraDistance, _cameraDistance);
        camera.ResetLookAt();
        _minimap.SetSelected(runner);
        _card.Show(runnerInfo);
        // Set last, because the test above must still see null on the first call. Set earlier, the
        // player's view would not be saved.
        _runnerInfo = runnerInfo;
    }

    public void SetCameraTargetToPlayer()
    {
        // Cleared before the checks, so the scene counts as done with the runner even when there
        // is no camera or player to return to.
        _runnerInfo = null;
        if (Race is not { FollowCamera: { } camera } || OwnPlayer.Current is not { } player) return;
        // The target goes back to the player first, then the saved settings are loaded, and only
        // after that is the look-at reset.
        camera.SetTargetTransform(player.Transform, true);
        camera.LoadCameraSetting();
        Race!.ShowTrack();
        camera.ResetLookAt();
    }

    /// <summary>Towards the lower lanes, and from the lowest to the highest.</summary>
    public void OnClick_Next() => Switch(-1);

    /// <summary>Towards the higher lanes.</summary>
    public void OnClick_Prev() => Switch(1);

    public void OnClick_Exit() => Leave(isBackButton: false);

    public void OnBackButton() => Leave(isBackButton: true);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _prev_Btn.OnClick.Set(OnClick_Prev);
        _next_Btn.OnClick.Set(OnClick_Next);
        _exit_Btn.OnClick.Set(OnClick_Exit);
        _minimap.InitializeFromCurrentMap();
    }

    /// <summary>Who is followed may be gone: the next race has other runners.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        // Needs a living race: if the manager itself is gone, the scene does not leave by this
        // way.
        if (_runnerInfo is not null && Race.Live() is { } race && !race.RunnerInfos.Contains(_runnerInfo)) Leave(isBackButton: false);
    }

    /// <summary>Also a talk, a lesson or some news may take its place.</summary>
    protected override void OnCloseComplete()
    {
        // The view is restored here and not in Leave, so that it happens whichever way the scene
        // is closed.
        if (_runnerInfo is not null) SetCameraTargetToPlayer();
        base.OnCloseComplete();
    }

    private void Switch(int by)
    {
        if (_runnerInfo is null || Race is not { RunnerInfos: { Count: > 0 } runners }) return;
        var place = runners.ToList().IndexOf(_runnerInfo);
        // Adding the count before the remainder keeps the index from going negative: with 8
        // runners, place 0 and -1 give 7, and place 7 and 1 give 0. A runner no longer in the list
        // has place -1 and is left to OnFrame.
        if (place >= 0) SetTargetGuardianRunner(runners[(place + by + runners.Count) % runners.Count]);
    }

    private void Leave(bool isBackButton)
    {
        // Closing comes first, then the race page is opened and put on its status tab.
        Global.UIManager.CloseScene(isBackButton, false);
        Global.UIManager.OpenUIScene<UIGuardianFestival>().Live()?.SetTab(StatusTab, true);
    }
}
