using DB;
using Engine.UI;
using UIExtension;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

// Which skills the buttons hold, and which of them are forbidden.
public partial class IngameControlWidget
{
    /// <summary>A follow-up that is ready sooner is not worth showing.</summary>
    private const float ShortestWait = 0.1f;

    private const int SkillComesLater = 40031200, SkillToLearn = 40031210;

    private int _skillPlaces = int.MaxValue;
    private eCharacterPostureType _pose;

    /// <summary>Puts skills on the buttons; those without one are emptied, and hidden where none can ever come.</summary>
    public void ChangeSkillButtons(List<Skill>? skills, eCharacterPostureType poseType, bool changeFx)
    {
        for (var i = 0; i < skillButtonInfos.Length; i++)
        {
            if (!skillButtonInfos[i]) continue;
            var skill = skills is not null && i < skills.Count ? skills[i] : null;
            if (skill is not null && OwnPlayer.Current is { } player && player.characterPosture != poseType) skill = FindRunningLink(skill, player) ?? skill;
            skillButtonInfos[i].ChangeSkillInfo(skill, changeFx);
        }
        _skillPlaces = Math.Max(CountPlaces(poseType), skills?.Count ?? 0) is > 0 and var places ? places : skillButtonInfos.Length;
        if (OwnPlayer.Current?.GetTransformState() != true) ShowSkillButtons(true);
        _pose = poseType;
        MarkLearnable();
    }

    /// <summary>Leads to where the skill is learned that an empty button waits for.</summary>
    public static void LearnSkill()
    {
        if (Global.UIManager.OpenUIScene<UISkillPage>() is not { } page || OwnPlayer.Current is not { } player) return;
        if (FindNewSkills(player.characterPosture).FirstOrDefault(static row => ISkillSource.Active.CanRaise(row.PlayerSkillID)) is { } wanted) page.ShowSkill(wanted.PlayerSkillID);
    }

    /// <summary>Tells from which level on there is a skill for an empty button, or that one only has to be learnt.</summary>
    public void TellWhatFills(int slot)
    {
        var before = skillButtonInfos.Take(slot).Count(static button => button && button.Skill is null);
        var opensAt = FindNewSkills(_pose)
            .GroupBy(static row => row.PlayerSkillFamilyID, static row => ISkillSource.Active.StepOf(row.PlayerSkillID, 1)?.LearnLevel ?? 0)
            .Select(static levels => levels.Min()).Order().ElementAtOrDefault(before);
        OwnPlayer.Current?.TellWhyNot(opensAt > RecordHost.Player.character.level ? SkillComesLater : SkillToLearn, opensAt);
    }

    /// <summary>The next empty button shows whether it could be filled.</summary>
    private void MarkLearnable()
    {
        var isLearnable = Global.GameManager.IngameSetting.TblGameMode?.ShortCutButton.Contains(nameof(UISkillPage)) == true && CanFillPlace(_pose);
        foreach (var button in skillButtonInfos)
        {
            if (!button || button.Skill is not null) continue;
            button.ShowLearnable(isLearnable);
            isLearnable = false;
        }
    }

    private void OnLevelUp(object[] args) => MarkLearnable();

    /// <summary>Shows or hides all that the class can fill.</summary>
    protected void ShowSkillButtons(bool isShown)
    {
        for (var i = 0; i < skillButtonInfos.Length; i++) skillButtonInfos[i].Show(isShown && i < _skillPlaces);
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

    /// <summary>How many buttons the class fills in a posture once it knows everything: a chain takes one.</summary>
    private static int CountPlaces(eCharacterPostureType pose)
    {
        var families = new HashSet<short>();
        foreach (var row in SkillRow.Array_)
            if (row.ClassType == RecordHost.Player.class_type && row.PostureType == pose) families.Add(row.PlayerSkillFamilyID);
        return families.Count;
    }

    private static bool CanFillPlace(eCharacterPostureType pose) => FindNewSkills(pose).Any(static row => ISkillSource.Active.CanRaise(row.PlayerSkillID));

    /// <summary>The skills that belong to no chain with a button.</summary>
    private static IEnumerable<SkillRow> FindNewSkills(eCharacterPostureType pose)
    {
        var held = RecordHost.Player.skillList.Where(static learnt => learnt.level > 0).Select(static learnt => SkillRow.Map_.GetValueOrDefault(learnt.id)?.PlayerSkillFamilyID).ToHashSet();
        return SkillRow.Array_.Where(row => row.ClassType == RecordHost.Player.class_type && row.PostureType == pose && !held.Contains(row.PlayerSkillFamilyID));
    }

    /// <summary>The next link of a chain, while the player still has to wait for it.</summary>
    private static Skill? FindRunningLink(Skill skill, Player player) =>
        skill.Info._tblPlayerSkill is { SkillUseType: eSkillUseType.Call } && player.Battle.FindSkill(skill.GetNextSkillID()) is { } next
            && (next.RemainActiveCoolTIme > ShortestWait || next.RemainInputCoolTime > ShortestWait)
            ? next
            : null;
}
