using Engine.UI;
using Row = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>Introduces a boss by name while its cut scene plays.</summary>
public partial class UIBossAppear : UIBaseCutScene
{
    [Authored] private TextGraphic? BossNameText;
    [Authored] private TextGraphic? BossSubNameText;

    protected override void OnEnabled()
    {
        if (BossNameText == null || BossSubNameText == null) return;
        BossNameText.Text = BossSubNameText.Text = "";
        if (!Row.Map_.TryGetValue(CutSceneTimeline.CurrentCutSceneBossMonsterId, out var boss)) return;
        BossNameText.Text = Global.DataManager.GetTextFromID(boss.Name);
        if (boss.Title > 0) BossSubNameText.Text = Global.DataManager.GetTextFromID(boss.Title);
    }
}
