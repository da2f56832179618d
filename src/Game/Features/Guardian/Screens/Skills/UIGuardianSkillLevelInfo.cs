/*
 * Fills one row of the skill tooltip with a single level. Fill finds the table row, and both paths
 * hide the whole component when there is none; otherwise an active skill shows its cool time and a
 * passive one its level.
 */
using Engine.UI;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>What a guardian's skill does at a level.</summary>
public sealed partial class UIGuardianSkillLevelInfo : UIComponent
{
    private const int LevelText = 700240, CoolTimeText = 700789;

    [Authored] private TextGraphic _level = null!;
    [Authored] private TextGraphic _coolTime = null!;
    [Authored] private TextGraphic _desc = null!;
    [Authored] private Color learnColor = Color.White;
    [Authored] private Color notLearnColor = Color.White;

    public void Fill(UIGuardianSkillData skill, int level)
    {
        // Only a passive skill uses the level: group 500 at level 3 reads row 503.
        if (skill.isActiveSkill) SetActiveSkill(skill.tblActive);
        else SetPassiveSkill(skill, skill.tblPassive is { } row ? Passive.Map_.GetValueOrDefault(row.PassiveGroupID + level) : null);
    }

    private void SetActiveSkill(Active? row)
    {
        this.Show(row is not null);
        if (row is null) return;
        _level.Show(false);
        // Without a group the text is hidden, so the 0 below is not seen.
        _coolTime.Show(ActiveCoolTimeGroup.Map_.TryGetValue(row.CoolTimeGroupID, out var group));
        _coolTime.SetText(CoolTimeText, group?.CoolTime ?? 0);
        _desc.Text = row.GetDescText();
    }

    private void SetPassiveSkill(UIGuardianSkillData skill, Passive? row)
    {
        this.Show(row is not null);
        if (row is null) return;
        _coolTime.Show(false);
        _level.Show(true);
        _level.SetText(LevelText, row.Level);
        // At skill level 2, row 2 gets learnColor and row 3 notLearnColor; a preview counts as
        // learnt throughout.
        _level.Color = skill.isPreview || skill.skillLevel >= row.Level ? learnColor : notLearnColor;
        _desc.Text = row.GetDescText();
    }
}
