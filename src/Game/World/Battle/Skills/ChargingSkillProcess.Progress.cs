namespace Game;

// What the screen shows of a charge.
public sealed partial class ChargingSkillProcess
{
    public bool IsInCurrentChargingSkillList(Skill skill) => IsOnState() && Skills.Contains(skill);

    /// <summary>Seconds of all stages.</summary>
    public float GetFullChargingTime() => IsOnState() ? SecondsOf(Skills.Count) : 0;

    public float GetCurrentChargingTime() => IsOnState() ? SecondsOf(ChargingIdx) + SecondsOfStage() : 0;

    /// <summary>0 to 1.</summary>
    public float GetCurrentChargingProgress() => GetFullChargingTime() is > 0 and var full ? GetCurrentChargingTime() / full : 0;

    /// <summary>Of the present stage, 0 to 1.</summary>
    public float GetCurrentSkillChargingProgress()
    {
        if (!IsOnState()) return 0;
        return ChargingIdx < Skills.Count ? SecondsOfStage() / SecondsOf(Skills[ChargingIdx]) : 1;
    }

    public Skill? GetCurrentSkill() => IsOnState() && Skills.Count > 0 ? Skills[Math.Min(ChargingIdx, Skills.Count - 1)] : null;

    /// <summary>What would be cast now; none before the first stage is full.</summary>
    public Skill? GetCurrentFireSkill() => IsOnState() && ChargingIdx > 0 && Skills.Count > 0 ? Skills[Math.Min(ChargingIdx, Skills.Count) - 1] : null;

    /// <summary>Until so many stages are full.</summary>
    public float SecondsOf(int stages)
    {
        var seconds = 0f;
        for (var i = 0; i < Math.Min(stages, Skills.Count); i++) seconds += SecondsOf(Skills[i]);
        return seconds;
    }

    private static float SecondsOf(Skill stage) => stage.Info._tblPlayerSkill!.CheckTime01;

    private float SecondsOfStage() => ChargingIdx < Skills.Count ? SecondsOf(Skills[ChargingIdx]) - ChargingTime : 0;
}
