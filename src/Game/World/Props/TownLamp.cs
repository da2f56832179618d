using DB;
using TBL.Quest;

namespace Game;

/// <summary>A lamp that burns every evening, except while the story wants the player to light it.</summary>
public sealed partial class TownLamp : Component
{
    /// <summary>Nobody has lit it either before the story comes to it.</summary>
    [Authored] private bool _isOutBefore;

    private readonly QXEventTrigger _listener;
    private QXInteractProp? _prop;

    public TownLamp() => _listener = _ => Look();

    public bool Burns { get; private set; }

    protected override void OnStarted()
    {
        _prop = GetComponentInParent<QXInteractProp>();
        Look();
    }

    protected override void OnEnabled() => Global.EventTriggerManager?.AddListener(_listener, QXEventTriggerType.QuestInfoChange);

    protected override void OnDisabled() => Global.EventTriggerManager?.DetachListener(_listener, QXEventTriggerType.QuestInfoChange);

    private void Look()
    {
        if (_prop == null) return;
        Burns = !IsOut(_prop.tableIDX);
        // Who has just lit it sees it flare up.
        if (!_prop.IsTaken) GetComponentInChildren<ClipPlayer>()?.Play(Burns ? "Open_Idle" : "Idle");
    }

    private bool IsOut(int row)
    {
        var player = RecordHost.Player;
        var isAsked = QuestThings.IsWanted(row);
        if (isAsked || !_isOutBefore) return isAsked;
        if (Array.Find(QuestTask.Array_, task => QuestThings.Asks(task, row)) is not { } first || player.ClearQuest(first.QuestGroupID)) return false;
        return player.quest.Find(quest => quest.id == first.QuestGroupID) is not { } held || held.task_index < Array.IndexOf(held.tbl_quest!.TaskID, first.TaskID);
    }
}
