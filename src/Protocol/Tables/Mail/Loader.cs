namespace TBL.Mail;

[TableFile(typeof(Mail), typeof(MailTab), typeof(SendMailInfo))]
public sealed partial class Loader;
