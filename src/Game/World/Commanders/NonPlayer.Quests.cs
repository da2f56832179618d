using DB;
using DB.game;
using TBL.Quest;

namespace Game;

// Which of the player's quests lead to this person, and the sign over the head that says so.
public partial class NonPlayer
{
    private readonly List<QuestGroup> _acceptableQuests = [];
    private QuestState _state = QuestState.None;
    private t_quest? _quest_info;

    /// <summary>The task of the player that leads to this person.</summary>
    public QuestTask? CurQuestTBL { get; private set; }

    /// <summary>Whether a task of the player leads to the person with this number.</summary>
    public static bool IsQuest(int networkId) => RecordHost.Player.FindQuestOf(networkId) is not null;

    /// <summary>The task of the player that leads to the person with this number.</summary>
    public static QuestTask? GetQuest(int networkId) => RecordHost.Player.FindQuestOf(networkId)?.tbl_questTask;

    public void OnUpdateAcceptedQuestList(object[] list) => UpdateAcceptedQuestList();

    public void OnPlayerLevelUP(object[] evt) => UpdateAcceptedQuestList();

    /// <summary>Looks up anew which quests concern this person, and shows it.</summary>
    public void UpdateAcceptedQuestList()
    {
        _quest_info = RecordHost.Player.FindQuestOf(NetworkSceneId);
        CurQuestTBL = _quest_info?.tbl_questTask;
        _state = _quest_info is null ? QuestState.None : StateOf(_quest_info);
        var questType = _quest_info?.tbl_quest?.QuestType ?? eQuestType.None;

        _acceptableQuests.Clear();
        Global.QuestManager.CollectAcceptableSubQuests(NetworkSceneId, checkPlayerLevel: true, _acceptableQuests);
        if (_state == QuestState.None && _acceptableQuests.Count > 0)
        {
            _state = QuestState.Acceptability;
            if (_quest_info is null) questType = eQuestType.Sub;
        }
        Plates?.ShowQuest(this, (int)_state, $"Icon_QuestState_{questType}_{_state}");
    }

    private static QuestState StateOf(t_quest quest)
    {
        if (quest.task_index + 1 == QuestHelper.GetObjectiveCount(quest.tbl_quest!.TaskID)) return QuestState.Completion;
        if (quest.task_index == 0) return QuestState.Acceptability;
        return quest.tbl_questTask!.ActionType == eObjectActionType.NPC_Conversation ? QuestState.NpcConversation : QuestState.None;
    }
}
