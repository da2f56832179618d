namespace Game;

/// <summary>How the buffs of others take a character's will. The dead feel nothing, but whatever held them still ends.</summary>
public sealed partial class CharacterStat
{
    public CrowdControlStateRef crowdControlStateRef { get; } = new();

    /// <summary>Forgets what holds the character, without ending it.</summary>
    public void ResetCrowdControlState()
    {
        crowdControlStateRef.ResetRefCount();
        LetAct<QXCharActionCCStun>(eActiveBuffType.Stun, static (stun, _) => stun.Execute());
        LetAct<QXCharActionCCFreeze>(eActiveBuffType.Freezing, static (freeze, _) => freeze.Execute());
        LetAct<QXCharActionCCChaos>(eActiveBuffType.Chaos, static (chaos, caster) =>
        {
            chaos.SetCaster(caster);
            chaos.Execute();
        });
        On(eActiveBuffType.Taunt, static (stat, isEnter, caster) => stat.OnTaunt(isEnter, caster));
        On(eActiveBuffType.Silent, static (stat, isEnter, _) =>
        {
            if (!isEnter || stat.IsAlive) stat.Find<QXCharActionCCSilent>()?.Silent(isEnter);
        });
        On(eActiveBuffType.Invincible, static (stat, isEnter, _) => stat.OnInvincible(isEnter));
    }

    private bool IsAlive => _owner!.Battle.HealthPoint >= 1;

    private void On(eActiveBuffType effect, Action<CharacterStat, bool, Commander?> react) => crowdControlStateRef.OnChange(effect, (_, isEnter, caster) =>
    {
        if (_owner) react(this, isEnter, caster);
    });

    /// <summary>An effect that takes the place of what the character does, unless that is stronger.</summary>
    private void LetAct<T>(eActiveBuffType effect, Action<T, Commander?> execute) where T : QXComponent =>
        On(effect, (_, isEnter, caster) => Act(isEnter, caster, execute));

    private void Act<T>(bool isEnter, Commander? caster, Action<T, Commander?> execute) where T : QXComponent
    {
        if (Find<T>() is not { } action) return;
        if (!isEnter) action.ExitProcess();
        else if (IsAlive && _owner!.stateMgr.SetAction(action)) execute(action, caster);
    }

    private void OnTaunt(bool isEnter, Commander? caster)
    {
        // Nobody can be provoked by who cannot be attacked.
        if (isEnter && (caster == null || caster.Battle.IsTargetDisableState)) return;
        Act<QXCharActionCCTaunt>(isEnter, caster, static (taunt, caster) =>
        {
            taunt.SetCaster(caster!);
            taunt.Execute();
        });
        if (!isEnter) _owner!.AggroTarget = null;
    }

    private void OnInvincible(bool isEnter)
    {
        if (isEnter && !IsAlive) return;
        _owner!.Battle.IsInvincible = isEnter;
        if (IsOwnPlayer) Log.Info($"Server Invincible {isEnter}");
    }

    private T? Find<T>() where T : QXComponent => _owner.Live()?.FindQXComponent<T>();
}
