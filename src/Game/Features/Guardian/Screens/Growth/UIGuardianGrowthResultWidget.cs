/*
 * Show sets the starting level and stats, hands ShowLevel to the experience simulator as its
 * callback, and then feeds it the guardian's new total of experience. ShowLevel compares a level
 * with the guardian as it was, and ShowLearnt lists the passives gained.
 */
using DB.game;
using Engine.UI;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>Counts a guardian's levels up, and tells what it has learnt on the way.</summary>
public sealed partial class UIGuardianGrowthResultWidget : GuardianRaisedWidget
{
    private const int LevelText = 700776;

    [Authored] private TextGraphic txtPrevLevel = null!;
    [Authored] private TextGraphic txtNextLevel = null!;
    [Authored] private Transform _stats = null!;
    [Authored] private UIGuardianExpSimulator expSimulator = null!;
    [Authored] private SceneObject objViewLearnNewSkill = null!;
    private t_guardian? _before;

    protected override void Show(t_guardian before, t_guardian after)
    {
        // ShowLevel dereferences this, so it must be set before the first call below and before
        // the simulator gets its callback.
        _before = before;
        txtPrevLevel.SetText(LevelText, before.level, before.tblGuardian!.MaxLevel);
        if (before.tblBaseGrowth is { } level) ShowLevel(level);
        expSimulator.useSimulation = false;
        expSimulator.onChangeLevelCallback = ShowLevel;
        expSimulator.InitExp(before);
        expSimulator.AddExp(after.accumulatedExp);
        ShowLearnt(before, after);
    }

    private void ShowLevel(BaseGrowth level)
    {
        txtNextLevel.SetText(LevelText, level.Level, _before!.tblGuardian!.MaxLevel);
        _stats.ShowStats(_before.tblBaseGrowth, level);
    }

    private void ShowLearnt(t_guardian before, t_guardian after)
    {
        using var rows = new PooledRows<UIGuardianLearnSkillInfo>(_learnt);
        // A passive that goes from 0 to 1 is listed, one that goes from 1 to 2 is not. Group 100
        // at level 1 gives row 101.
        for (var i = 0; i < before.passive_level.Length; i++)
            if (before.passive_level[i] == 0 && after.passive_level[i] > 0) rows.Next().SetLearnNewPassiveSkill(before.tblGuardian!.PassiveGroupID[i] + after.passive_level[i]);
        objViewLearnNewSkill.Show(rows.Count > 0);
    }
}
