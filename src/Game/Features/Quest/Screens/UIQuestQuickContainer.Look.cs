using DB;
using Engine.UI;
using TBL.Quest;
using UIExtension;

namespace Game;

// What an entry says of its quest.
public sealed partial class UIQuestQuickContainer
{
    /// <summary>The words for the other kinds follow it.</summary>
    private const int MainQuestText = 100074, FromLevelText = 913000011;

    [Authored] private TextGraphic _textTitleType = null!;
    [Authored] private TextGraphic _textContent = null!;
    [Authored] private TextGraphic _textRemainCount = null!;
    [Authored] private Image _imgIcon = null!;
    [Authored] private Image _imgProgressState = null!;

    /// <summary>By the kind of quest.</summary>
    [Authored] private Color[] _clrQuestType = [];
    [Authored] private Color _progressColor = Color.White;
    [Authored] private Color _unacceptableColor = Color.White;
    [Authored] private Color _otherZoneColor = Color.White;
    [Authored] private SceneObject _newQuestObj = null!;

    /// <summary>For whom the quest is, while the player is not as strong.</summary>
    [Authored] private TextGraphic? _textLevel;

    /// <summary>While the task is under way, and when it is done.</summary>
    [Authored] private SceneObject[] _stateObj = [];
    [Authored] private SceneObject[] _fxAppearCompleteObjs = [];

    /// <summary>Stands for the task when there is none left.</summary>
    [Authored] private SceneObject _completetxt = null!;

    /// <summary>A mark for each step of a long quest.</summary>
    [Authored] private SceneObject _continueQuestPanel = null!;
    [Authored] private Image[] _imgContinueQuest = [];
    [Authored] private Sprite _imgContinueQuestClear = null!;
    [Authored] private Sprite _imgContinueQuestNoClear = null!;

    /// <summary>How high the entry is with one line for the task, and with two.</summary>
    [Authored] private float _lowHeight;
    [Authored] private float _highHeight;

    /// <summary>The task that was shown last.</summary>
    private int oldTask;

    /// <param name="isUpdate">The quest has changed under the player's eyes: news open the entry.</param>
    public void UpdateUI(bool isUpdate)
    {
        if (questInfo is not { tblQuestGroup: { } group } info) return;
        _newQuestObj.Show(info.is_new);
        _textTitleType.Text = $"{TextExtension.GetText(MainQuestText + (int)group.QuestType)} {TextExtension.GetMessageText(group.Title)}";
        if ((int)group.QuestType < _clrQuestType.Length) _textTitleType.Color = _clrQuestType[(int)group.QuestType];
        if (info.tbl_questTask is { } task)
        {
            _textContent.Text = TextExtension.GetMessageText(task.TaskDesc);
            _imgIcon.ShowSprite(Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, task.TaskIcon, pooling: true));
            _textRemainCount.Text = task.ObjectiveQuantity < 1 ? "0/1" : $"{info.quantity}/{task.ObjectiveQuantity}";
        }
        if (info.quest is { } quest) SetQuestTaskComplete(quest.completed, quest.IsTaskComplete, isUpdate);
        else SetQuestTaskComplete(isQuestCompleted: false, isTaskCompleted: false, isUpdate: true);
        ShowSteps(group, info.taskIndex);
        UpdateQuestColor();
        if (isUpdate && info.quest is not null && (info.taskCompleted || info.taskIndex != oldTask || info.is_new) && !IsOpen) Open(isImmediate: false);
        oldTask = info.taskIndex;
    }

    public void SetQuestTaskComplete(bool isQuestCompleted, bool isTaskCompleted, bool isUpdate)
    {
        autoCloseExpireTime = (isTaskCompleted ? eConstValue.QUEST_CLEAR_SIDEPOPUP_SUSTAIN_TIME : eConstValue.QUEST_USERINPUT_SIDEPOPUP_SUSTAIN_TIME).GetConstFloatValue();
        if (_stateObj is [var running, var done])
        {
            running.SetActive(!isTaskCompleted);
            done.SetActive(isTaskCompleted);
        }
        _fxAppearCompleteObjs.Show(isTaskCompleted && isUpdate);
        _completetxt.Show(isQuestCompleted && isTaskCompleted);
        _textContent.Show(!(isQuestCompleted && isTaskCompleted));
        // What is done needs no second line, so that the way on is always found in the same place.
        _textContent.Wrap = !isTaskCompleted;
        Rect.SetHeight(_textContent.Wrap && _textContent.PreferredWidth > _textContent.Rect.Size.X ? _highHeight : _lowHeight);
        if (!isTaskCompleted) return;
        if (_owner.ToggleGroup.ActiveToggle == this) _owner.ToggleGroup.OnTap(this);
        else SetQuestAutoMode(false);
        UIQuestQuickWidget.TellTutorial(eTutorialConditionType.QuestComplete, questInfo?.tblQuestGroup.QuestID ?? 0);
    }

    public void UpdateQuestColor()
    {
        if (questInfo is not { } info) return;
        _imgProgressState.Color = info switch
        {
            { IsAccepted: true, tbl_questTask: { } task } when task.TargetZoneID != Global.GameManager.IngameSetting.IngameID => _otherZoneColor,
            { IsAccepted: false, IsAboveLevel: true } => _unacceptableColor,
            _ => _progressColor,
        };
        if (!_textLevel) return;
        _textLevel.Show(info is { IsAccepted: false, IsAboveLevel: true });
        _textLevel.Text = TextExtension.GetText(FromLevelText, info.tblQuestGroup.RequireLevel);
    }

    /// <summary>Tasks that lead nowhere have no mark.</summary>
    private void ShowSteps(QuestGroup group, int current)
    {
        var (tasks, steps, passed) = (0, 0, 0);
        for (var i = 0; i < group.TaskID.Length && group.TaskID[i] != 0; i++)
        {
            if (!QuestTask.Map_.TryGetValue(group.TaskID[i], out var task)) continue;
            tasks++;
            if (!task.IsQuestRequiresAutoMove()) continue;
            steps++;
            if (i < current) passed++;
        }
        _continueQuestPanel.Show(tasks > 1);
        for (var i = 0; i < _imgContinueQuest.Length; i++)
        {
            _imgContinueQuest[i].Show(i < steps);
            _imgContinueQuest[i].Sprite = i < passed ? _imgContinueQuestClear : _imgContinueQuestNoClear;
        }
    }
}
