namespace DB.game.mail;

/// <summary>The mailbox of a character.</summary>
[Wire(0x9F825FDB)]
public partial class MailTables : RecordSet<MailTables>
{
    public List<t_mail> mail_list;
    public List<t_send_mail_history> mail_history;
}
