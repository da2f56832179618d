/*
 * Lists the skills whose level differs before and after an enchant and sums the levels gained. The
 * two skill lists are paired by position, so both have to hold the same skills in the same order.
 */
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Tells which skills a guardian has learnt better from the others.</summary>
public sealed partial class UIGuardianEnchantResultWidget : GuardianRaisedWidget
{
    private const int LevelsText = 700797, NoLevels = 700798;

    [Authored] private TextGraphic txtAddSkillLevelValue = null!;

    protected override void Show(t_guardian before, t_guardian after)
    {
        List<UIGuardianSkillData> earlier = [], now = [];
        GuardianUtil.MakeGuardianSkillList(before, earlier);
        GuardianUtil.MakeGuardianSkillList(after, now);
        var gained = 0;
        using (var rows = new PooledRows<UIGuardianLearnSkillInfo>(_learnt))
        {
            foreach (var (old, learnt) in earlier.Zip(now))
            {
                if (old.skillLevel == learnt.skillLevel) continue;
                rows.Next().SetSkillLevelUp(old, learnt);
                // One skill going from 2 to 4 and another from 1 to 2 make 3.
                gained += learnt.skillLevel - old.skillLevel;
            }
        }
        if (gained == 0) txtAddSkillLevelValue.SetText(NoLevels);
        else txtAddSkillLevelValue.SetText(LevelsText, gained);
    }
}
