/*
 * Walks to random places around spawnPos, choosing a new one whenever the last is nearly reached,
 * until movingTime has passed. OnStart resets clock and status, because the same task runs again
 * and again. A wander range of 0, or no ground under the chosen place, sets taskStatus to success,
 * which OnUpdate then returns.
 */
using System.Numerics;
using Game;

namespace AI;

/// <summary>Wanders about the place where the character appeared.</summary>
[Authored]
public sealed partial class AIRoaming : BehaviorTask
{
    private const int GroundMask = 1 << (int)eObjectLayer.Ground;

    public float keepDistance = 2;

    /// <summary>Seconds after which the walk ends, wherever it has led.</summary>
    public float movingTime;

    private Vector3 destPos;
    private float fMovingElapsedTime;
    private BehaviorStatus taskStatus = BehaviorStatus.Running;

    public override void OnStart()
    {
        (fMovingElapsedTime, taskStatus) = (0, BehaviorStatus.Running);
        if (Owner!.Battle.WanderRange == 0) taskStatus = BehaviorStatus.Success;
        else CalculateRandomPos();
    }

    public void CalculateRandomPos()
    {
        if (!RandomNavSphere(Owner!.spawnPos, Owner.Battle.WanderRange)) taskStatus = BehaviorStatus.Success;
    }

    /// <summary>Chooses a place on the ground; false where there is none.</summary>
    public bool RandomNavSphere(Vector3 origin, float dist)
    {
        // Raised by dist, so that the ray down does not start below the origin. With dist 10, a
        // drawn height of -0.3 starts it at -3 + 10 = 7 above.
        var candidate = origin + Dice.InsideSphere() * dist + new Vector3(0, dist, 0);
        if (!Physics.Raycast(candidate, -Vector3.UnitY, float.PositiveInfinity, GroundMask, out var hit)) return false;
        destPos = candidate with { Y = hit.Point.Y };
        return true;
    }

    public override BehaviorStatus OnUpdate()
    {
        if (taskStatus != BehaviorStatus.Running) return taskStatus;
        fMovingElapsedTime += Clock.Delta;
        if (fMovingElapsedTime > movingTime)
        {
            fMovingElapsedTime = 0;
            Controller.Value!.StopTracing();
            return BehaviorStatus.Success;
        }
        var way = destPos - Owner!.TF.Position;
        Owner.Movement.Move(way);
        // If no new place is found, this frame still answers running; the success shows in the
        // next one.
        if (way.Length() < keepDistance) CalculateRandomPos();
        return BehaviorStatus.Running;
    }
}
