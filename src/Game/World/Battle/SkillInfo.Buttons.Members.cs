namespace Game;

public partial class SkillInfo
{
    /// <summary>The row of the skill.</summary>
    public int TableIDX { get; set; }

    /// <summary>Its row as a player's skill; none for monsters.</summary>
    public TBL.PlayerSkill.Skill? _tblPlayerSkill;
}
