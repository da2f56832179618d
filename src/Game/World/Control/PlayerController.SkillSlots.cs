using DB;
using DB.game;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

// Which skills stand on the buttons.
public partial class PlayerController
{
    /// <summary>For each button the skills that may take the place of its own, as they follow each other.</summary>
    private readonly List<List<Skill>> _skillLinks = [];

    /// <summary>The skills on the buttons.</summary>
    public List<Skill> Skills { get; } = [];

    public List<Skill> GetSkillList() => Skills;

    public void ChangeSkillSet(eCharacterPostureType pose)
    {
        InitializeSkillset(pose, changeFx: true);
        if (_playerCharacter) _playerCharacter.Battle.SkillsetChange(pose);
    }

    /// <summary>Puts the skills of a posture on the buttons.</summary>
    public void InitializeSkillset(eCharacterPostureType pose, bool changeFx)
    {
        SetSkillInfos(pose);
        ResetSkillButtons(pose, changeFx);
    }

    public void ResetSkillButtons(eCharacterPostureType pose, bool changeFx)
    {
        if (IngameControl == null) return;
        IngameControl.ChangeSkillButtons(Skills, pose, changeFx);
        IngameControl.RefreshSkillSetUI(pose);
    }

    /// <summary>A chain has moved on: its button shows the next link.</summary>
    public void ChangeSkillInfo(Skill skill, Skill? nextSkill)
    {
        if (nextSkill is null || skill.Info._tblPlayerSkill is not { SkillUseType: eSkillUseType.Call }) return;
        foreach (var button in Buttons)
            if (button && button.Skill == skill)
            {
                button.ChangeSkillInfo(nextSkill, showFx: false);
                return;
            }
    }

    public void SetSkillInfos(eCharacterPostureType pose)
    {
        Skills.Clear();
        Skills.AddRange(SkillsOf(pose));
        UpdateSkillLinks();
    }

    /// <summary>What a button holds in each of the sets.</summary>
    public IEnumerable<Skill> SkillsAt(int place) => Enum.GetValues<eCharacterPostureType>().Select(pose => SkillsOf(pose).ElementAtOrDefault(place)).OfType<Skill>();

    public void UpdateSkillLinks()
    {
        _skillLinks.Clear();
        foreach (var skill in Skills) _skillLinks.Add(GetSkillLink(skill));
    }

    /// <summary>The skill and all of its family that have been learnt, in the order of their links.</summary>
    public List<Skill> GetSkillLink(Skill skill)
    {
        var family = skill.Info._tblPlayerSkill?.PlayerSkillFamilyID;
        List<Skill> links = [skill];
        foreach (var learnt in RecordHost.Player.skillList)
            if (SkillRow.Map_.TryGetValue(learnt.id, out var row) && row.PlayerSkillFamilyID == family && FindLearnt(learnt) is { } other && other != skill)
                links.Add(other);
        links.SortStably(static (a, b) => a.Info._tblPlayerSkill!.SkillLinkCount.CompareTo(b.Info._tblPlayerSkill!.SkillLinkCount));
        return links;
    }

    private IEnumerable<Skill> SkillsOf(eCharacterPostureType pose) => RecordHost.Player.skillList.Select(learnt => FindForButton(learnt, pose)).OfType<Skill>();

    /// <summary>None for what another skill stands for: the first of its chain, or the one that it was developed into.</summary>
    private Skill? FindForButton(t_skill_info learnt, eCharacterPostureType pose)
    {
        if (FindLearnt(learnt) is not { Info._tblPlayerSkill: { } row } skill || row.PostureType != pose) return null;
        if (row.SkillUseType is not (eSkillUseType.Develop or eSkillUseType.Channeling)) return row.SkillLinkCount == 1 ? skill : null;
        var developed = LearntSkills.LevelOf(learnt)!.OpenPlayerSkillID;
        return developed != 0 && RecordHost.Player.skillList.Exists(other => other.id == developed && other.level > 0) ? null : skill;
    }

    private Skill? FindLearnt(t_skill_info learnt) =>
        LearntSkills.LevelOf(learnt) is { TriggerSkillID: var id } ? _playerCharacter.Live()?.Battle.FindSkill(id) : null;
}
