/*
 * Passes binding and interruption on to its steps, so that they share one controller and one set
 * of variables.
 */
namespace AI;

/// <summary>A step made of others.</summary>
[Authored]
public abstract partial class BehaviorComposite : BehaviorTask
{
    public List<BehaviorTask> Tasks = [];

    public override void Bind(SharedAIController controller, SharedVariables variables)
    {
        base.Bind(controller, variables);
        foreach (var task in Tasks) task.Bind(controller, variables);
    }

    protected override void OnInterrupted()
    {
        // Steps that are not running ignore this, so it can go to all of them.
        foreach (var task in Tasks) task.Interrupt();
    }
}
