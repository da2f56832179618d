using System.Numerics;
using DB;
using TBL.PropTable;
using TBL.Things;
using UIExtension;

namespace Game;

// Whom the thing offers itself to, how it shows that a quest means it, and what comes of using it.
public partial class QXInteractProp
{
    private const float SecondsOfWords = 4, SignAbove = 0.5f;

    /// <summary>Hangs above the thing while a quest asks for it.</summary>
    [Authored] private SceneObject _sign = null!;

    private readonly QXEventTrigger _questListener;
    private Answer? _answer;
    private bool _isAskedFor, _isOnMaps;

    public QXInteractProp() => _questListener = _ =>
    {
        LookAtQuests();
        if (!IsUsable) Withdraw();
    };

    /// <summary>A quest asks the player to use this very thing.</summary>
    public bool IsWanted => _isAskedFor && !IsTaken;

    /// <summary>Whoever uses it now gets something out of it, if only an answer.</summary>
    public bool IsUsable => !IsUsed && (_isAskedFor || _answer is null or { IsForAll: true });

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Global.EventTriggerManager?.AddListener(_questListener, QXEventTriggerType.QuestInfoChange);
    }

    /// <summary>One does not say the same to the next thing of a kind.</summary>
    private sealed class Said
    {
        private readonly Dictionary<int, int> _next = [];

        public int NextOf(int answer, int lines)
        {
            var line = _next.GetValueOrDefault(answer) % lines;
            _next[answer] = line + 1;
            return line;
        }
    }

    private void LookAtQuests()
    {
        if (_propObjectInfo is null) return;
        _answer = Array.FindLast(Answer.Array_, answer => answer.PropID == tableIDX && (answer.QuestID == 0 || RecordHost.Player.ClearQuest(answer.QuestID)));
        _isAskedFor = QuestThings.IsWanted(tableIDX);
        TellMaps();
    }

    private void TellMaps()
    {
        if (_isOnMaps == IsWanted) return;
        _isOnMaps = IsWanted;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MinimapQuestIconChanged, this);
    }

    /// <summary>Not in the picture of a talk or a film.</summary>
    private void ShowSign()
    {
        var isShown = IsWanted && !Global.UIManager.IsPlayerAddressed;
        if (_sign == null || _sign.ActiveSelf == isShown) return;
        var height = Prop.Map_.GetValueOrDefault(tableIDX)?.Collider is [_, var high, ..] ? high : 0;
        _sign.Transform.LocalPosition = new Vector3(0, height + SignAbove / Transform.LocalScale.Y, 0);
        _sign.SetActive(isShown);
    }

    /// <summary>Everybody sees and hears it; what there is to say, the own character says.</summary>
    private void Respond(bool toPlayer)
    {
        if (_anim.Live()?.Find("Open") == null) Rocking.Begin(_avObject);
        if (_answer is null) return;
        Show(_answer, toPlayer);
        var lines = Array.IndexOf(_answer.MessageID, 0) is >= 0 and var end ? end : _answer.MessageID.Length;
        if (toPlayer && lines > 0) OwnPlayer.Current?.ShowBubble(_answer.MessageID[InPlay.Of<Said>().NextOf(_answer.ID, lines)], SecondsOfWords);
    }
}
