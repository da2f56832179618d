namespace AI;

/// <summary>Repeats its steps, one round a frame at most, whatever they come to.</summary>
[Authored]
public sealed partial class BehaviorRepeat : BehaviorComposite
{
    private int _current, _rounds;

    /// <summary>0 for ever.</summary>
    public int Times;

    public override void OnStart() => (_current, _rounds) = (0, 0);

    public override BehaviorStatus OnUpdate()
    {
        for (; _current < Tasks.Count; _current++)
            if (Tasks[_current].Tick() == BehaviorStatus.Running) return BehaviorStatus.Running;
        _current = 0;
        return ++_rounds == Times ? BehaviorStatus.Success : BehaviorStatus.Running;
    }
}
