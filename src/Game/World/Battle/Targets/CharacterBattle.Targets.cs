using System.Numerics;

namespace Game;

// Whom the character may aim at.
public partial class CharacterBattle
{
    /// <summary>The best target around, or null; the nearer, the better.</summary>
    /// <param name="maxAngle">Who stands behind the character is as good as anybody.</param>
    /// <param name="useRenderCull">Only who is in the picture.</param>
    /// <param name="useObstacle">Only who is not hidden by anything.</param>
    public Commander? FindNewTarget(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle)
    {
        if (_owner == null || Level.Instance.Live()?.CommanderMgr.Live() is not { } all) return null;
        Commander? best = null;
        var nearest = float.MaxValue;
        foreach (var candidate in all.GetContainer(Stat!.Kind == EPlayerKind.Enemy ? EPlayerKind.Our : EPlayerKind.Enemy) ?? [])
        {
            if (!IsTarget(candidate, useRenderCull, useObstacle)) continue;
            var distance = Vector3.Distance(_owner.TF.Position, candidate.TF.Position);
            if (distance > maxDistance || distance >= nearest) continue;
            (best, nearest) = (candidate, distance);
        }
        return best;
    }

    private bool IsTarget(Commander? candidate, bool useRenderCull, bool useObstacle)
    {
        if (candidate == null || !candidate.IsActiveSceneObject() || candidate.Battle.IsTargetDisableState || useRenderCull && !candidate.IsRender) return false;
        return !useObstacle || !Physics.Linecast(AimTransform!.Position, candidate.Battle.AimTransform!.Position, ObstacleLayer, out _);
    }
}
