using System.Numerics;

namespace Game;

// Skills that strike places or characters from afar.
public partial class CharacterBattle
{
    public void SetTargetGround(Skill skill, List<Vector3> positionTarget) => GroundOf(skill)?.SetTargetGround(skill, positionTarget);

    public void SetTargetCharacter(Skill skill, List<Commander> characterTarget) => GroundOf(skill)?.SetTargetCharacter(skill, characterTarget);

    /// <summary>The attack that a skill strikes with.</summary>
    internal Attack? AttackOf(Skill skill) =>
        TBL.Skill.SkillInfo.Map_.GetValueOrDefault(skill.Info.TableIDX) is { } row ? FindAttack(row.triggerName) : null;

    private TargetGround? GroundOf(Skill skill) =>
        AttackOf(skill)?.Info._tblAttack is { } attack ? FindBareHandAttackCollider(attack.ColliderName) as TargetGround : null;
}
