namespace Game;

// Of all that keeps the character from acting, the strongest decides what it does.
public partial class CharacterBattle
{
    /// <summary>The lower, the stronger.</summary>
    public static int GetActiveBuffPriority(eActiveBuffType type) => type switch
    {
        eActiveBuffType.Freezing => 1,
        eActiveBuffType.Stun => 2,
        eActiveBuffType.Taunt => 4,
        eActiveBuffType.Chaos => 5,
        eActiveBuffType.Silent => 6,
        _ => Weakest,
    };

    /// <summary>Begins the strongest anew, after something has ended that was stronger. The dead stay where they lie.</summary>
    public void SetLowPriorityBuffAction()
    {
        if (!IsDeathState && HealthPoint >= 1 && FindStrongest()?.Info is { } info) SetActiveBuffAction(info.activeBuffInfo.type, info.caster);
    }

    public void SetActiveBuffAction(eActiveBuffType type, Commander? caster)
    {
        switch (type)
        {
            case eActiveBuffType.Stun:
                Take<QXCharActionCCStun>()?.Execute();
                break;
            case eActiveBuffType.Freezing:
                Take<QXCharActionCCFreeze>()?.Execute();
                break;
            case eActiveBuffType.Silent:
                Take<QXCharActionCCSilent>()?.Execute();
                break;
            case eActiveBuffType.Taunt when Take<QXCharActionCCTaunt>() is { } taunt:
                taunt.SetCaster(caster);
                taunt.Execute();
                break;
            case eActiveBuffType.Chaos when Take<QXCharActionCCChaos>() is { } chaos:
                chaos.SetCaster(caster);
                chaos.Execute();
                break;
        }
    }

    /// <summary>Forgets what buffs have made of the character.</summary>
    public void ResetActiveBuffValue()
    {
        IsInvincible = false;
        if (_owner) _owner.AggroTarget = null;
    }

    /// <summary>Only the strongest that holds the character is seen: whether a new buff is, for which the others then give way.</summary>
    private bool TakeOverShow(BuffInfo buffInfo)
    {
        if (!buffInfo.IsActiveBuff) return true;
        var priority = GetActiveBuffPriority(buffInfo.activeBuffInfo.type);
        foreach (var (info, _) in BuffList)
            if (info.IsActiveBuff && GetActiveBuffPriority(info.activeBuffInfo.type) < priority) return false;
        foreach (var (info, buff) in BuffList)
            if (info.IsActiveBuff) buff.DestroySustainEffects();
        return true;
    }

    /// <summary>Of equals the latest.</summary>
    private Buff? FindStrongest()
    {
        Buff? strongest = null;
        var best = Weakest;
        foreach (var (info, buff) in BuffList)
        {
            if (!info.IsActiveBuff || GetActiveBuffPriority(info.activeBuffInfo.type) is var priority && priority > best) continue;
            (strongest, best) = (buff, priority);
        }
        return strongest;
    }

    private static int PriorityOf(Buff buff) => GetActiveBuffPriority(buff.Info.activeBuffInfo.type);

    private T? Take<T>() where T : QXComponent
    {
        if (_owner.Live()?.FindQXComponent<T>() is not { } action) return null;
        _owner!.stateMgr.SetAction(action);
        return action;
    }
}
