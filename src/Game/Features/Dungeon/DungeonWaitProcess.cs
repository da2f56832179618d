/*
 * Moves a character, plays its arrival and keeps it from attacking until that is over. Warp starts
 * the process and then the routine Carry, which ends the process once the scene has played.
 * Entering and leaving both go through LetFight, and LateUpdate ends a wait that lasts too long.
 */
using System.Collections;
using System.Numerics;

namespace Game;

/// <summary>A character is carried to another place of the dungeon, and neither fights nor uses skills until it is there.</summary>
public partial class DungeonWaitProcess : QXComponent
{
    /// <summary>Later it is free in any case.</summary>
    private const float LongestWait = 9;

    private float _timer = LongestWait;

    public override void OnEnterProcess()
    {
        base.OnEnterProcess();
        _timer = LongestWait;
        LetFight(false);
    }

    public override void OnExitProcess()
    {
        base.OnExitProcess();
        LetFight(true);
    }

    public override void LateUpdate(float deltaTime)
    {
        base.LateUpdate(deltaTime);
        // The first test keeps a spent timer from firing again: 0.01 less a frame of 0.02 gives
        // -0.01 and ends the wait, and later frames return at once until the process is entered
        // anew.
        if (_timer <= 0 || (_timer -= deltaTime) > 0) return;
        Log.Warning("Component Timing Incorrect.");
        ExitProcess();
    }

    /// <param name="rotation">The heading in degrees.</param>
    public void Warp(Vector3 position, float rotation)
    {
        Process();
        Global.StartRoutine(Carry(position, rotation));
    }

    private void LetFight(bool may)
    {
        if (Owner.Live() is not { } owner) return;
        foreach (var act in (QXComponent?[])[owner.FindQXComponent<SkillProcess>(), owner.FindQXComponent<NewAttackProcess>()])
        {
            if (act is null) continue;
            // What is already under way is ended before the switch below bars it from running.
            if (!may && act.IsOnState()) act.ExitProcess();
            act.IsActiveProcess = may;
        }
    }

    private IEnumerator Carry(Vector3 position, float rotation)
    {
        if (Owner.Live() is not { } owner) yield break;
        owner.NetworkSceneObject.Live()?.NetworkSceneTransform.ResetTransform(position, rotation);
        if (owner == OwnPlayer.Current && Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.FollowCamera is { } camera)
        {
            camera.ResetCamera();
            camera.ResetLookAt();
        }
        yield return ArrivalScene.Play(owner);
        // The owner may have been destroyed while the scene played.
        if (owner) ExitProcess();
    }
}
