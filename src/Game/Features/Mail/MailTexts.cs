/*
 * Reads a letter through the table row of its mail_type: the tab, the fallback texts and the kinds
 * of reward. A letter's own title or message wins over the table's and is returned untouched; an
 * unknown type gives tab None and whatever the letter itself holds.
 */
using DB.game.mail;
using TBL.RewardTable;
using UIExtension;
using Kind = TBL.Mail.Mail;

namespace Game;

/// <summary>What a letter says. Players' own words are never taken for a format.</summary>
internal static class MailTexts
{
    public static eMailTabType Tab(this t_mail mail) => Kind.Map_.GetValueOrDefault(mail.mail_type)?.TabType ?? eMailTabType.None;

    public static bool IsFromPlayer(this t_mail mail) => mail.Tab() == eMailTabType.SendMail;

    /// <summary>
    /// Only the table's title for a player's letter gets the sender's name filled in.
    /// </summary>
    public static string TitleText(this t_mail mail) => mail.title.Length > 0 || !Kind.Map_.TryGetValue(mail.mail_type, out var kind)
        ? mail.title
        : mail.IsFromPlayer() ? TextExtension.GetMessageText(kind.MailTitleMsgID, mail.sender_character_name) : TextExtension.GetMessageText(kind.MailTitleMsgID);

    public static string MessageText(this t_mail mail) =>
        mail.message.Length > 0 || !Kind.Map_.TryGetValue(mail.mail_type, out var kind) ? mail.message : TextExtension.GetMessageText(kind.MailContentMsgID);

    /// <summary>
    /// The three reward arrays run in parallel, one index for each reward. Entries of another type
    /// are skipped, so the result can be shorter than the arrays.
    /// </summary>
    public static IEnumerable<RewardPart> Parts(this t_mail mail)
    {
        for (var i = 0; i < mail.reward_type.Length; i++)
        {
            RewardKind? kind = mail.reward_type[i] switch
            {
                eMailRewardType.Cost => RewardKind.Cost,
                eMailRewardType.Item => RewardKind.Item,
                eMailRewardType.Title => RewardKind.Title,
                eMailRewardType.Guardian => RewardKind.Guardian,
                _ => null,
            };
            if (kind is { } known) yield return new RewardPart(known, mail.reward_type_id[i], mail.count[i]);
        }
    }
}
