/*
 * Runs its steps in order and remembers in _current the one that is still running. Before going
 * on, it asks the conditions already passed once more; if one no longer holds, the running step is
 * interrupted and the sequence fails.
 */
namespace AI;

/// <summary>One step after the other, until one fails.</summary>
[Authored]
public sealed partial class BehaviorSequence : BehaviorComposite
{
    private int _current;

    public override void OnStart() => _current = 0;

    public override BehaviorStatus OnUpdate()
    {
        if (!StillHolds())
        {
            Tasks[_current].Interrupt();
            return BehaviorStatus.Failure;
        }
        // Steps that succeed follow each other within one frame.
        for (; _current < Tasks.Count; _current++)
            if (Tasks[_current].Tick() is not BehaviorStatus.Success and var status) return status;
        return BehaviorStatus.Success;
    }

    private bool StillHolds()
    {
        for (var i = 0; i < _current; i++)
            if (Tasks[i] is BehaviorCondition condition && condition.Tick() != BehaviorStatus.Success) return false;
        return true;
    }
}
