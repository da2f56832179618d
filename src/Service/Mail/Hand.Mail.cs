using DB.game.mail;
using OutGame;

namespace Service;

internal sealed partial class Hand
{
    /// <summary>Sends the character what found no room in its bag; false when nothing of this kind is sent.</summary>
    public bool Post(eRewardReasonType reason, ItemId id, int count)
    {
        if (Array.Find(TBL.Mail.Mail.Array_, row => row.IsRewardFail && row.RewardReasonType == reason) is not { } kind) return false;
        var mail = new t_mail
        {
            character_uid = Uid,
            mail_uid = deed.NewId(),
            mail_type = kind.MailType,
            send_date = deed.Now,
            expire_date = deed.Now + kind.ExpirationDate,
        };
        (mail.reward_type[0], mail.reward_type_id[0], mail.count[0]) = (eMailRewardType.Item, id, count);
        Mails.mail_list.Add(mail);
        return true;
    }
}
