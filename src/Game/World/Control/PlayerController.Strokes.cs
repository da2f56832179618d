using System.Numerics;

namespace Game;

// The attack button, and the dodge.
public partial class PlayerController
{
    /// <summary>The automatic fight's pause after each press.</summary>
    private const float PauseByHand = 0.5f;

    /// <summary>What counts as the way to the target while there is none.</summary>
    private const float NoTarget = 1000;

    /// <summary>A target is kept a little farther than it is found, so that it does not come and go.</summary>
    private const float FarAway = 1.3f;

    /// <summary>The attack button is down, whether or not the character can strike now.</summary>
    private bool _isHoldingAttack;

    /// <summary>Strikes as long as the button is held.</summary>
    public void OnPressAttackAButton() => Strike(isPressed: true);

    /// <param name="isPressed">Just now. A finger that only stays on the button leaves a skill that waits its turn.</param>
    private void Strike(bool isPressed)
    {
        if (!_isBattleZone || _playerCharacter.Live() is not { Battle: var battle } character) return;
        _isHoldingAttack = true;
        if (!battle.IsEnableAttack(null))
        {
            if (isPressed) ShowDisableControlMessage(battle.WhyNotAttack());
            return;
        }
        IsPressingAttackButton = true;
        if (isPressed) ClearReserveSkill();
        if (character.Anim?.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack) != true) PickTarget();
        LeaveToPlayer();
        battle.PlayAttack();
    }

    public void OnReleaseAttackAButton()
    {
        _isHoldingAttack = false;
        if (!IsPressingAttackButton) return;
        IsPressingAttackButton = false;
        if (_playerCharacter) _playerCharacter.Battle.StopAttack(forceExit: false);
    }

    public void OnPressDodgeButton()
    {
        if (_playerCharacter.Live() is not { Battle: var battle } character) return;
        var mayDodge = battle.IsEnableInputMove() && !character.IsOnState(QXComponent.DodgeState) && !character.GetTransformState()
            && battle.EvadePoint >= character.Stat.EvadeUsePoint && _isBattleZone;
        if (!mayDodge)
        {
            ShowDisableControlMessage(battle.WhyNotDodge(_isBattleZone));
            return;
        }
        IngameControl.Live()?.dodgeButtonInfo.Live()?.SetDodge();
        character.Movement.RequestDodge();
        ClearReserveSkill();
    }

    public void OnReleaseDodgeButton() { }

    /// <summary>Whoever goes on striking or shooting when the target has fallen turns to the next.</summary>
    public void FindNextTarget()
    {
        if (IsPressingAttackButton || IsPressingSkillButtons) ReplaceTarget();
    }

    /// <summary>Aims at somebody else when the target has fallen.</summary>
    public void ReplaceTarget()
    {
        if (_playerCharacter.Live()?.TargetCharacter is null) PickTarget();
    }

    /// <summary>Aims at whoever is nearest, unless the player keeps to one target.</summary>
    private void PickTarget()
    {
        if (_playerCharacter.Live() is not { } character || _playerControlInfo.Live() is not { } control) return;
        if (Global.Instance.playerGlobalInfo.TargetLockType != eTargetLockType.Free && character.TargetCharacter is not null) return;
        if (character.Battle.FindNewTarget(control.recognizeMaxDistance, control.recognizeAngle * 0.5f, useRenderCull: true, useObstacle: false) is not { } found) return;
        var place = character.TF.Position;
        var present = character.TargetCharacter is { } target ? Vector3.Distance(place, target.TF.Position) : NoTarget;
        if (Vector3.Distance(place, found.TF.Position) < present) character.SetTargetCharacter(found, lookAt: false, attachedFx: true);
    }

    /// <summary>Whoever was hit or thrown with the button down strikes again as soon as that is over.</summary>
    private void GoOnStriking()
    {
        if (_isHoldingAttack && _playerCharacter.Live() is { Battle: { skillLock: false, ComboAttackNum: 0 } battle } character
            && character.Anim?.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack) == false && battle.IsEnableAttack(null)) Strike(isPressed: false);
    }

    /// <summary>Whoever has walked away no longer aims. The automatic fight looks farther.</summary>
    private void LeaveFarTarget()
    {
        if (Global.GameManager.IngameSetting.IsAutoBattleMode() || _playerControlInfo.Live() is not { } control) return;
        if (_playerCharacter.Live() is not { } character || character.TargetCharacter.Live() is not { } target) return;
        if (Vector3.Distance(character.TF.Position, target.TF.Position) > control.recognizeMaxDistance * FarAway)
            character.SetTargetCharacter(null, lookAt: false, attachedFx: false);
    }

    private void LeaveToPlayer()
    {
        if (_playerAiController) _playerAiController.pauseTime = PauseByHand;
    }
}
