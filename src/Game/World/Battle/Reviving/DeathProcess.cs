/*
 * Takes a character through death: Death enters the state, Update follows the help of companions
 * while a player lies there, and Revive gives colliders, name and control back.
 * CharacterBattle.Die puts the component on the state manager first and then calls Death. The
 * stage of the help lives in CurrentReviveState on CharacterBattle, which the revival offer, the
 * help gauge and Update all write, while the seconds of help are counted here.
 */
using UIExtension;

namespace Game;

/// <summary>The character lies dead, from its fall until it gets up.</summary>
public partial class DeathProcess : QXComponent
{
    private const int DeathAlarm = 40020001;
    private const float AlarmSeconds = 2, SecondsOfPause = 0.5f;

    /// <summary>What was asked of the body and must not happen to the corpse.</summary>
    private static readonly int[] s_triggers =
    [
        CharacterAnimatorHash.Dodge, CharacterAnimatorHash.DodgeBack, CharacterAnimatorHash.Trigger_Damage, CharacterAnimatorHash.Trigger_Revive,
        CharacterAnimatorHash.SkillNext, CharacterAnimatorHash.ChargingNext,
    ];

    /// <summary>Seconds that a companion has been helping.</summary>
    private float fReviveHelpCount;

    public override int StateID => DeathState;

    public override int PriorityID => 0;

    private bool IsOwnPlayer => Owner.Live() is { } owner && owner.IsMyPlayerCommander();

    private static BaseGameManager? Game => Level.Instance.Live()?.GetGameMgr<BaseGameManager>();

    /// <summary>The character falls, or lies where it had fallen before it came into sight. Nobody dies twice.</summary>
    public void Death(int attackerNetworkSceneId)
    {
        if (IsOnState(DeathState) || Owner.Live() is not { } owner) return;
        var isPlayer = owner is Player;
        if (isPlayer) BeforeFall(owner);
        Process();
        owner.Battle.HealthPoint = 0;
        owner.Battle.CallOff();
        if (isPlayer) Stop(owner);
        owner.DetachTargetEffect();
        if (IsOwnPlayer) LeavePlay(owner);
        Fall(owner);
        owner.Battle.FinalizeBodyColliders();
        owner.ShowDisplayName(false);
        // eNone matches no case in Update, so the help logic rests until the offer started by
        // SetReviveInfo sets eHelpWating or eDead, about 3 seconds later for the own player.
        owner.Battle.CurrentReviveState = eReviveState.eNone;
        fReviveHelpCount = 0;
        if (isPlayer && Global.IsInGame) owner.Battle.SetReviveInfo(attackerNetworkSceneId);
        if (IsOwnPlayer) Global.AutoMoveManager.StopAutoMove();
    }

    /// <summary>The character gets up.</summary>
    public virtual void Revive()
    {
        if (Owner.Live() is not { } owner) return;
        if (owner.Stat.HasAuthority) owner.Anim?.SetAnimatorTrigger(CharacterAnimatorHash.Trigger_Revive);
        owner.Battle.InitializeBodyColliders();
        if (IsOwnPlayer)
        {
            owner.Battle.InitializeSkillInfos();
            owner.PlayerController.Live()?.InitializeSkillset(owner.characterPosture, false);
        }
        HideMarks(owner);
        owner.Battle.IsChanneling = false;
        owner.Battle.SetEnableReviveCollider(false);
        owner.ShowRecoveryGauge(false);
        ExitProcess();
        if (IsOwnPlayer) ReturnToPlay(owner);
        // Only a rise with no helper recorded raises the count, and GetReviveCost prices the next
        // rise as reviveCount + 1: with the count at 2, the next is priced as the third.
        // HelperCommand has to be read before the next line clears it.
        if (owner.Battle.HelperCommand == null) owner.Battle.reviveCount++;
        owner.Battle.HelperCommand = null;
        if (owner.Stat.HasAuthority) owner.AiController.Live()?.SetAutoControl(IsOwnPlayer ? Global.GameManager.IngameSetting.AutoBattleMode : eAutoModeType.AutoSkill);
        owner.ShowDisplayName(true);
    }

    /// <summary>Companions come and go while a player lies there.</summary>
    public override void Update(float deltaTime)
    {
        if (Owner.Live() is not Player { Battle: { } battle }) return;
        switch (battle.CurrentReviveState)
        {
            case eReviveState.eHelpWating:
                // Starts the next helper from zero: when help breaks off after 2 seconds the state
                // returns to eHelpWating, and those seconds are dropped here.
                fReviveHelpCount = 0;
                if (!battle.CheckisRevivePossibility()) OfferHelp(battle, false);
                break;
            case eReviveState.eDead:
                if (battle.CheckisRevivePossibility()) OfferHelp(battle, true);
                break;
            case eReviveState.eReviveWating:
                fReviveHelpCount += deltaTime;
                // The comparison is strict: with reviveHelpTime at 3, a count of exactly 3 waits
                // for another frame. The new state matches no case, so this happens once, and its
                // setter hides the gauge and switches the collider off.
                if (fReviveHelpCount > battle.reviveHelpTime) battle.CurrentReviveState = eReviveState.eReviveComplete;
                break;
        }
    }

    /// <summary>
    /// Called only when the possibility has flipped, so the collider is not set anew each frame.
    /// Collider and state change together, because the state decides which flip Update looks for
    /// next.
    /// </summary>
    private static void OfferHelp(CharacterBattle battle, bool isPossible)
    {
        battle.SetEnableReviveCollider(isPossible);
        battle.CurrentReviveState = isPossible ? eReviveState.eHelpWating : eReviveState.eDead;
    }

    /// <summary>Companions may hear of it.</summary>
    private static void BeforeFall(Commander owner)
    {
        if (owner.Stat.HasAuthority && Global.GameManager.IngameSetting.World.AnnouncesFalls && TextExtension.GetMessageText(DeathAlarm, out _))
            Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>()?
                .SendCharacterWarningMessage(owner, DeathAlarm, owner.DisplayName ?? "", AlarmSeconds, 0, true);
        owner.AiController.Live()?.SetAutoControl(eAutoModeType.None);
    }

    private static void Stop(Commander owner)
    {
        owner.Movement.StopMoving();
        owner.Battle.StopAllActions(owner.Battle.verifyingSkill, gotoIdle: true, skillCancel: true);
        if (owner.AiController) owner.AiController.pauseTime = SecondsOfPause;
    }

    private static void LeavePlay(Commander owner)
    {
        owner.ExitProcess<NewAttackProcess>();
        owner.ExitProcess<SkillProcess>();
        owner.ExitProcess<ChargingSkillProcess>();
        // At most one of the two is interrupted, and a return to town heeds it only while still
        // casting.
        if (owner.IsOnState(InteractState)) owner.FindQXComponentInStack<QXInteractComponent>()?.Interrupt();
        else if (owner.IsOnState(ReturnTowntState)) owner.FindQXComponentInStack<QXReturnTownComponent>()?.Interrupt();
        Game?.ShowIngameControl();
    }

    /// <summary>Whoever drives a monster also drives its fall.</summary>
    private static void Fall(Commander owner)
    {
        // Reads as (authority and not a player) or no animator. A monster driven here leaves at
        // once, with neither pose nor burst from this method; the own player passes, and so does a
        // character driven elsewhere.
        if (owner.Stat.HasAuthority && owner is not Player || owner.Anim is not { } animation) return;
        animation.ResetAllAnimatorParameter();
        if (owner.Stat.HasAuthority)
            foreach (var trigger in s_triggers) animation.ResetAnimatorTrigger(trigger);
        // Only a character driven elsewhere can lie already: with its peer state Dead it is shown
        // as a corpse, without the fall and, for a monster, without the burst.
        var liesAlready = !owner.Stat.HasAuthority && owner._peerInfo?.state == CharacterState.Dead;
        animation.PlayAnimState(liesAlready ? CharacterAnimatorHash.Corpse : CharacterAnimatorHash.StandDeath, 0);
        if (!liesAlready && owner is Monster monster) monster.Burst();
    }

    private static void HideMarks(Commander owner)
    {
        if (owner is not Player player) return;
        player.ShowHelpEffect(false);
        player.ShowDeathEffect(false);
        player.ShowReviveWaitEffect(false);
    }

    private static void ReturnToPlay(Commander owner)
    {
        owner.Battle.CurrentReviveState = eReviveState.eNone;
        Game?.ShowIngameControl();
        if (owner is Player { NetInfo: { } info } player
            && Global.UIManager.FindChildHUD<AtpControlWidget>(eHUDName.Controller) is { } controls)
        {
            controls.UseGuardianTransform(player.characterClass, player.characterPosture, -1, false);
            controls.InitGuardian(player, info.GuardianLastActiveInfo, info.GuardianCoolTimeInfoList);
        }
        // Closes the widget that the revival offer opened for the own player.
        Global.UIManager.hud.Live()?.SetActiveReviveWidget(false);
    }
}
