using DB.game.mail;
using TBL.RewardTable;

namespace Service;

internal sealed partial class FieldSession
{
    private static readonly TimeSpan s_mailLifetime = TimeSpan.FromDays(30);

    public override void RefreshMailList(Delegate_RefreshMailList__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var mails = deed.Mine.Mails;
            mails.mail_list.RemoveAll(mail => mail.expire_date < deed.Now);
            return Mailbox.Shown(mails);
        }, return_action__.Invoke);

    /// <summary>Takes what lies in the mails; they are gone then.</summary>
    public override void MailRewardList(MailUid[]? mailUidArray, Delegate_MailRewardList__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var (reward, changes) = (deed.Mine.Reward(eRewardReasonType.MailReward), deed.Mine.MailChanges);
            var taken = changes.Thing.mail_list.FindAll(mail => mailUidArray?.Contains(mail.mail_uid) == true && mail.expire_date > deed.Now);
            foreach (var part in taken.SelectMany(PartsOf)) reward.Add(part);
            changes.Thing.mail_list.RemoveAll(taken.Contains);
            return (reward.Shown, Changes: changes.InAnswer());
        }, (code, taken) => return_action__(code, taken.Shown, taken.Changes?.Changes!));

    /// <summary>Sends money to another character, also to one that is offline.</summary>
    public override void SendMailCost(string targetCharacterName, string title, string message, eCostType costType, int value,
        Delegate_SendMailCost__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var receiver = Need(Service.Accounts.FindCharacter(targetCharacterName.Trim()), eSERVER_ERROR.SEND_MAIL_COST_NO_TARGET);
            Need(receiver != Me, eSERVER_ERROR.SEND_MAIL_COST_NO_SELF);
            var (inbox, sent) = (deed.Of(receiver).Mails, deed.Mine.MailChanges);
            if (Mailbox.IsFull(inbox)) throw new Refusal(eSERVER_ERROR.FAILURE, Notice.MailboxIsFull);
            deed.Mine.Pay(costType, value);

            var mail = new t_mail
            {
                character_uid = receiver.Uid,
                mail_uid = deed.NewId(),
                mail_type = eMailType.FromOtherPlayer,
                sender_character_uid = Me.Uid,
                sender_character_name = Me.Name,
                title = ChatRooms.Trim(title),
                message = ChatRooms.Trim(message),
                send_date = deed.Now,
                expire_date = deed.Now + s_mailLifetime,
            };
            if (value > 0) (mail.reward_type[0], mail.reward_type_id[0], mail.count[0]) = (eMailRewardType.Cost, (int)costType, value);
            inbox.mail_list.Add(mail);
            Note(mail, receiver, sent.Thing);
            return sent;
        }, return_action__.Invoke);

    public override void DeleteMailHistoryUids(MailUid[]? mailUids, Delegate_DeleteMailHistoryUids__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            deed.Mine.Mails.mail_history.RemoveAll(sent => mailUids?.Contains(sent.mail_uid) == true);
            return deed.Mine.MailChanges;
        }, return_action__.Invoke);

    private static IEnumerable<RewardPart> PartsOf(t_mail mail) => mail.reward_type.Select((type, i) => new RewardPart(
        type switch
        {
            eMailRewardType.Cost => RewardKind.Cost,
            eMailRewardType.Title => RewardKind.Title,
            eMailRewardType.Guardian => RewardKind.Guardian,
            _ => RewardKind.Item,
        },
        mail.reward_type_id[i], type == eMailRewardType.None ? 0 : mail.count[i]));

    /// <summary>Remembers what was sent. The oldest gives way when the box is full.</summary>
    private static void Note(t_mail mail, Character receiver, MailTables sender)
    {
        if (Mailbox.IsFull(sender) && sender.mail_history.Count > 0) sender.mail_history.RemoveAt(0);
        sender.mail_history.Add(new t_send_mail_history
        {
            character_uid = mail.sender_character_uid,
            mail_uid = mail.mail_uid,
            receiver_character_uid = receiver.Uid,
            receiver_character_name = receiver.Name,
            title = mail.title,
            message = mail.message,
            send_date = mail.send_date,
            expire_date = mail.expire_date,
            reward_type = [.. mail.reward_type],
            reward_type_id = [.. mail.reward_type_id],
            count = [.. mail.count],
        });
    }
}
