using System.Numerics;
using MultiGame;

namespace Game;

public partial class CharacterBattle
{
    public virtual void ActivateSkill(string triggerName) => Unbuilt.Tell();

    public Task<bool> BeginSkill(Skill _skill) => Unbuilt.Answer(Task.FromResult(false));

    public Task EndSkill(Skill? _skill, bool _cancel) => Unbuilt.Answer(Task.CompletedTask);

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

    /// <summary>A skill is asked for or held, so no other may begin.</summary>
    public bool skillLock => Unbuilt.Answer(false);

    public bool skillVerifying => Unbuilt.Answer(false);

    public bool skillVerifySuccess => Unbuilt.Answer(false);

    /// <summary>Tells the own player that the skill cannot be used now.</summary>
    public void ShowSkillNoticeMessageText(Skill? skill) => Unbuilt.Tell();

    /// <summary>Warns the other side of a skill.</summary>
    public void ShowSkillStateMessageText(Skill? skill) => Unbuilt.Tell();

    /// <summary>Binds the skills to the character.</summary>
    public void InitializeSkillInfos() => Unbuilt.Tell();

    /// <summary>Takes the skills that the automatic fight uses.</summary>
    public void InitAutoSkillInfo() => Unbuilt.Tell();

    /// <summary>Ends what is channelled, whatever its server says.</summary>
    public void StopAllChanneling() => Unbuilt.Tell();

    public List<int> autoSkillList { get; } = [];

    public int autoSkillIndex;

    /// <summary>−1 without one.</summary>
    public int GetCurrentAutoSkillID() => Unbuilt.Answer(-1);
}
