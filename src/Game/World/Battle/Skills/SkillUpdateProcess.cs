namespace Game;

/// <summary>Keeps the clocks of a character's skills going.</summary>
public sealed class SkillUpdateProcess : QXComponent
{
    public override void Update(float deltaTime)
    {
        if (Battle is not { } battle) return;
        battle.SkillTargetCharacter = null;
        battle.IsUsingKnockBackImmuneSkill = false;
        foreach (var skill in battle.skills)
        {
            skill.Update(deltaTime);
            // Whoever has just cast such a skill stands firm until it has cooled down.
            if (skill is { IsSkillTimeActive: true, Info._tblSkill.isKnockBackImmune: true }) battle.IsUsingKnockBackImmuneSkill = true;
        }
        battle.UpdatePoseChangeEffect(deltaTime);
    }
}
