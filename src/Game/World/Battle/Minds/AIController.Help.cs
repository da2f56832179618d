using System.Collections;
using System.Numerics;
using Game;

namespace AI;

// Who came along without a player helps a fallen one up. The server counts how often.
public sealed partial class AIController
{
    private const float Besides = 1.5f, Harassment = 4;

    /// <summary>
    /// Seconds: so long a fall is shown, so long somebody who is attacked himself fights on, so soon the help begins if there is any, and so long he
    /// leaves it before he tries again.
    /// </summary>
    private const float UntilOffer = 4, UntilItMatters = 4, UntilAccepted = 2, UntilNextTry = 6;

    private Commander? _fallen;
    private double _fallenSince, _triesFrom;

    /// <summary>The player who is to be helped up now.</summary>
    private Commander? NextFallen
    {
        get
        {
            if (IsLocalPlayer || owner == null || Ingame.TblGameMode is not { UsableRevivalHelp: true }) return null;
            var fallen = FindFallen();
            if (fallen == null)
            {
                (_fallen, _triesFrom) = (null, 0);
                return null;
            }
            if (fallen != _fallen) (_fallen, _fallenSince) = (fallen, Clock.GameTime);
            var lies = Clock.GameTime - _fallenSince;
            return Clock.GameTime >= _triesFrom && lies > UntilOffer && (lies > UntilOffer + UntilItMatters || owner.Battle.FindHunter(Harassment) == null) ? fallen : null;
        }
    }

    private Commander? FindFallen()
    {
        foreach (var friend in Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Our) ?? [])
            if (friend is Player && IsToBeHelped(friend)) return friend;
        return null;
    }

    private bool IsToBeHelped(Commander friend) =>
        friend != owner && friend && friend.Battle is { IsDeathState: true } battle && (battle.HelperCommand == null || battle.HelperCommand == owner);

    /// <summary>Runs up to the fallen and stays beside him until he stands, or until nobody thinks of it as help.</summary>
    private IEnumerator State_Help()
    {
        var fallen = NextFallen;
        if (fallen == null) yield break;
        owner!.Movement.UpdateMoveLayer(false);
        for (var elapsed = 0f; MayAct && IsToBeHelped(fallen) && DistanceTo(fallen.TF.Position) > Besides && elapsed < LongestWay; elapsed += Clock.Delta)
        {
            StepTowards(fallen.TF.Position);
            yield return null;
        }
        if (owner == null) yield break;
        owner.Movement.UpdateMoveLayer(true);
        owner.Movement.StopMoving();
        var way = (fallen.TF.Position - owner.TF.Position) with { Y = 0 };
        if (way != Vector3.Zero) owner.SetRotation(Rotation.Look(way));
        for (var elapsed = 0f; MayAct && IsToBeHelped(fallen); elapsed += Clock.Delta)
        {
            if (elapsed > UntilAccepted && fallen.Battle.HelperCommand == null)
            {
                _triesFrom = Clock.GameTime + UntilNextTry;
                break;
            }
            yield return null;
        }
    }
}
