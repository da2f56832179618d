namespace OutGame;

/// <summary>An equipped skill.</summary>
[Wire(0xD40EB153)]
public partial class SkillEquipInfo
{
    public int skill_id;
}
