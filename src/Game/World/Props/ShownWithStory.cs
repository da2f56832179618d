using DB;

namespace Game;

/// <summary>Shows its first child from a task of the story on, and for good once that quest is done. What a cut scene tells of comes after it.</summary>
public sealed partial class ShownWithStory : Component
{
    /// <summary>A cut scene begins a moment after the task that it belongs to.</summary>
    private const float Patience = 1.5f;

    [Authored] private int _quest;

    /// <summary>The place of the task in the quest, from 0 on.</summary>
    [Authored] private int _task;

    /// <summary>Takes the child away then, instead.</summary>
    [Authored] private bool _isTaken;

    private readonly QXEventTrigger _listener;
    private bool _isDue, _isShown;
    private float _waited;

    public ShownWithStory() => _listener = _ => Look();

    protected override void OnEnabled()
    {
        // A place can be looked at without a game.
        if (Global.EventTriggerManager is not { } triggers) return;
        triggers.AddListener(_listener, QXEventTriggerType.QuestInfoChange);
        Look();
        _waited = Patience;
        Show(_isDue);
    }

    protected override void OnDisabled() => Global.EventTriggerManager?.DetachListener(_listener, QXEventTriggerType.QuestInfoChange);

    protected override void OnFrame()
    {
        if (_isDue == _isShown) return;
        _waited = Main.IsInCutScene ? 0 : _waited + Clock.Delta;
        if (_waited >= Patience) Show(_isDue);
    }

    private void Look()
    {
        var isDue = RecordHost.Player.ClearQuest(_quest) || RecordHost.Player.quest.Exists(quest => quest.id == _quest && quest.task_index >= _task);
        if (isDue != _isDue) (_isDue, _waited) = (isDue, 0);
    }

    private void Show(bool isShown)
    {
        _isShown = isShown;
        Transform.GetChild(0).Owner.SetActive(isShown != _isTaken);
    }
}
