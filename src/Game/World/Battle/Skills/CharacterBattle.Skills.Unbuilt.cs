using System.Numerics;
using MultiGame;

namespace Game;

public partial class CharacterBattle
{
    public virtual void ActivateSkill(string triggerName) => Unbuilt.Tell();

    public Task<bool> BeginSkill(Skill _skill) => Unbuilt.Answer(Task.FromResult(false));

    public Task EndSkill(Skill _skill, bool _cancel) => Unbuilt.Answer(Task.CompletedTask);

    public void UseSkill(Skill skill, Vector3 skillDirection, bool autoSkill, float coolTime) => Unbuilt.Tell();

    public bool IsEnableUseSkill(Skill? skill) => Unbuilt.Answer(false);

    public bool IsEnableReserveSkill(Skill? skill) => Unbuilt.Answer(false);

    public bool IsSkillActivating(Skill? skill) => Unbuilt.Answer(false);

    public Skill? FindSkill(int skillID) => Unbuilt.Answer<Skill?>(null);

    public Skill? FindSkill(int playerSkillFamily, int skillLinkCount) => Unbuilt.Answer<Skill?>(null);

    public Skill? GetCurrentUsingSkill(int index) => Unbuilt.Answer<Skill?>(null);

    public void ClearCurrentUsingSkills() => Unbuilt.Tell();

    public void CancelCharging(bool gotoIdle) => Unbuilt.Tell();

    public void ResetCoolTime() => Unbuilt.Tell();

    public void ResetAutoSkillIndex() => Unbuilt.Tell();

    public void SkillsetChange(eCharacterPostureType poseType) => Unbuilt.Tell();
}
