namespace AI;

/// <summary>Runs to a point of the level.</summary>
[Authored]
public sealed partial class AIRunMovePoint : BehaviorTask
{
    public SharedInt LDSceneID = new();
    public SharedInt BuffID = new();
}
