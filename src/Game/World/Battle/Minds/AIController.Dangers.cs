using System.Collections;
using System.Numerics;
using Game;

namespace AI;

// What burns, or is about to come down, is left after the stroke that plays: later than by a quick player, and on foot. Only who has far to go
// breaks his stroke off.
public sealed partial class AIController
{
    private const float LongestFlight = 3, LongestPatience = 3, FarToGo = 3.5f;

    /// <summary>Seconds for which whoever finds no way around something puts up with it, so that he fights at all.</summary>
    private const double Courage = 3;

    /// <summary>Who has stepped aside for small ones so many times without a blow of his own strikes next.</summary>
    private const int MostFlights = 3;

    private static readonly float[] s_detours = [30, 60, 90];

    private int _side = 1;

    /// <summary>Since when what lies there is put up with.</summary>
    private double _accepted = double.MinValue;

    private int _flightsSinceBlow;

    private static GroundDangers? Dangers => Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live()?.Dangers;

    private bool IsInDanger => owner && Dangers?.Threatens(owner.TF.Position, Clock.GameTime < _accepted + Courage ? _accepted : double.MinValue) == true;

    private bool IsFarInDanger => IsInDanger && FindRefuge() is { } refuge && DistanceTo(refuge) > FarToGo;

    private Vector3? FindRefuge() => Dangers?.FindRefuge(owner!.TF.Position, (owner.TargetCharacter.Live() ?? owner).TF.Position);

    private IEnumerator State_Flee()
    {
        if (owner == null || Dangers is not { } dangers) yield break;
        if (owner.TargetCharacter is Monster { IsGreat: false } && _flightsSinceBlow >= MostFlights)
        {
            _accepted = Clock.GameTime + Courage;
            _flightsSinceBlow = 0;
            yield break;
        }
        if (FindRefuge() is not { } refuge)
        {
            _accepted = Clock.GameTime;
            yield break;
        }
        _flightsSinceBlow++;
        owner.Movement.UpdateMoveLayer(false);
        var elapsed = 0f;
        for (; MayAct && elapsed < LongestFlight && DistanceTo(refuge) > AtPlace && !dangers.Covers(refuge); elapsed += Clock.Delta)
        {
            StepTowards(refuge);
            yield return null;
        }
        if (elapsed >= LongestFlight) _accepted = Clock.GameTime;
        if (owner == null) yield break;
        owner.Movement.UpdateMoveLayer(true);
        owner.Movement.StopMoving();
    }

    /// <summary>The next step on the way to somebody would lead into it.</summary>
    private bool WouldStepIntoDanger(Vector3 place)
    {
        var here = owner!.TF.Position;
        return Dangers is { } dangers && !dangers.Covers(here) && dangers.Covers(here + ((place - here) with { Y = 0 }).Unit());
    }

    /// <summary>Walks around what lies before somebody, always to the same side, or waits for who stands in the middle of it.</summary>
    private void StepAround(Vector3 place)
    {
        var here = owner!.TF.Position;
        var ahead = ((place - here) with { Y = 0 }).Unit();
        if (Dangers is { } dangers && !dangers.Covers(place))
            for (var turn = 1; turn <= 2; turn++, _side = -_side)
                foreach (var angle in s_detours)
                {
                    var way = Vector3.Transform(ahead, Rotation.FromEuler(0, angle * _side));
                    if (dangers.Covers(here + way) || !Navigation.IsFree(here, here + way)) continue;
                    owner.Movement.Move(way);
                    return;
                }
        owner.Movement.StopMoving();
    }
}
