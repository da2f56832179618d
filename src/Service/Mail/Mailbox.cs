using DB.game.mail;

namespace Service;

/// <summary>How much a mailbox takes, and how much of it a client is told at once: more would outgrow a message.</summary>
internal static class Mailbox
{
    /// <summary>Letters of players, received and sent together. They may be long.</summary>
    public const int Room = 150;

    /// <summary>Received letters that are told at once. The service's own, of which there may be any number, are short.</summary>
    public const int MostShown = 600;

    public static bool IsFull(MailTables mails) => mails.mail_list.Count(static mail => mail.mail_type == eMailType.FromOtherPlayer) + mails.mail_history.Count >= Room;

    /// <summary>Has room for one letter more, for which the oldest that was sent gives way; false when only received ones are there.</summary>
    public static bool MakeRoom(MailTables mails)
    {
        if (!IsFull(mails)) return true;
        if (mails.mail_history.Count == 0) return false;
        mails.mail_history.RemoveAt(0);
        return true;
    }

    public static MailTables Shown(MailTables mails)
    {
        var shown = MailTables.Create();
        shown.mail_list.AddRange(ShownLetters(mails).ToList().Sent());
        shown.mail_history.AddRange(mails.mail_history.Sent());
        return shown;
    }

    /// <summary>Those that would be lost first; the others follow when these are taken.</summary>
    public static IEnumerable<t_mail> ShownLetters(MailTables mails) => mails.mail_list.OrderBy(static mail => mail.expire_date).Take(MostShown);
}
