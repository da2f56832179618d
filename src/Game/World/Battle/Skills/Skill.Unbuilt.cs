namespace Game;

/// <summary>A skill of a character.</summary>
public partial class Skill
{
    public SkillInfo Info { get; set; } = new();

    /// <summary>Seconds until the next link of a chain may be pressed.</summary>
    public float RemainActiveCoolTIme { get; set; }

    /// <summary>Seconds in which the next link of a chain may still be pressed.</summary>
    public float RemainInputCoolTime { get; set; }

    /// <summary>The next link of the chain.</summary>
    public int GetNextSkillID() => Unbuilt.Answer(0);
}
