using System.Collections;
using System.Numerics;
using Game;

namespace AI;

// What burns, or is about to come down, is left between two rounds of strokes: later than by a quick player.
public sealed partial class AIController
{
    private const float LongestFlight = 3, LongestPatience = 3;

    private static GroundDangers? Dangers => Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live()?.Dangers;

    private bool IsInDanger => owner && Dangers?.Threatens(owner.TF.Position) == true;

    private IEnumerator State_Flee()
    {
        if (owner == null || Dangers?.FindRefuge(owner.TF.Position) is not { } refuge) yield break;
        owner.Movement.UpdateMoveLayer(false);
        for (var elapsed = 0f; MayAct && elapsed < LongestFlight && IsInDanger; elapsed += Clock.Delta)
        {
            StepTowards(refuge);
            yield return null;
        }
        if (owner == null) yield break;
        owner.Movement.UpdateMoveLayer(true);
        owner.Movement.StopMoving();
    }

    /// <summary>The next step on the way to somebody would lead into it.</summary>
    private bool WouldStepIntoDanger(Vector3 place)
    {
        var here = owner!.TF.Position;
        return Dangers is { } dangers && !dangers.Threatens(here) && dangers.Threatens(here + ((place - here) with { Y = 0 }).Unit());
    }
}
