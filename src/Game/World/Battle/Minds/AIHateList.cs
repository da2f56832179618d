using Game;

namespace AI;

/// <summary>Whom a character hates: that comes before whomever it chose to aim at.</summary>
public sealed class AIHateList(Commander ownerCharacter)
{
    private Commander? _AggroTarget;

    /// <summary>How much it hates everybody who has done something to it.</summary>
    public Dictionary<Commander, AIThreat> Threats { get; } = [];

    public Commander OwnerCharacter { get; } = ownerCharacter;

    /// <summary>Nobody while the target cannot be fought.</summary>
    public Commander? AggroTarget
    {
        get => _AggroTarget.Live() is { Battle.IsTargetDisableState: false } target && target.Stat.Kind != OwnerCharacter.Stat.Kind ? target : null;
        set
        {
            if (value == _AggroTarget) return;
            _AggroTarget = value;
            if (!OwnerCharacter || !OwnerCharacter.Stat.HasAuthority) return;
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerTargetChange, value != null);
            if (value && OwnerCharacter.NetworkSceneObject)
                Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live()?.SendAggroTarget(OwnerCharacter, value.NetworkSceneId);
        }
    }
}
