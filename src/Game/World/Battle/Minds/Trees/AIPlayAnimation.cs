/*
 * Sets the trigger in OnStart and then asks the controller in every frame how the named state
 * stands. A body without that state gets no trigger and the step succeeds at once, as it would
 * otherwise wait for a state that cannot come.
 */
namespace AI;

/// <summary>Plays a motion to its end, if the body knows it.</summary>
[Authored]
public sealed partial class AIPlayAnimation : BehaviorTask
{
    public string triggerName = "";
    public string stateName = "";
    public bool cancel;
    public float randomAddMinWait = 1;
    public float randomAddMaxWait = 2;

    private int stateId;

    public override void OnStart()
    {
        stateId = TextHash.Of(stateName);
        if (Controller.Value!.HasAnimationState(stateId)) Controller.Value.PlayAnimationForTrigger(triggerName);
    }

    public override BehaviorStatus OnUpdate() =>
        !Controller.Value!.HasAnimationState(stateId) || Controller.Value.IsFinishAnimaiton(stateName) ? BehaviorStatus.Success : BehaviorStatus.Running;
}
