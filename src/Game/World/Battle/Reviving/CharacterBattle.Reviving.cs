using System.Collections;

namespace Game;

// The character's fall, and the ways in which a player gets up again.
public partial class CharacterBattle
{
    /// <summary>Seconds between the fall and the offer to get up.</summary>
    private const float reviveDelayTime = 3;

    /// <summary>The own character's state is told on the event bus.</summary>
    public eReviveState CurrentReviveState
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (_owner.Live() is not { } owner) return;
            if (value == eReviveState.eReviveComplete)
            {
                if (owner is Player player) player.ShowReviveWaitEffect(true);
                SetEnableReviveCollider(false);
                owner.ShowRecoveryGauge(false);
            }
            if (owner.IsMyPlayerCommander()) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ChangeReviveState, value);
        }
    }

    /// <summary>The character falls, once. Where nobody fights only its health is gone.</summary>
    public void Die(int attackerNetworkSceneId)
    {
        if (IsDeathState || _owner.Live() is not { } owner) return;
        if (owner.FindQXComponent<DeathProcess>() is not { } death) HealthPoint = 0;
        else if (owner.stateMgr.SetAction(death)) death.Death(attackerNetworkSceneId);
    }

    public void Revive() => _owner.Live()?.FindQXComponent<DeathProcess>()?.Revive();

    /// <summary>Asks the server to let the character get up; false when it refused.</summary>
    public Task<bool> SendRevive(bool isCash) => _owner.Live()?.FindQXComponent<BattleDeathComponent>()?.SendRevive(isCash) ?? Task.FromResult(false);

    /// <summary>What the next rise on the spot costs.</summary>
    public short GetReviveCost() => Global.GameManager.IngameSetting.World.PriceOfRising(reviveCount + 1);

    /// <summary>Whether a companion could help the character up now. Nobody helps strangers.</summary>
    public bool CheckisRevivePossibility() =>
        Global.GameManager.IngameSetting.TblGameMode is { UsableRevivalHelp: true } && _owner.Live() is { Stat.Kind: EPlayerKind.Our }
        && Level.Instance.Live()?.GetGameMgr<BattleGameManager>()?.HasHelper() == true;

    /// <summary>Offers to get up, 3 seconds later, if the character still lies there.</summary>
    public void SetReviveInfo(int attackerNetworkSceneId)
    {
        if (_owner.Live() is { } owner) Global.StartRoutine(OfferRevival(owner, attackerNetworkSceneId));
    }

    /// <param name="remainSecond">−1 when the help was broken off.</param>
    public void SetReviveHelpGaugeReset(int networkSceneId, int helperNetworkSceneId, float remainSecond)
    {
        var isHelping = remainSecond != -1;
        _owner.Live()?.ShowRecoveryGauge(isHelping);
        if (!isHelping && CurrentReviveState == eReviveState.eReviveComplete)
        {
            // Broken off in the last moment: somebody else may still help.
            SetEnableReviveCollider(true);
            (_owner.Live() as Player)?.ShowReviveWaitEffect(false);
        }
        HelperCommand = isHelping ? Global.ObjectManager.FindByNID<Commander>(helperNetworkSceneId) : null;
        CurrentReviveState = isHelping ? eReviveState.eReviveWating : eReviveState.eHelpWating;
        reviveHelpTime = remainSecond;
    }

    /// <summary>The own player sees the fall and can do nothing until then; whatever happens meanwhile, he gets his input back.</summary>
    private IEnumerator OfferRevival(Commander owner, int attackerNetworkSceneId)
    {
        var isOwn = owner.IsMyPlayerCommander();
        if (isOwn)
        {
            while (Global.UIManager.IsNetworkCommunicationProgress()) yield return null;
            if (!LiesDead(owner)) yield break;
            Global.UIManager.OnDeath();
            Global.UIManager.OnNetworkCommunicationProgress(true, false);
        }
        for (var waited = 0f; waited < reviveDelayTime && LiesDead(owner); waited += Clock.Delta) yield return null;
        if (isOwn) Global.UIManager.OnNetworkCommunicationProgress(false, true);
        if (owner is not Player player || !LiesDead(player)) yield break;

        // Whoever could help may lie there himself, and has to see by whom he is needed once he stands again.
        while (!isOwn && !CheckisRevivePossibility())
        {
            yield return null;
            if (!LiesDead(player)) yield break;
        }
        var isPossible = CheckisRevivePossibility();
        if (isPossible)
        {
            SetEnableReviveCollider(true);
            player.ShowHelpEffect(true);
            player.ShowDeathEffect(true);
        }
        if (!isOwn || Global.UIManager.hud.Live() is not { } page) yield break;
        page.SetActiveReviveWidget(true);
        page.SetReviveWidgetInfo(player, GetReviveCost(), attackerNetworkSceneId);
        CurrentReviveState = isPossible ? eReviveState.eHelpWating : eReviveState.eDead;
        player.FindQXComponent<QXCharActionPVPHonorDeath>()?.SetReviveWidget();
    }

    private static bool LiesDead(Commander owner) => owner && owner.Battle.IsDeathState;
}
