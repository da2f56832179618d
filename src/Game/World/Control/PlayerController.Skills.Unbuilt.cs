namespace Game;

public partial class PlayerController
{
    /// <summary>The skills on the buttons.</summary>
    public List<Skill> Skills { get; } = [];

    public List<Skill> GetSkillList() => Skills;

    /// <summary>The skills into which one passes over.</summary>
    public List<Skill> GetSkillLink(Skill skill) => Unbuilt.Answer<List<Skill>>([]);

    public void OnPressSkillButton(int index) => Unbuilt.Tell();

    public void OnReleaseSkillButton(int index) => Unbuilt.Tell();

    public void OnReleaseAllSkillButtons(bool releaseButton) => Unbuilt.Tell();

    public void OnClickSwitchSkillSet() => Unbuilt.Tell();

    public void ChangeSkillSet(eCharacterPostureType pose) => Unbuilt.Tell();

    public void InitializeSkillset(eCharacterPostureType pose, bool changeFx) => Unbuilt.Tell();

    public void ChangeSkillInfo(Skill skill, Skill nextSkill) => Unbuilt.Tell();

    public void UpdateSkillLinks() => Unbuilt.Tell();

    /// <summary>Forgets the skill that waits for the present one to end.</summary>
    private void ClearReserveSkill() { }

    /// <summary>Fires the skill that waits for the present one to end.</summary>
    partial void UpdateReserveSkill();

    partial void UpdateChargingSkill();

    partial void UpdateChargingStackSkill();
}
