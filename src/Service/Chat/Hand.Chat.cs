/*
 * Keeps a character's count of chat lines for each kind of chat and refuses those over the limit
 * or too early.
 */
using DB.game.chat;
using TBL.ChatTable;
using TBL.VIP;

namespace Service;

internal sealed partial class Hand
{
    public ChatUses ChatUses => ChatUseChanges.Thing;

    private TouchedSet<ChatUses> ChatUseChanges => Touch<ChatUses>(Part.ChatUses, character.ChatUses, static _ => { });

    /// <summary>Counts a line; the VIP level says how many there may be until the count begins anew, and how long one waits between them.</summary>
    public t_chat_use_count CountLine(eChatType kind)
    {
        var (uses, now) = (ChatUses.list, deed.Now);
        if (uses.Find(row => row.chat_type == kind) is not { } use) uses.Add(use = new t_chat_use_count { character_uid = Uid, chat_type = kind });
        // A new row has the default date and so starts here too. With a ResetTime of one day, a
        // line at 15:00 sets the next start to midnight.
        if (use.reset_date <= now) (use.count, use.reset_date) = (0, now.Date + (EtcChatSetting.Array_.FirstOrDefault()?.ResetTime ?? TimeSpan.FromDays(1)));
        var level = Tables.vipInfo.level;
        // A VIP level without a row, or a kind its row doesn't list, has neither limit nor wait.
        if (Array.Find(ChatGrade.Array_, row => row.VIPLV == level) is { } grade && Array.IndexOf(grade.ChatType, kind) is >= 0 and var place)
        {
            // With a limit of 10, a count of 9 passes and becomes 10; the next line is refused.
            Need(use.count < grade.ChatUseCount[place], eSERVER_ERROR.FAILURE_IGNORE);
            Need(now >= use.recent_send_date.AddSeconds(grade.ChatUseCoolTime[place]), eSERVER_ERROR.FAILURE_IGNORE);
        }
        use.count++;
        use.recent_send_date = now;
        return use.Sent();
    }
}
