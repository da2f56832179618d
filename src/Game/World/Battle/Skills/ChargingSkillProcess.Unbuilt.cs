namespace Game;

/// <summary>Charges a skill.</summary>
public partial class ChargingSkillProcess : QXComponent
{
    /// <summary>The stages of the charge that runs.</summary>
    public List<Skill> Skills { get; } = [];

    /// <summary>How many stages are full.</summary>
    public int ChargingIdx => Unbuilt.Answer(0);

    public bool IsInCurrentChargingSkillList(Skill skill) => Unbuilt.Answer(false);

    public Skill? GetCurrentSkill() => Unbuilt.Answer<Skill?>(null);

    public float GetCurrentSkillChargingProgress() => Unbuilt.Answer(0f);
}
