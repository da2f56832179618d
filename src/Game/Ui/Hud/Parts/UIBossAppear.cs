using Engine.UI;
using UIExtension;
using Row = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>Introduces a boss by name while its cut scene plays.</summary>
public partial class UIBossAppear : UIBaseCutScene
{
    [Authored] private TextGraphic BossNameText = null!;
    [Authored] private TextGraphic BossSubNameText = null!;

    protected override void OnEnabled()
    {
        if (BossNameText == null || BossSubNameText == null) return;
        BossNameText.Text = BossSubNameText.Text = "";
        if (!Row.Map_.TryGetValue(CutSceneTimeline.CurrentCutSceneBossMonsterId, out var boss)) return;
        BossNameText.Text = TextExtension.GetText(boss.Name);
        if (boss.Title > 0) BossSubNameText.Text = TextExtension.GetText(boss.Title);
    }
}
