/*
 * Holds one field or array for each kind of operation and carries them out in a fixed order when
 * Do is called. Kinds that are not set up are null or empty and are passed over. A cut scene of
 * type Cutscene_Pre comes first and calls Do again once it completes; one of type CutScene_Post
 * runs late in the list. Items that need time, such as doors and fades, only schedule their work,
 * so the order here is that of starting, not of finishing.
 */
namespace Game;

/// <summary>
/// What happens in the scene when the trigger beside it fires: doors open, texts are shown, somebody is put elsewhere. Only this client
/// carries it out.
/// </summary>
public partial class Operate : Component
{
    public OperateCutscene? Cutscene;
    public OperateSpawn[] Spawn = [];
    public OperateAnimationTrigger[] AnimationTrigger = [];
    public OperateGiveEfficacy? GiveEfficacy;
    public OperateGiveEfficacyRandom? GiveEfficacyRandom;
    public OperateTeleport? Teleport;
    public OperateBossRoomTeleport? BoosRoomTeleport;
    public OperateDoorState[] DoorState = [];
    public OperateCameraShake? CameraShake;
    public OperateStageClear? StageClear;
    public OperateHeal? Heal;
    public OperateDropMoney? Money;
    public OperateHUDTextShow[] HUDText = [];
    public OperateProgressBar? ProgressBar;
    public OperateSetPlayCamera? SetPlayCamera;
    public OperateEnableTarget[] EnableTarget = [];
    public OperateEnableEmission[] EnableEmission = [];
    public OperateNaviArrow? NaviArrow;
    public OperateFadeOut? FadeOut;
    public OperateLoadScene? LoadScene;
    public OperateSetCameraMode? SetCameraMode;
    public OperateTriggerState? triggerState;
    public OperateBattleSavePoint? battleSavePoint;
    public OperateBuff? buff;

    /// <summary>Carries out everything that is set up here; <paramref name="calledByCutscenePre"/> is for the cut scene that comes first.</summary>
    public void Do(TriggerBase? trigger, Commander? actor, bool calledByCutscenePre)
    {
        // The flag breaks the circle: the first call stores an action and returns, and the cut
        // scene's action calls Do with true, which skips this branch and runs the list. Without
        // the flag the second call would land here again without end, and without the return the
        // list would run twice.
        if (!calledByCutscenePre && Cutscene is { Type: OperateCutscene.CutSceneType.Cutscene_Pre } first)
        {
            first.OnCompleteAction = () => Do(trigger, actor, true);
            first.Do(trigger, actor);
            return;
        }
        doOperationItemArray(trigger, Spawn, actor);
        doOperationItemArray(trigger, AnimationTrigger, actor);
        GiveEfficacy?.Do(trigger, actor);
        GiveEfficacyRandom?.Do(trigger, actor);
        Teleport?.Do(trigger, actor);
        BoosRoomTeleport?.Do(trigger, actor);
        doOperationItemArray(trigger, DoorState, actor);
        CameraShake?.Do(trigger, actor);
        StageClear?.Do(trigger, actor);
        Heal?.Do(trigger, actor);
        Money?.Do(trigger, actor);
        doOperationItemArray(trigger, HUDText, actor);
        ProgressBar?.Do(trigger, actor);
        SetPlayCamera?.Do(trigger, actor);
        doOperationItemArray(trigger, EnableTarget, actor);
        doOperationItemArray(trigger, EnableEmission, actor);
        if (Cutscene is { Type: OperateCutscene.CutSceneType.CutScene_Post } last)
        {
            // An action left from a time when this cut scene was of type Cutscene_Pre would start
            // the whole list again.
            last.OnCompleteAction = null;
            last.Do(trigger, actor);
        }
        // These two get neither trigger nor actor, so their Do must not count on them;
        // OperateFadeOut reads only its own fields.
        NaviArrow?.Do(null, null);
        FadeOut?.Do(null, null);
        LoadScene?.Do(trigger, actor);
        battleSavePoint?.Do(trigger, actor);
    }

    /// <summary>
    /// A null array counts as empty, but an entry that is null would throw.
    /// </summary>
    public static void doOperationItemArray(TriggerBase? trigger, OperateItem[]? items, Commander? actor)
    {
        foreach (var item in items ?? []) item.Do(trigger, actor);
    }
}
