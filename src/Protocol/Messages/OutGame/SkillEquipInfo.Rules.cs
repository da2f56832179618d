/*
 * Builds an entry from a skill id; the parameter hides the field, hence the qualifier.
 */
namespace OutGame;

public partial class SkillEquipInfo
{
    public SkillEquipInfo(int skill_id) => this.skill_id = skill_id;
}
