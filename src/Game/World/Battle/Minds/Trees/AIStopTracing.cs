/*
 * Stops the owner's movement through the controller and succeeds in the same frame.
 */
namespace AI;

/// <summary>Lets the character stand.</summary>
[Authored]
public sealed partial class AIStopTracing : BehaviorTask
{
    public SharedBool result = new();

    public override BehaviorStatus OnUpdate()
    {
        Controller.Value!.StopTracing();
        return BehaviorStatus.Success;
    }
}
