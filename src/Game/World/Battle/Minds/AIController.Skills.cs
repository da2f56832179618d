using Game;
using SkillRow = TBL.PlayerSkill.Skill;

namespace AI;

// Which skill the automatic fight uses next: one after the other, in the order that the player has chosen.
public sealed partial class AIController
{
    /// <summary>Seconds for which the icon of a skill that was passed over stays.</summary>
    private const float SecondsAfterStrokes = 0.3f;
    private const float ShortestHold = 0.1f, ChannelHold = 1.5f, ChainHold = 1;

    /// <summary>An input window that is almost over is not worth trying.</summary>
    private const float LastMoment = 0.1f;
    private const short LastLink = 3;

    /// <summary>The skill of the last turn.</summary>
    private int prevAutoSkillID;

    /// <summary>The skill whose turn it is, if it can be used now.</summary>
    public Skill? GetNextSkill()
    {
        if (owner.Live()?.Battle is not { } battle || !MayCast) return null;
        if (battle.GetCurrentAutoSkillID() is not (>= 0 and var id) || battle.FindSkill(id) is not { } skill || !battle.IsEnableUseSkill(skill)) return null;
        if (battle.FindSkill(prevAutoSkillID) is null || skill.Info._tblPlayerSkill is not { } row) return skill;
        return row.SkillUseType switch
        {
            eSkillUseType.Call when row.SkillLinkCount != 1 && !IsChainOpen(battle, skill, row) => null,
            eSkillUseType.ChargingStack when IsLastLinkReady(battle, skill, row) => null,
            _ => skill,
        };
    }

    /// <summary>The turn passes on.</summary>
    /// <param name="actionSuccess">The skill was used, not passed over.</param>
    /// <param name="actionTime">Seconds for which the player still sees it.</param>
    public void SetCurrentAutoSkill(bool actionSuccess, float actionTime)
    {
        if (owner.Live()?.Battle is not { autoSkillList.Count: > 0 } battle || owner!.GetTransformState()) return;
        if (!actionSuccess && !MayCast) return;
        prevAutoSkillID = battle.GetCurrentAutoSkillID();
        battle.autoSkillIndex = (battle.autoSkillIndex + 1) % battle.autoSkillList.Count;
        if (IsLocalPlayer) Viewer?.PlayMoveAction(actionSuccess, actionTime);
    }

    /// <summary>Seconds for which a skill is held.</summary>
    public float GetSkillTime(Skill? skill)
    {
        if (skill?.Info._tblPlayerSkill is not { } row) return ShortestHold;
        switch (row.SkillUseType)
        {
            case eSkillUseType.Charging or eSkillUseType.ChargingStack:
                var charge = ShortestHold;
                foreach (var link in SkillRow.Array_)
                    if (link.PlayerSkillFamilyID == row.PlayerSkillFamilyID && link.SkillLinkCount <= row.SkillLinkCount) charge += link.CheckTime01;
                return charge;
            case eSkillUseType.Channeling:
                return ChannelHold;
            case eSkillUseType.Call:
                return row.SkillLinkCount > 2 ? ChainHold : owner.Live()?.Battle.FindSkill(skill.GetNextSkillID())?.Info._tblPlayerSkill?.CheckTime01 ?? ChainHold;
            default:
                return ShortestHold;
        }
    }

    private static UIAutoSkillViewer? Viewer => Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller).Live()?.autoSkillViewer.Live();

    private static bool IsChainOpen(CharacterBattle battle, Skill skill, SkillRow row) =>
        battle.FindSkill(row.PlayerSkillFamilyID, row.SkillLinkCount - 1) is not null && skill.RemainInputCoolTime > LastMoment;

    /// <summary>The strongest link waits, so that the points are kept for it.</summary>
    private bool IsLastLinkReady(CharacterBattle battle, Skill skill, SkillRow row) =>
        battle.FindSkill(row.PlayerSkillFamilyID, LastLink) is { Info._tblPlayerSkill: { } last } stack && stack != skill
        && LearntSkills.LevelOf(owner, last.PlayerSkillID) is not null && stack.CheckStackPoint();
}
