/*
 * Turns presses and releases of the skill buttons, from screen or keys, into calls on the
 * character's battle. OnPressSkillButton sorts out what can't start now and hands the rest to
 * Press, which begins the skill, reserves it or shows a notice. OnReleaseSkillButton then ends the
 * skill kept in _pressedSkill. One button counts at a time: while a slot is marked in
 * _isPressingSkillKey, further presses are ignored until it is released.
 */
namespace Game;

// The five skill buttons: what a press does.
public partial class PlayerController
{
    /// <summary>Seconds after a press in which the same button is not meant again.</summary>
    private const float _skillButtonReInputIgnoreTime = 0.3f;
    private const float _poseChangeReinputIgnoreTime = 0.3f;

    /// <summary>
    /// The lowest value lets the very first change through, whatever the clock shows.
    /// </summary>
    private double _poseChangeLastUseTime = double.MinValue;

    /// <summary>What was on the button when it was pressed. The other set may be there by now.</summary>
    private Skill? _pressedSkill;

    private SkillButtonInfo[] Buttons => IngameControl.Live()?.skillButtonInfos ?? [];

    public void OnPressSkillButton(int index)
    {
        if (IsPressingSkillButtons || index < 0 || index >= SkillSlots) return;
        // Marked before the checks below, so even a press that starts nothing counts as held until
        // its release.
        _isPressingSkillKey[index] = true;
        Global.AutoMoveManager.StopAutoMove();
        if (_playerCharacter.Live() is not { Battle: var battle } || FindButton(index) is not { Skill: { } skill, IsPressingButton: false, IsSkillEnableState: true } button) return;

        var isCharge = skill.Info._tblPlayerSkill is { SkillUseType: eSkillUseType.Charging or eSkillUseType.ChargingStack };
        var isTooSoon = Clock.GameTime - button.LastUseTime <= _skillButtonReInputIgnoreTime;
        // The order matters: a charging skill pressed again within 0.3 seconds, or during a
        // charge, is cancelled, while other skills pressed so soon are dropped without a message.
        if (battle.IsChanneling) ShowDisableControlMessage(battle.WhyNotSkill(skill));
        else if (isCharge && (isTooSoon || battle.IsChargingState)) battle.EndSkill(battle.verifyingSkill ?? skill, _cancel: true).LeaveRunning();
        else if (isTooSoon) return;
        else if (battle.skillLock || battle.skillVerifying || IsBusyByItself(battle)) ShowDisableControlMessage(battle.WhyNotSkill(skill));
        else Press(button, index, skill, battle);
    }

    public void OnReleaseSkillButton(int index)
    {
        if (index < 0 || index >= SkillSlots) return;
        _isPressingSkillKey[index] = false;
        // Only a press that began or reserved a skill set this flag; after a refused one there is
        // nothing to end.
        if (FindButton(index) is not { IsPressingButton: true } button) return;
        button.IsPressingButton = false;
        if (_playerCharacter) _playerCharacter.Battle.EndSkill(_pressedSkill, _cancel: false).LeaveRunning();
    }

    public void OnReleaseAllSkillButtons(bool releaseButton)
    {
        for (var slot = 0; slot < SkillSlots; slot++) OnReleaseSkillButton(slot);
    }

    /// <summary>Changes to the skills of the other posture.</summary>
    public void OnClickSwitchSkillSet()
    {
        if (_playerCharacter == null || Clock.GameTime - _poseChangeLastUseTime <= _poseChangeReinputIgnoreTime) return;
        var posture = _playerCharacter.characterPosture == eCharacterPostureType.Attack ? eCharacterPostureType.Defence : eCharacterPostureType.Attack;
        if (IsPoseChangingSkills)
        {
            ShowDisableControlMessage(CharacterBattle.NotNow);
            return;
        }
        ChangeSkillSet(posture);
        Global.Instance.playerGlobalInfo.PlayerPosture = posture;
        Global.AutoMoveManager.StopAutoMove();
        // Set only after a change that went through, so a refused one does not start the wait
        // anew.
        _poseChangeLastUseTime = Clock.GameTime;
    }

    /// <summary>
    /// Checks the upper end only; callers must not pass a negative index.
    /// </summary>
    private SkillButtonInfo? FindButton(int index) => index < Buttons.Length ? Buttons[index].Live() : null;

    /// <summary>The automatic fight is in the middle of something.</summary>
    private bool IsBusyByItself(CharacterBattle battle) =>
        _playerCharacter!.IsMyPlayerCommander() && Global.GameManager.IngameSetting.AutoBattleMode == eAutoModeType.AutoSkill
        && (!battle.IsEnableSkill() || battle.IsSkillMotionState || battle.IsChargingState);

    private void Press(SkillButtonInfo button, int index, Skill skill, CharacterBattle battle)
    {
        // Noted even if only a notice follows, so quick repeats are held back then too.
        button.LastUseTime = (float)Clock.GameTime;
        _pressedSkill = skill;
        if (battle.IsEnableUseSkill(skill) && !skill.IsChanneling)
        {
            PickTarget();
            LeaveToPlayer();
            button.IsPressingButton = true;
            ClearReserveSkill();
            battle.BeginSkill(skill).LeaveRunning();
        }
        else if (battle.IsEnableReserveSkill(skill))
        {
            button.IsPressingButton = true;
            // Pressing the button of the waiting skill again takes it back; another button takes
            // its place.
            if (index == _reservedSkillIndex) ClearReserveSkill();
            else SetReserveSkill(index);
        }
        else battle.ShowSkillNoticeMessageText(skill);
    }
}
