namespace Game;

// A skill that was pressed while another one plays: it waits for the end of that.
public partial class PlayerController
{
    private const int NoSlot = -1;

    private int _reservedSkillIndex = NoSlot;
    private Skill? _reservedSkill;

    public void SetReserveSkill(int slot)
    {
        if (Buttons.Length == 0) return;
        _reservedSkillIndex = slot;
        _reservedSkill = FindButton(slot)?.Skill;
        MarkReserved();
    }

    public void ClearReserveSkill()
    {
        if (_reservedSkillIndex == NoSlot) return;
        (_reservedSkillIndex, _reservedSkill) = (NoSlot, null);
        MarkReserved();
    }

    private void UpdateReserveSkill()
    {
        if (_reservedSkillIndex == NoSlot || _playerCharacter.Live() is not { Battle: var battle }) return;
        // Nobody casts while somebody speaks to him, nor afterwards what was meant for the fight before.
        if (!IsEnableInput || _reservedSkill is not { } skill || FindButton(_reservedSkillIndex)?.Skill != skill)
        {
            ClearReserveSkill();
            return;
        }
        if (battle.skillLock || battle.skillVerifying || !battle.IsEnableUseSkill(skill)) return;
        ClearReserveSkill();
        // The one before it may have felled whom it was meant for.
        ReplaceTarget();
        battle.BeginSkill(skill).LeaveRunning();
    }

    private void MarkReserved()
    {
        for (var slot = 0; slot < Buttons.Length; slot++)
            if (Buttons[slot]) Buttons[slot].SetReserve(slot == _reservedSkillIndex);
    }
}
