/*
 * Keeps the list of enemies that FindTarget draws on for a mercenary; other characters search
 * through their Battle, within the reach and angle of their PlayerControlInfo. Callers fill and
 * prune the list by the methods here. The hated target is kept apart, in HateList, and stays null
 * until Initialize has made that list.
 */
using Game;

namespace AI;

// Whom the character fights, and whom it hates.
public sealed partial class AIController
{
    private readonly List<Commander> _targetCharacterList = [];

    public AIHateList? HateList { get; private set; }

    /// <summary>Whom its character hates most.</summary>
    public Commander? AggroTarget
    {
        get => HateList?.AggroTarget;
        set => HateList?.AggroTarget = value;
    }

    /// <summary>Nobody is left to fight, so it is time to go back.</summary>
    public bool IsReturnBase { get; set; }

    /// <param name="recognizeRatio">How much farther than usual it looks.</param>
    public void FindTarget(float recognizeRatio)
    {
        if (owner.Live() is { IsMercenary: true } hired)
        {
            // The nearest listed enemy wins; with an empty list MinBy gives null, and that is
            // passed on as the target.
            hired.SetTargetCharacter(_targetCharacterList.MinBy(enemy => hired.GetDistanceCommander(enemy)), lookAt: false, attachedFx: false);
            return;
        }
        if (owner.Live()?.PlayerControlInfo.Live() is not { } control) return;
        owner!.Battle.FindTarget(
            control.recognizeMaxDistance * recognizeRatio, control.recognizeAngle * recognizeRatio, useRenderCull: false, useObstacle: false);
    }

    public List<Commander> GetTargetCharacterList() => _targetCharacterList;

    public void AddTargetCharacterList(Commander enemy)
    {
        if (!_targetCharacterList.Contains(enemy)) _targetCharacterList.Add(enemy);
    }

    public void RemoveTargetCharacterList(int network_scene_id)
    {
        if (Global.ObjectManager.FindByNID<Commander>(network_scene_id) is not { } character) return;
        _targetCharacterList.Remove(character);
        // Only a removal by id raises this flag: ForgetFallenTargets and ClearTargetCharacterList
        // can empty the list without it. An id that finds no Commander returns before this.
        if (_targetCharacterList.Count == 0) IsReturnBase = true;
    }

    public void ForgetFallenTargets() => _targetCharacterList.RemoveAll(static enemy => enemy == null || enemy.Battle.IsDeathState);

    public void ClearTargetCharacterList() => _targetCharacterList.Clear();

    public void ResetTargetCharacter()
    {
        ClearTargetCharacterList();
        if (owner) owner.TargetCharacter = null;
    }
}
