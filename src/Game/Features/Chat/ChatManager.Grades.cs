/*
 * Keeps one ChatGrade for each kind of channel in Memory.Grades, filled from two sides. SetVIPInfo
 * writes the limits from the table, SetGradeData the counts and dates from the servers. Neither
 * touches the other's fields, so they may come in any order.
 */
using DB;
using DB.game.chat;
using GradeRow = TBL.VIP.ChatGrade;

namespace Game;

// The player's VIP level limits how much he may write; the servers count.
public sealed partial class ChatManager
{
    public ChatGrade? GetChatGrade(eChatType ChatType) => Memory.Grades.Find(grade => grade.ChatType == ChatType);

    /// <summary>Takes the chat rights of the player's VIP level. What the servers have counted stays.</summary>
    public void SetVIPInfo()
    {
        var level = RecordHost.Player.vipInfo.level;
        if (Array.Find(GradeRow.Array_, row => row.VIPLV == level) is not { } row)
        {
            Log.Error("There are no Chat grade VIP");
            return;
        }
        // The three arrays of the row belong together by index. Kinds that the row does not name
        // keep the limits they had.
        for (var i = 0; i < row.ChatType.Length; i++)
        {
            var grade = GradeOf(row.ChatType[i]);
            (grade.ChatTotalUseCount, grade.ChatUseCoolTime) = (row.ChatUseCount[i], row.ChatUseCoolTime[i]);
        }
    }

    public void SetGradeList(List<t_chat_use_count> chatUseCount)
    {
        foreach (var count in chatUseCount) SetGradeData(count);
    }

    public void SetGradeData(t_chat_use_count chatUse)
    {
        var grade = GradeOf(chatUse.chat_type);
        (grade.ChatLastSendTime, grade.ChatResetData, grade.ChatUsedCount) = (chatUse.recent_send_date, chatUse.reset_date, chatUse.count);
    }

    private void CheckReset()
    {
        // Setting the date to Never makes the reset happen once; the next one waits until the
        // servers send a new date.
        foreach (var grade in Memory.Grades)
            if (NetworkDevice.Now > grade.ChatResetData) (grade.ChatUsedCount, grade.ChatResetData) = (0, ChatGrade.Never);
    }

    /// <summary>
    /// Creates the entry on first use, so there is at most one for each kind and GetChatGrade gives
    /// null only before that.
    /// </summary>
    private ChatGrade GradeOf(eChatType type)
    {
        if (GetChatGrade(type) is { } known) return known;
        var grade = new ChatGrade { ChatType = type };
        Memory.Grades.Add(grade);
        return grade;
    }
}
