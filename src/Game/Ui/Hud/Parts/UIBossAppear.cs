/*
 * Writes the name and title of a boss when it is enabled, and hands a press of the skip button to
 * the action given to Init. The boss is looked up by the id that CutSceneTimeline holds at that
 * moment, so the id must be set before.
 */
using Engine.UI;
using UIExtension;
using Row = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>Introduces a boss by name while its cut scene plays.</summary>
public partial class UIBossAppear : UIBaseCutScene
{
    [Authored] private TextGraphic BossNameText = null!;
    [Authored] private TextGraphic BossSubNameText = null!;
    [Authored] private Button _skipBtn = null!;
    private Action<float>? _skip;

    /// <param name="skip">Ends what the name belongs to.</param>
    public void Init(Action<float> skip)
    {
        _skip = skip;
        _skipBtn.OnClick.Set(Skip);
    }

    public void Skip() => _skip?.Invoke(0);

    protected override void OnEnabled()
    {
        if (BossNameText == null || BossSubNameText == null) return;
        // Emptied first, so that an unknown id or a boss without a title does not leave the last
        // boss's words.
        BossNameText.Text = BossSubNameText.Text = "";
        if (!Row.Map_.TryGetValue(CutSceneTimeline.CurrentCutSceneBossMonsterId, out var boss)) return;
        BossNameText.Text = TextExtension.GetText(boss.Name);
        if (boss.Title > 0) BossSubNameText.Text = TextExtension.GetText(boss.Title);
    }
}
