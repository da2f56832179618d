namespace AI;

/// <summary>The first step that does not fail. One that stands before the step that runs takes over as soon as its question is answered.</summary>
[Authored]
public sealed partial class BehaviorSelector : BehaviorComposite
{
    private const int None = -1;
    private int _current = None;

    public override void OnStart() => _current = None;

    public override BehaviorStatus OnUpdate()
    {
        for (var i = 0; i < Tasks.Count; i++)
        {
            if (i < _current)
            {
                if (!MayTakeOver(Tasks[i])) continue;
                // What runs must end before anything else moves the body.
                Tasks[_current].Interrupt();
                _current = None;
            }
            var status = Tasks[i].Tick();
            if (status == BehaviorStatus.Failure) continue;
            _current = status == BehaviorStatus.Running ? i : None;
            return status;
        }
        return BehaviorStatus.Failure;
    }

    /// <summary>Only steps that begin with a question can interrupt others.</summary>
    private static bool MayTakeOver(BehaviorTask task) =>
        task is BehaviorSequence { Tasks: [BehaviorCondition condition, ..] } && condition.Tick() == BehaviorStatus.Success;
}
