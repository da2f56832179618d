using DB;
using Engine.UI;
using UIExtension;

namespace Game;

// Which skills the buttons hold, and which of them are forbidden.
public partial class IngameControlWidget
{
    /// <summary>A follow-up that is ready sooner is not worth showing.</summary>
    private const float ShortestWait = 0.1f;

    /// <summary>Puts skills on the buttons; those without one are emptied.</summary>
    public void ChangeSkillButtons(List<Skill>? skills, eCharacterPostureType poseType, bool changeFx)
    {
        for (var i = 0; i < skillButtonInfos.Length; i++)
        {
            if (!skillButtonInfos[i]) continue;
            var skill = skills is not null && i < skills.Count ? skills[i] : null;
            if (skill is not null && OwnPlayer.Current is { } player && player.characterPosture != poseType) skill = FindRunningLink(skill, player) ?? skill;
            skillButtonInfos[i].ChangeSkillInfo(skill, changeFx);
        }
    }

    protected void ShowSkillButtons(bool isShown)
    {
        foreach (var button in skillButtonInfos) button.Show(isShown);
    }

    public void SetBanAttack(bool bBan)
    {
        if (attackBtn)
        {
            var group = attackBtn.EnsureComponent<CanvasGroup>();
            group.Interactable = group.BlocksHits = !bBan;
        }
        if (OwnPlayer.Current is { } player) player.Battle.IsBanAttack = bBan;
        banObject.Show(bBan);
    }

    /// <summary>Forbids all that a button can hold, in whichever set, or allows it again.</summary>
    public void SetBanSkillSlot(int skillSlot, bool bBan)
    {
        if (skillSlot < 0 || skillSlot >= skillButtonInfos.Length || !skillButtonInfos[skillSlot]) return;
        skillButtonInfos[skillSlot].SetBanSlot(bBan);
        if (OwnPlayer.Current is not { } player) return;
        var banned = player.Battle.BanSkillIndex;
        foreach (var skill in player.PlayerController.Live()?.SkillsAt(skillSlot) ?? [])
        {
            banned.Remove(skill.Info.TableIDX);
            if (bBan) banned.Add(skill.Info.TableIDX);
        }
    }

    /// <summary>The next link of a chain, while the player still has to wait for it.</summary>
    private static Skill? FindRunningLink(Skill skill, Player player) =>
        skill.Info._tblPlayerSkill is { SkillUseType: eSkillUseType.Call } && player.Battle.FindSkill(skill.GetNextSkillID()) is { } next
            && (next.RemainActiveCoolTIme > ShortestWait || next.RemainInputCoolTime > ShortestWait)
            ? next
            : null;
}
