using System.Numerics;

namespace Game;

// The attack button, and the dodge.
public partial class PlayerController
{
    /// <summary>Seconds for which the automatic fight leaves the character to the player.</summary>
    private const float SecondsByHand = 0.5f;

    /// <summary>What counts as the way to the target while there is none.</summary>
    private const float NoTarget = 1000;

    /// <summary>A target is kept a little farther than it is found, so that it does not come and go.</summary>
    private const float FarAway = 1.3f;

    private const double SecondsOutOfReach = 2;

    /// <summary>Seconds in which a stroke begins, if nothing keeps the character from it.</summary>
    private const double SecondsToStroke = 0.4;

    /// <summary>A single press counts so long while blows keep the character from its stroke, or break that off: long enough for a third try.</summary>
    private const double SecondsOfTap = 1.5;

    /// <summary>The attack button is down, whether or not the character can strike now.</summary>
    private bool _isHoldingAttack;

    /// <summary>Until then the button counts as held, so that whoever only taps it strikes once all the same.</summary>
    private double _tapUntil;

    /// <summary>Whom blows have reached last, and how long he still counts as the opponent when he is out of reach.</summary>
    private Commander? _engaged;
    private double _engagedUntil;

    private bool IsStrokeToCome => _isRunningUp && _runsFor is null || Clock.GameTime < _tapUntil;

    /// <summary>Strikes as long as the button is held.</summary>
    public void OnPressAttackAButton() => Strike(isPressed: true);

    /// <param name="isPressed">Just now. A finger that only stays on the button leaves a skill that waits its turn.</param>
    private void Strike(bool isPressed)
    {
        if (_playerCharacter.Live() is not { Battle: var battle } character) return;
        _isHoldingAttack = true;
        if (isPressed) _tapUntil = Clock.GameTime + SecondsOfTap;
        TakeOver();
        if (!battle.IsEnableAttack(null))
        {
            if (battle.WhyNotAttack() is { } reason) ShowDisableControlMessage(reason);
            return;
        }
        IsPressingAttackButton = true;
        if (isPressed) ClearReserveSkill();
        if (character.Anim?.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack) != true) PickTarget(isAsked: isPressed);
        LeaveToPlayer();
        if (!RunsUpFor(null)) BeginStroke(battle);
    }

    /// <summary>A fight that a quest has begun is over as soon as the player wants to fight himself.</summary>
    private void TakeOver()
    {
        const int ByHand = 40031240;
        if (Global.GameManager.IngameSetting is not { IsFightOfQuest: true } ingame) return;
        ingame.AutoBattleMode = eAutoModeType.None;
        _playerCharacter!.TellWhyNot(ByHand);
    }

    public void OnReleaseAttackAButton()
    {
        var wasInVain = StrikesInVain;
        _isHoldingAttack = false;
        if (wasInVain && _isRunningUp && _runsFor is null && _playerCharacter.Live() is { } character && !IsAStepAway(character))
        {
            // The long way was the finger's. At its end nobody strikes the air.
            StopRunningUp();
            ForgetTap();
        }
        if (!IsStrokeToCome) StopStriking();
    }

    private void BeginStroke(CharacterBattle battle)
    {
        _tapUntil = Math.Max(_tapUntil, Clock.GameTime + SecondsToStroke);
        TurnToThing(_playerCharacter!);
        battle.PlayAttack();
    }

    /// <summary>A blow has fallen, or the player wants something else by now.</summary>
    public void ForgetTap() => _tapUntil = 0;

    private void StopStriking()
    {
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
        ForgetTap();
        IngameControl.Live()?.dodgeButtonInfo.Live()?.SetDodge();
        character.Movement.RequestDodge();
        ClearReserveSkill();
    }

    public void OnReleaseDodgeButton() { }

    /// <summary>Whoever goes on striking or shooting turns to the next when the target has fallen, and to who bites him when it is far away.</summary>
    public void FindNextTarget()
    {
        if (!IsPressingAttackButton && !IsPressingSkillButtons || _playerCharacter.Live() is not { } character) return;
        if (character.TargetCharacter is null) PickTarget(isAsked: false);
        else if (!IsLockedOn) TurnToWhoBites(character);
    }

    private static bool IsLockedOn => Global.Instance.playerGlobalInfo.TargetLockType != eTargetLockType.Free;

    /// <summary>
    /// Whoever fights somebody goes on with him, unless he is out of reach or the player turns his back on him. Else aims at whoever is
    /// nearest; of those within reach one that a quest asks for comes first.
    /// </summary>
    /// <param name="isAsked">The player has just pressed a button. One that only stays down wakes nobody great.</param>
    private void PickTarget(bool isAsked = true)
    {
        if (_playerCharacter.Live() is not { } character || _playerControlInfo.Live() is not { } control) return;
        if (!IsLockedOn && IsBusyWithThing(character))
        {
            character.SetTargetCharacter(null, lookAt: false, attachedFx: false);
            return;
        }
        if (character.TargetCharacter is not null && (IsLockedOn || IsEngaged(character) && !IsSteeringAway(character))) return;
        if ((Find(StrokeRange(character)) ?? Find(control.recognizeMaxDistance)) is not { } found || !isAsked && IsGreatAndAtPeace(found)) return;
        var place = character.TF.Position;
        var present = character.TargetCharacter is { } target ? Vector3.Distance(place, target.TF.Position) : NoTarget;
        if (Vector3.Distance(place, found.TF.Position) < present) character.SetTargetCharacter(found, lookAt: false, attachedFx: true);
        TurnToWhoBites(character);

        Commander? Find(float distance) =>
            character.Battle.FindNewTarget(MathF.Min(distance, control.recognizeMaxDistance), control.recognizeAngle * 0.5f, useRenderCull: true, useObstacle: false);
    }

    private static bool IsGreatAndAtPeace(Commander somebody) => somebody is Monster { IsGreat: true, TargetCharacter: null };

    private void TurnToWhoBites(Commander character)
    {
        if (!IsEngaged(character) && character.Battle.FindHunter(StrokeRange(character)) is { } hunter)
            character.SetTargetCharacter(hunter, lookAt: false, attachedFx: true);
    }

    /// <summary>Blows reach the target, or did a moment ago and will again: it was thrown back, or the player has stepped aside.</summary>
    private bool IsEngaged(Commander character)
    {
        if (character.TargetCharacter is not { Battle.IsTargetDisableState: false } target) return false;
        if (character.GetDistanceCommander(target) <= StrokeRange(character)) (_engaged, _engagedUntil) = (target, Clock.GameTime + SecondsOutOfReach);
        return _engaged == target && Clock.GameTime < _engagedUntil;
    }

    /// <summary>Metres within which strokes come to their target without a run.</summary>
    private static float StrokeRange(Commander character) =>
        character.Battle.FindAttack(FirstStroke) is { Info._tblAttack: { } row } stroke ? MathF.Max(row.DashRange, stroke.Reach) : 0;

    /// <summary>Whoever was hit or thrown with the button down strikes again as soon as that is over, and goes after who has left his reach.</summary>
    private void GoOnStriking()
    {
        if (_playerCharacter) NoteReach(_playerCharacter);
        var isTap = !_isHoldingAttack && Clock.GameTime < _tapUntil;
        if (!_isHoldingAttack && !isTap || _isRunningUp || _playerCharacter.Live() is not { } character) return;
        if (isTap && character.Battle.IsOffItsFeet && IsMakingOff(character))
        {
            // He would rather get away by now.
            ForgetTap();
            return;
        }
        if (StrikesInVain && IsSteeringAway(character))
        {
            // Neither to him nor at the air: the player would rather walk.
            StopStriking();
            return;
        }
        if (character.Anim?.GetAnimatorBool(CharacterAnimatorHash.MeleeAttack) != false)
        {
            _runsFor = null;
            if (IsAStepAway(character) && !IsBeforeThing(character)) character.Battle.StopAttack(forceExit: false);
        }
        else if (!character.Battle.skillLock && character.Battle.IsEnableAttack(null) && character.Battle.ComboAttackNum == 0)
        {
            Strike(isPressed: false);
            _isHoldingAttack = !isTap;
        }
    }

    /// <summary>Who is bitten before he has aimed at anybody gets away from who bites him.</summary>
    private bool IsMakingOff(Commander character) =>
        character.TargetCharacter is null && character.Battle.FindHunter(StrokeRange(character)) is { } hunter
            ? IsSteeringAgainst(hunter.TF.Position - character.TF.Position) : IsSteeringAway(character);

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
        if (_playerAiController) _playerAiController.pauseTime = SecondsByHand;
    }
}
