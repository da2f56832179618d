using System.Numerics;
using DB;
using MultiGame;

namespace Game;

// Whom the character aims at.
public partial class CharacterBattle
{
    /// <summary>A quest's monster is worth more than any nearness.</summary>
    private const float QuestBonus = 10000;
    private const float NearnessWeight = 5;

    // Keys by which targets are switched: players come before all others.
    private const float PlayerKey = 0.1f, OtherKey = 100;

    /// <summary>Whom <see cref="SwitchTarget"/> has chosen since it went round last.</summary>
    private readonly List<Commander> visitedTargetList = [];
    private readonly List<TargetInfo> _candidates = [];

    private readonly record struct TargetInfo(Commander chr, float distance);

    /// <summary>Everybody on the other side.</summary>
    private List<Commander> Opponents =>
        _owner && Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(QXCommanderManager.GetReverseKind(_owner)) is { } side ? side : [];

    /// <summary>Whether an unfinished quest of the own player asks for such monsters.</summary>
    public static bool IsWantedByQuest(int tableIDX)
    {
        var ingame = Global.GameManager.IngameSetting;
        foreach (var quest in RecordHost.Player.quest)
            if (quest.tbl_questTask is { ObjectiveType: eQuestObjectiveTargetType.Clear or eQuestObjectiveTargetType.Get_Item } task
                && task.CountsIn(ingame.World.IsZone ? ingame.IngameID : 0) && quest.quantity < task.ObjectiveQuantity && Array.IndexOf(task.ObjectiveID, tableIDX) >= 0) return true;
        return false;
    }

    /// <summary>The character pursues a quest by itself. A player who fights by hand means whoever is beside him.</summary>
    private static bool IsPursuingQuests =>
        Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live()?.ToggleGroup.ActiveToggle is { IsOnToggle: true };

    /// <summary>The best target around, or null: who a quest asks for, then who is nearest. Behind the character is as good as before it.</summary>
    /// <param name="useRenderCull">Only who is in the picture.</param>
    /// <param name="useObstacle">Only who is not hidden by anything.</param>
    public Commander? FindNewTarget(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle)
    {
        Commander? best = null;
        var highest = float.MinValue;
        var mindsQuests = IsPursuingQuests;
        foreach (var candidate in Opponents)
        {
            if (!IsTarget(candidate, useRenderCull, useObstacle)) continue;
            var distance = Vector3.Distance(_owner!.TF.Position, candidate.TF.Position);
            if (distance > maxDistance) continue;
            var score = NearnessWeight / distance + (mindsQuests && IsWantedByQuest(candidate.tableIDX) ? QuestBonus : 0);
            if (score <= highest) continue;
            (best, highest) = (candidate, score);
        }
        return best;
    }

    /// <summary>The nearest such one within so many metres who has a hold of the character, or null.</summary>
    public Commander? FindHunter(float distance, Predicate<Commander>? isMeant = null)
    {
        Commander? nearest = null;
        foreach (var foe in Opponents)
        {
            if (!IsTarget(foe, useRenderCull: false, useObstacle: false) || foe.TargetCharacter != _owner || isMeant?.Invoke(foe) == false
                || _owner!.GetDistanceCommander(foe) is var gap && gap > distance) continue;
            (nearest, distance) = (foe, gap);
        }
        return nearest;
    }

    /// <summary>Keeps a target as long as it can be reached and seen, and looks for one when there is none.</summary>
    public void FindTarget(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle)
    {
        if (!Global.IsInGame || _owner == null) return;
        if (Global.GameManager.IngameSetting.AutoBattleMode == eAutoModeType.AutoQuest || _owner.TargetCharacter is not { Battle.IsDeathState: false } target)
            FindTargetAuto(maxDistance, maxAngle, useRenderCull, useObstacle);
        else if (Vector3.Distance(_owner.TF.Position, target.TF.Position) > maxDistance || target.Battle.IsTargetDisableState || IsHidden(target))
            _owner.SetTargetCharacter(null, lookAt: false, attachedFx: false);
    }

    /// <summary>Turns to the target as a blow begins, unless it is too far away for that.</summary>
    public void AimIfNear(Attack? attack)
    {
        const float BareReach = 2, FarReach = 10;
        if (_owner is not { TargetCharacter: { } target } owner) return;
        var reach = attack?.Info._tblAttack is { validMaxDistance: var farthest } ? farthest * (farthest > FarReach ? 1.5f : 2) : BareReach;
        if (Vector3.Distance(owner.TF.Position, target.TF.Position) <= reach) StartAttackDirecting(owner.GetAttackDirection(), 0);
    }

    public void FindTargetAuto(float maxDistance, float maxAngle, bool useRenderCull, bool useObstacle)
    {
        var found = FindNewTarget(maxDistance, maxAngle, useRenderCull, useObstacle);
        if (_owner) _owner.SetTargetCharacter(found, lookAt: false, attachedFx: found != null);
    }

    /// <summary>Looks as far as the class of the player can see.</summary>
    public void FindTarget_Player()
    {
        if (_owner.Live() is not { PlayerControlInfo: { } control } owner) return;
        var minds = owner.isBot || Global.GameManager.IngameSetting.WorldType != eWorldType.PVPHonor;
        FindTarget(control.recognizeMaxDistance, control.recognizeAngle * 0.5f, owner.isBot, minds);
    }

    /// <summary>A mercenary fights whoever fights it or the player who hired it, or whom that one fights.</summary>
    public void FindTarget_Mercenary()
    {
        if (_owner.Live() is not { HireCharacter: { } hirer, AiController: { } mind }) return;
        mind.ForgetFallenTargets();
        foreach (var enemy in Opponents)
            if (enemy && enemy.Owner.Active && !enemy.Battle.IsTargetDisableState && (enemy.TargetCharacter == _owner || IsFightBetween(hirer, enemy))) mind.AddTargetCharacterList(enemy);
    }

    /// <summary>Of monsters that the service drives, a client only sees at whom they look.</summary>
    private static bool IsFightBetween(Commander hirer, Commander enemy) =>
        enemy.TargetCharacter == hirer || hirer.TargetCharacter == enemy || enemy.AiController.Live()?.GetTargetCharacterList().Contains(hirer) == true;

    /// <summary>Goes on to the next target, the nearest first, until all had their turn.</summary>
    /// <param name="orderByPlayer">Other players come before everybody else.</param>
    public void SwitchTarget(float maxDistance, bool useLineCast, bool orderByPlayer)
    {
        if (_owner == null) return;
        CollectCandidates(maxDistance, useLineCast, orderByPlayer);
        visitedTargetList.RemoveAll(static visited => !visited || !visited.IsRender);
        if (_candidates.Count == 0) return;

        _candidates.SortStably(static (a, b) => a.distance.CompareTo(b.distance));
        var next = _candidates.FindIndex(candidate => !visitedTargetList.Contains(candidate.chr));
        if (next < 0) visitedTargetList.Clear();
        var chosen = _candidates[Math.Max(0, next)].chr;
        var looksThere = Movement!.IsMoving != CharacterMovement.eMoveType.Run
            && Global.GameManager.IngameSetting.AutoTargetType == eHudAutoTargetType.CameraOnTarget;
        _owner.SetTargetCharacter(chosen, looksThere || IsChanneling, attachedFx: true);
        visitedTargetList.Add(chosen);
    }

    private void CollectCandidates(float maxDistance, bool useLineCast, bool orderByPlayer)
    {
        _candidates.Clear();
        var present = _owner!.TargetCharacter;
        foreach (var candidate in Opponents)
        {
            if (candidate == present || !IsTarget(candidate, useRenderCull: true, useLineCast)) continue;
            var distance = _owner.GetDistanceCommander(candidate);
            if (distance > maxDistance) continue;
            var weight = !orderByPlayer ? 1 : candidate._peerInfo is NetPlayer ? PlayerKey : OtherKey;
            _candidates.Add(new TargetInfo(candidate, distance * weight));
        }
    }

    private bool IsTarget(Commander? candidate, bool useRenderCull, bool useObstacle) =>
        candidate && candidate.IsActiveSceneObject() && !candidate.Battle.IsTargetDisableState && (!useRenderCull || candidate.IsRender)
        && (!useObstacle || !IsHidden(candidate));

    /// <summary>Something stands between the two.</summary>
    public bool IsHidden(Commander target) =>
        AimTransform is { } from && target.Battle.AimTransform is { } to && Physics.Linecast(from.Position, to.Position, ObstacleLayer, out _);
}
