using DB.game.mail;

namespace Service;

/// <summary>How much of a mailbox a client is told at once: the rest waits until there is room.</summary>
internal static class Mailbox
{
    /// <summary>Received and sent letters together; many more long ones would outgrow a message.</summary>
    public const int Room = 150;

    public static bool IsFull(MailTables mails) => mails.mail_list.Count + mails.mail_history.Count >= Room;

    public static MailTables Shown(MailTables mails)
    {
        var shown = MailTables.Create();
        shown.mail_list.AddRange(mails.mail_list.Take(Room).ToList().Sent());
        shown.mail_history.AddRange(mails.mail_history.Take(Room - shown.mail_list.Count).ToList().Sent());
        return shown;
    }
}
