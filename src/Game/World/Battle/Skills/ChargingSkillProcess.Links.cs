namespace Game;

public sealed partial class ChargingSkillProcess
{
    private const float ShortestLock = 0.1f;

    /// <summary>Uses a link of a chain, and gets the next one ready on its button.</summary>
    /// <param name="coolTime">Seconds until the cool-down that the server told is over.</param>
    public void ChangeNextSkill(Skill skill, float coolTime)
    {
        Battle!.ActionSkill(skill);
        if (Battle.FindSkill(skill.GetNextSkillID()) is not { } next) return;
        skill.ResetValue();
        next.RemainInputCoolTime = 0;
        if (next.Info._tblPlayerSkill!.SkillLinkCount == 1)
        {
            // The whole chain cools down on its first link.
            next.RemainActiveCoolTIme = 0;
            next.coolTime = next.RemainCoolTime = coolTime;
        }
        else
        {
            next.RemainActiveCoolTIme = Math.Clamp(coolTime, ShortestLock, Math.Max(ShortestLock, next.Info._tblPlayerSkill.CheckTime01));
            next.RemainCoolTime = 0;
        }
        if (Owner!.IsMyPlayerCommander()) Owner.PlayerController.Live()?.ChangeSkillInfo(skill, next);
    }
}
