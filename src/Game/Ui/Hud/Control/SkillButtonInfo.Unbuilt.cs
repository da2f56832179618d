namespace Game;

/// <summary>The button of one skill slot.</summary>
public partial class SkillButtonInfo : UIControlButtonInfo
{
    /// <summary>The skill in the slot, or none.</summary>
    public Skill? Skill { get; private set; }

    public bool IsPressingButton { get; set; }

    /// <summary>The icon is just turning into another one.</summary>
    public bool IsChanging => Unbuilt.Answer(false);

    public void ChangeSkillInfo(Skill? skill, bool showFx) => Skill = skill;

    public void StopChangeFX() => Unbuilt.Tell();

    public void SetBanSlot(bool ban) => Unbuilt.Tell();
}
