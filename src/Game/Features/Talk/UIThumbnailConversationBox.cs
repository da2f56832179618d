/*
 * Plays one row of ThumnailConversation line by line, with no input needed from the player. Init
 * looks up the row, shows the speaker and starts a routine for the first line; when a line is
 * done, its routine calls OnFinishDirection, which starts the next line or closes the box and
 * calls back. The index and the character counters are shared by these steps, so only one routine
 * may run at a time.
 */
using System.Collections;
using Engine.UI;
using TBL.Quest;
using UIExtension;
using ConstRow = TBL.ConstTable.Const;

namespace Game;

/// <summary>Somebody speaks from the edge of the screen while the player plays on. The quests make room meanwhile.</summary>
public sealed partial class UIThumbnailConversationBox : UIHUD
{
    private const float SecondsOfLine = 1;

    [Authored] private TextGraphic _charNameText = null!;
    [Authored] private TextGraphic _charScriptText = null!;
    [Authored] private Image _img_char = null!;

    private ThumnailConversation? _tblConversation;
    private int _conversationMaxCount;
    private int _conversationIdx;
    private Action<int>? _dele;

    /// <summary>A line is on its way or stands there.</summary>
    private bool isDirction;
    private int _totalScriptTextCount;
    private int _visibleScriptTextCount;

    /// <summary>Seconds before each line after the first.</summary>
    private float nextConversationScriptTime = 0.5f;
    private Routine? _line;

    private static UIQuestQuickWidget? Quests => Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live();

    public override void InitializeHUD() => SetActive(false);

    public override void FinalizeHUD()
    {
        base.FinalizeHUD();
        Quests?.RestoreFromForceHidden();
    }

    /// <summary>Plays a row; the callback, told 0, comes after its last line.</summary>
    public void Init(int tblID, Action<int>? dele)
    {
        if (ConstRow.Find(eConstValue.THUMNAILCONVERSATION_TEXT_SPEED) is { } pause) nextConversationScriptTime = pause.Value;
        SetActive(true);
        Quests?.ForceHide();
        // The old routine would otherwise go on writing and advance the index of the new row. The
        // callback of a conversation cut off here is replaced and does not come.
        _line?.Stop();
        _line = null;
        _dele = dele;
        _charScriptText.Text = "";
        // An unknown id closes the box again, which also restores the quest widget, but the
        // callback is not called.
        if (!ThumnailConversation.Map_.TryGetValue(tblID, out _tblConversation))
        {
            FinalizeHUD();
            Log.Error($"There is no thumbnail conversation {tblID}.");
            return;
        }
        // The first -1 ends the talk: [11, 12, -1, -1] gives 2 lines, and an array without -1
        // counts in full. With a count of 0 the box closes at once and still calls back.
        var end = Array.IndexOf(_tblConversation.ScriptID, -1);
        _conversationMaxCount = end < 0 ? _tblConversation.ScriptID.Length : end;
        _conversationIdx = 0;
        ShowSpeaker(_tblConversation);
        if (_conversationMaxCount > 0) SetNpcScriptText(_tblConversation.ScriptID[0], 0);
        else OnFinishDirection();
    }

    public void SetNpcNameText(string text)
    {
        _charNameText.Text = text;
    }

    public void SetNpcScriptText(int scriptID, float stopTime) => _line = StartRoutine(_SetNpcScriptText(scriptID, stopTime));

    /// <summary>Shows the whole line at once.</summary>
    public void OnTap()
    {
        // The routine sees the raised counter at its next step. A tap in the pause before a line
        // has no effect, because the counter is set to 0 after that pause.
        if (isDirction) _visibleScriptTextCount = _totalScriptTextCount;
    }

    public void OnFinishDirection()
    {
        _conversationIdx++;
        if (_tblConversation is not null && _conversationIdx < _conversationMaxCount)
        {
            SetNpcScriptText(_tblConversation.ScriptID[_conversationIdx], nextConversationScriptTime);
            return;
        }
        // Closing comes first, so that a callback which starts another conversation through Init
        // does not have its box closed again.
        FinalizeHUD();
        _dele?.Invoke(0);
    }

    private IEnumerator _SetNpcScriptText(int scriptID, float stopTime)
    {
        isDirction = true;
        yield return Wait.Seconds(stopTime);
        if (_charScriptText == null) yield break;
        _charScriptText.Text = TextExtension.GetMessageText(scriptID);
        _visibleScriptTextCount = 0;
        // Read after Text is set, so that it counts this line. A line of 3 characters is shown
        // with 0, 1, 2 and then 3 visible, one step of the routine apart.
        _totalScriptTextCount = _charScriptText.CharacterCount;
        while (true)
        {
            _charScriptText.VisibleCharacters = _visibleScriptTextCount;
            if (_visibleScriptTextCount >= _totalScriptTextCount) break;
            _visibleScriptTextCount++;
            yield return null;
        }
        yield return Wait.Seconds(ConstRow.Find(eConstValue.THUMNAILCONVERSATION_TEXT_CLOSE)?.Value ?? SecondsOfLine);
        isDirction = false;
        OnFinishDirection();
    }

    private void ShowSpeaker(ThumnailConversation row)
    {
        SetNpcNameText(TextExtension.GetText(row.CharName));
        if (_img_char == null) return;
        _img_char.Sprite = row.CharImg.Length > 0 ? Global.UIManager.GetIconSprite(row.CharImg, true) : null;
        _img_char.Color = _img_char.Color.WithAlpha(row.CharImg.Length > 0 ? 1 : 0);
    }
}
