using System.Collections;
using DB;
using Engine.Timeline;
using TBL.ClientOnlyTable;
using TBL.PathInfoTable;

namespace Game;

public sealed partial class Main
{
    private TimelineDirector? _cutSceneDirector;

    public static bool IsInCutScene => Instance.Live()?._cutSceneDirector.Live() is { IsPlaying: true };

    /// <summary>Whether a cut scene that began after this one has the screen now. It gives back what both have hidden.</summary>
    internal static bool IsFollowed(TimelineDirector? cutScene) =>
        Instance.Live()?._cutSceneDirector.Live() is { IsPlaying: true } latest && latest != cutScene;

    /// <summary>Plays a timeline over the hidden controls, then opens the first of the popups that is meant for the player.</summary>
    public void PlayCutScene(CutScenePath tbl, bool isHidePlayer, int[]? popupList) =>
        StartRoutine(_PlayCutScene(tbl, isHidePlayer, popupList));

    /// <summary>Ends the cut scene now, or lets only its last seconds play.</summary>
    public void StopCutScene(float fadeOutTime)
    {
        Scenes.FindComponent<BossEntrance>().Live()?.Skip();
        if (_cutSceneDirector.Live() is not { } director) return;
        if (fadeOutTime <= 0) director.Stop();
        else director.Time = Math.Max(director.Time, director.Duration - fadeOutTime);
    }

    /// <summary>Nothing follows it.</summary>
    internal void TakeCutSceneAway() => EngineObject.DestroyNow(_cutSceneDirector.Live()?.Transform.Root.Owner);

    /// <summary>Keeps the bodies of a cut scene from causing effects and sounds of the game.</summary>
    public static void DisableAnimationEvents(SceneObject cutScene)
    {
        foreach (var animator in cutScene.GetComponentsInChildren<Animator>(includeInactive: true)) animator.FiresEvents = false;
    }

    /// <summary>
    /// Makes a cut scene look and sound like the world and begins it. <see cref="StopCutScene"/> ends it; one that cannot begin is over at once.
    /// </summary>
    internal static void BeginCutScene(SceneObject cutScene, TimelineDirector director)
    {
        if (Instance.Live() is { } main) main._cutSceneDirector = director;
        // Nobody minds the character meanwhile.
        OwnPlayer.Current?.Movement.StopMoving();
        foreach (var track in director.Tracks)
            if (track is AudioTrack { Source: { } source }) source.Group = Global.SoundManager.effectMixerGroup;
        foreach (var camera in cutScene.GetComponentsInChildren<Camera>(includeInactive: true))
            if (camera.GetComponent<CutSceneCamera>() is null) camera.Owner.AddComponent<CutSceneCamera>();
        DisableAnimationEvents(cutScene);
        try
        {
            director.Play();
        }
        catch (Exception error)
        {
            Log.Exception(error, director);
            director.Enabled = false;
        }
    }

    internal IEnumerator _PlayCutScene(CutScenePath tbl, bool isHidePlayer, int[]? popupList)
    {
        if (Global.ResourceManager.LoadAsset<SceneObject>(tbl.GameCutScenePath, false) is not { } template) yield break;
        Global.AutoMoveManager.StopAutoMove();
        var stick = Global.UIManager.uiCameraStick;
        if (stick) stick.Enabled = false;
        if (isHidePlayer)
        {
            while (OwnPlayer.Current?.GetActorObject().Live() is { IsChangeSkin: true }) yield return null;
            OwnPlayer.Current?.AiController.Live()?.SetAutoControl(eAutoModeType.None);
            ShowOwnPlayer(false);
        }

        var cutScene = template.Copy();
        if (cutScene.GetComponentInChildren<TimelineDirector>() is { } director)
        {
            yield return Play(director, cutScene);
        }
        else
        {
            Log.Error($"The cut scene {tbl.GameCutScenePath} has no timeline.");
        }

        // Whoever left the world meanwhile took the cut scene along.
        var isSeenToItsEnd = (bool)cutScene;
        EngineObject.Destroy(cutScene);
        if (isHidePlayer)
        {
            ShowOwnPlayer(true);
            OwnPlayer.Current?.AiController.Live()?.SetAutoControl(Global.GameManager.IngameSetting.AutoBattleMode);
        }
        if (stick) stick.Enabled = true;
        if (isSeenToItsEnd && popupList is not null) OpenCutScenePopup(popupList);
        _cutSceneDirector = null;
    }

    private static IEnumerator Play(TimelineDirector director, SceneObject cutScene)
    {
        Global.UIManager.GetHUD().Live()?.ForceHide();
        Global.UIManager.ForceHideEnforceTutorial();
        Global.UIManager.MoveTopUI();
        // Its light is made for the sky of the place, and nobody should see ninety-two lamps through the rain.
        Scenes.FindComponent<UpdateEnvironment>()?.ClearUp();
        BeginCutScene(cutScene, director);

        while (director && director.IsPlaying) yield return null;
        Global.UIManager.GetHUD().Live()?.RestoreFromForceHidden();
        Global.UIManager.RestoreFromForceHiddenEnforceTutorial();
        yield return null;
    }

    private static void ShowOwnPlayer(bool shown) => OwnPlayer.Current?.GetActorObject().Live()?.Owner.SetActive(shown);

    private static void OpenCutScenePopup(int[] popupList)
    {
        foreach (var id in popupList)
        {
            if (!CutscenePopup.Map_.TryGetValue(id, out var popup) || !popup.CutscenePopupUse) continue;
            // Who has begun the tutorial was welcomed before.
            if (popup.CutscenePopupType == eCutscenePopupType.WelcomePopup && (RecordHost.Player.tutorial_force.tutorial_id > 0 || Global.Instance.LocalServer)) continue;
            Global.UIManager.OpenUI<UICutScenePopup>(false).Live()?.Init(id);
            return;
        }
    }
}
