using CharacterSystem;

namespace Game;

/// <summary>A skill of a character.</summary>
public partial class Skill : ActionTask<SkillInfo>
{
    /// <summary>Seconds until the next link of a chain may be pressed.</summary>
    public float RemainActiveCoolTIme { get; set; }

    /// <summary>Seconds in which the next link of a chain may still be pressed.</summary>
    public float RemainInputCoolTime { get; set; }

    public float RemainCoolTime { get; set; }

    /// <summary>The whole cool-down, for the button.</summary>
    public float coolTime;

    public int RemainChannelingCount { get; set; }

    /// <summary>The chain waited too long, so its button goes back to the first link.</summary>
    public bool IsChangeSkill { get; set; }

    public int StackPoint => Unbuilt.Answer(0);

    public bool IsUsingStackPoint() => Unbuilt.Answer(false);

    public void ResetValue() => Unbuilt.Tell();

    public int GetFirstSkillID() => Unbuilt.Answer(0);

    public bool IsCoolTimeOver() => Unbuilt.Answer(true);

    public bool CheckStackPoint() => Unbuilt.Answer(true);

    /// <summary>Its motion has come to the blow.</summary>
    public void ActivateSkill(bool networkActivation) => Unbuilt.Tell();

    /// <summary>The next link of the chain.</summary>
    public int GetNextSkillID() => Unbuilt.Answer(0);
}
