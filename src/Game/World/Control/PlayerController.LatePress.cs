namespace Game;

// A skill that is pressed a moment too early, while another button is still down, an answer is awaited or the body gets up: it counts as soon as it may.
// What has to be held begins as soon as it may, too, as long as its button is held.
public partial class PlayerController
{
    /// <summary>As long as a throw and getting up after it.</summary>
    private const double SecondsOfEarlyPress = 1.5;

    private int _earlySlot = NoSlot;
    private double _earlyUntil;

    /// <summary>Keeps a press. Not for what has to be held, unless it still is, nor for a second press of what begins already.</summary>
    private bool KeepPress(int slot)
    {
        if (_playerCharacter.Live() is not { Battle: { IsDeathState: false } battle }) return false;
        if (FindButton(slot) is not { Skill: { RemainCoolTime: <= 0 } skill, IsSkillEnableState: true }) return false;
        if (skill == battle.verifyingSkill || skill.IsHeldKind && !Input.Held(s_skillButtonNames[slot])) return false;
        (_earlySlot, _earlyUntil) = (slot, Clock.GameTime + SecondsOfEarlyPress);
        // The finger that still lies there keeps no skill waiting, its own least of all.
        _isPressingSkillKey[slot] = false;
        MarkReserved();
        return true;
    }

    private void ForgetPress()
    {
        if (_earlySlot == NoSlot) return;
        _earlySlot = NoSlot;
        MarkReserved();
    }

    private void PressAgain()
    {
        if (_earlySlot == NoSlot || _playerCharacter.Live() is not { Battle: var battle }) return;
        if (FindButton(_earlySlot) is not { Skill: { RemainCoolTime: <= 0 } skill } button
            || (skill.IsHeldKind ? !Input.Held(s_skillButtonNames[_earlySlot]) : Clock.GameTime > _earlyUntil))
        {
            ForgetPress();
            return;
        }
        if (IsPressingSkillButtons || battle.skillLock || battle.skillVerifying || battle.IsOffItsFeet || skill.IsHeldKind && battle.IsSkillMotionState) return;
        var slot = _earlySlot;
        ForgetPress();
        button.LastUseTime = float.MinValue;
        OnPressSkillButton(slot);
        if (!Input.Held(s_skillButtonNames[slot])) OnReleaseSkillButton(slot);
    }
}
