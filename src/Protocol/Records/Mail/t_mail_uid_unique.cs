namespace DB.game.mail;

/// <summary>The register of mail ids.</summary>
[Wire(0xEB5D1D9D)]
public partial class t_mail_uid_unique
{
    [Key] public MailUid mail_uid;
}
