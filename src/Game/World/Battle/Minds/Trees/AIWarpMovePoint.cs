namespace AI;

/// <summary>Appears at a point of the level.</summary>
[Authored]
public sealed partial class AIWarpMovePoint : BehaviorTask
{
    public SharedInt LDSceneID = new();
    public SharedFloat WarpDelayTime = new();
    public SharedInt BuffID = new();
}
