/*
 * Draws one exploration as a card and decides what a press on it does. Fill does all the work each
 * time the cards are redrawn: it asks GuardianExplorationInfoManager who is out or back, and the
 * player's cleared quests whether the place is open. The press handler then either passes the ID
 * to the caller or names the quest that is still missing.
 */
using DB;
using Engine.UI;
using TBL.GuardianExploration;
using TBL.Quest;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>A place that a guardian can explore: open, closed, being explored, or with somebody who has come back.</summary>
public sealed partial class UIGuardianExplorationChapterSlot : UIComponent
{
    private const int OpensWithQuest = 12000006;

    [Authored] private TextGraphic _chaterNameText = null!;
    [Authored] private TextGraphic _time = null!;
    [Authored] private SceneObject _lockObj = null!;
    [Authored] private SceneObject _progressObj = null!;
    [Authored] private SceneObject _completedObj = null!;
    [Authored] private SceneObject _selectedObj = null!;
    [Authored] private Image _guardianIcon = null!;
    [Authored] private Countdown _explorationRemainTime = null!;
    [Authored] private Button _selectBtn = null!;

    private ExplorationInfo _explorationInfo = null!;

    /// <param name="onSelect">Told the exploration that was pressed; not called for one that is still closed.</param>
    public void Fill(ExplorationInfo exploration, bool isSelected, Action<int> onSelect)
    {
        // Kept for TellWhatOpensIt, which runs only when the button is pressed.
        _explorationInfo = exploration;
        var explorers = Global.GuardianExplorationInfoManager;
        var isOpen = IsOpen(exploration);
        var guardian = explorers.GetExploringGuardian(exploration.ID);
        _chaterNameText.Text = NameOf(exploration);
        _time.Text = ExplorationTexts.Duration.Write(exploration.TimeFor(null));
        _time.Show(isOpen && guardian is null);
        _lockObj.Show(!isOpen);
        _selectedObj.Show(isSelected);
        // Also true for one who is back, because GetExploringGuardian searches both lists; the
        // completed mark then shows as well.
        _progressObj.Show(guardian is not null);
        _completedObj.Show(explorers.HasExplorationReward(exploration.ID));
        if (guardian is not null)
        {
            _guardianIcon.ShowSprite(Global.UIManager.GetIconSprite(guardian.GetIconName(), true));
            _explorationRemainTime.Show(guardian.exploration_end_time, ExplorationTexts.Remaining);
        }
        // isOpen is captured here, so a quest cleared later counts only after the next Fill.
        _selectBtn.OnClick.Set(() =>
        {
            if (isOpen) onSelect(exploration.ID);
            else TellWhatOpensIt();
        });
    }

    internal static string NameOf(ExplorationInfo exploration) => Chapter.Map_.TryGetValue(exploration.ChapterID, out var chapter) ? TextExtension.GetText(chapter.Title) : "";

    /// <summary>
    /// A quest ID of 0 means that no quest is needed.
    /// </summary>
    private static bool IsOpen(ExplorationInfo exploration) => exploration.OpenQuestID == 0 || RecordHost.Player.ClearQuest(exploration.OpenQuestID);

    private void TellWhatOpensIt()
    {
        // Without a row for the quest there is no title to name, so the press does nothing.
        if (QuestGroup.Map_.TryGetValue(_explorationInfo.OpenQuestID, out var quest))
            Global.UIManager.OpenMsgPopup(OpensWithQuest, null, null, NameOf(_explorationInfo), TextExtension.GetMessageText(quest.Title));
    }
}
