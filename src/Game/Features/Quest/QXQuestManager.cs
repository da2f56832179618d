using DB.game;
using OutGame;

namespace Game;

/// <summary>
/// Makes what happens around a quest out of the changes of the server's rows: conversations, cut scenes and films before and after its
/// tasks, the window with its reward, and the notices of progress. The quests themselves are the server's.
/// </summary>
public sealed partial class QXQuestManager : GlobalManager
{
    /// <summary>Stands for the window with the reward in the queue of events.</summary>
    private const int Completion = 0;

    /// <summary>Played when a task or a quest has ended, each with its quest.</summary>
    private readonly Queue<(int Event, int Quest)> _postEventList = new();

    /// <summary>Played before a task begins.</summary>
    private readonly Queue<(int Event, int Quest)> _preEventList = new();

    /// <summary>Films of a place that the player had left by then: he sees them when he comes back.</summary>
    private readonly List<(int Event, int Quest)> _missed = [];

    /// <summary>What the player sees of them now.</summary>
    private Routine? _playing;

    /// <summary>What completed quests gave, until the player has seen it.</summary>
    private readonly Dictionary<int, RewardInfo> _rewards = [];

    /// <summary>Something around a quest is being shown.</summary>
    public bool IsShowing => _playing is { Done: false };

    /// <summary>The same, or it will be once the player has time for it.</summary>
    public bool IsTelling => IsShowing || _postEventList.Count > 0 || _preEventList.Count > 0;

    public override void OnLevelStart()
    {
        Listen(true);
        ShowMissed();
    }

    public override void OnLevelEnd() => Listen(false);

    /// <summary>Begins anew with a character's records.</summary>
    public void Init(List<t_quest> quests)
    {
        _postEventList.Clear();
        _preEventList.Clear();
        _missed.Clear();
        _rewards.Clear();
    }

    private void Listen(bool on)
    {
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.QuestClear, OnQuestCompleted);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.QuestInfoChange, OnQuestInfoChange);
    }
}
