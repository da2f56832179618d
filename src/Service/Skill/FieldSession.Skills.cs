/*
 * Hands the player's skill requests to the character's hand, each within a deed of its own; the
 * reply delegate goes along to Do and is not called here, and what may not be done is refused in
 * Hand.
 */
using MultiGame;
using ZozivuVIR;

namespace Service;

internal sealed partial class FieldSession
{
    public override void SkillEnchant(int id, Delegate_SkillEnchant__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.RaiseSkill(id), return_action__.Invoke);

    public override void PassiveEnchant(int id, Delegate_PassiveEnchant__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.RaisePassive(id), return_action__.Invoke);

    public override void SkillAutoSetInfoSave(eSkillAutoSetType type, List<int> idList, Delegate_SkillAutoSetInfoSave__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.ChooseAutoSkills(type, idList), return_action__.Invoke);
}
