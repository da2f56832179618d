/*
 * Keeps the mails of a character: the list it has received and the history of what it has sent.
 * RefreshMailList clears out what has expired, MailRewardList turns mails into rewards, and
 * SendMailCost writes one mail to the receiver and a copy to the sender's history. Each operation
 * gathers its changed mail rows in a fresh MailTables and hands them to the client with the
 * answer; money and items go through the player's push instead.
 */
using DB.game.mail;

namespace Service;

internal sealed partial class FieldSession
{
    private static readonly TimeSpan s_mailLifetime = TimeSpan.FromDays(30);

    private MailTables Mails => _player.Character.Mails;

    public override void RefreshMailList(Delegate_RefreshMailList__out__ return_action__, Current current__)
    {
        var changes = MailTables.Create();
        // The matches are copied to an array first, because NoteRemoval takes rows out of the very
        // list that is searched.
        foreach (var mail in Mails.mail_list.Where(mail => mail.expire_date < DateTime.UtcNow).ToArray()) changes.mail_list.NoteRemoval(Mails.mail_list, mail);
        changes.mail_list.AddRange(Mails.mail_list.Sent());
        return_action__(eSERVER_ERROR.SUCCESS, changes);
    }

    /// <summary>Takes what lies in the mails; they are gone then.</summary>
    public override void MailRewardList(MailUid[]? mailUidArray, Delegate_MailRewardList__out__ return_action__, Current current__)
    {
        var reward = new Rewards(Service, Tables, eRewardReasonType.MailReward);
        var changes = MailTables.Create();
        // Without an array of ids no mail matches, and the answer is an empty success.
        foreach (var mail in Mails.mail_list.Where(mail => mailUidArray?.Contains(mail.mail_uid) == true).ToArray())
        {
            // The three reward arrays belong together by index: type, id and count of one slot. A
            // slot of another type gives nothing, but the mail goes all the same.
            for (var i = 0; i < mail.reward_type.Length; i++)
            {
                if (mail.reward_type[i] == eMailRewardType.Cost) reward.AddCost((eCostType)mail.reward_type_id[i], mail.count[i]);
                else if (mail.reward_type[i] == eMailRewardType.Item) reward.AddItem(mail.reward_type_id[i], mail.count[i]);
            }
            changes.mail_list.NoteRemoval(Mails.mail_list, mail);
        }
        _player.Push(reward.Changes);
        return_action__(eSERVER_ERROR.SUCCESS, reward.Shown, changes);
    }

    /// <summary>Sends money to another character, also to one that is offline.</summary>
    public override void SendMailCost(string targetCharacterName, string title, string message, eCostType costType, int value,
        Delegate_SendMailCost__out__ return_action__, Current current__)
    {
        var receiver = Service.Accounts.FindCharacter(targetCharacterName.Trim());
        // A negative value has to stop here. It would pass the comparison with the balance, and
        // Pay, which books the value with its sign turned, would make -50 a gain of 50.
        if (receiver == null || receiver.Uid == Tables.character_uid || value < 0 || Tables.GetCostType(costType) < value)
        {
            return_action__(receiver != null && value >= 0 ? eSERVER_ERROR.NOT_ENOUGH_RESOURCE : eSERVER_ERROR.FAILURE, MailTables.Create());
            return;
        }
        var mail = NewMail(receiver, ChatRooms.Trim(title), ChatRooms.Trim(message));
        // With a value of 0 the slot stays untouched, and the mail is only a letter.
        if (value > 0) (mail.reward_type[0], mail.reward_type_id[0], mail.count[0]) = (eMailRewardType.Cost, (int)costType, value);
        Pay(costType, value);
        Deliver(mail, receiver);

        // The history row gets arrays of its own, so that later changes to the receiver's mail
        // don't reach it.
        var sent = new t_send_mail_history
        {
            character_uid = Tables.character_uid,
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
        };
        Mails.mail_history.Add(sent);
        var changes = MailTables.Create();
        changes.mail_history.Note(sent);
        return_action__(eSERVER_ERROR.SUCCESS, changes);
    }

    public override void DeleteMailHistoryUids(MailUid[]? mailUids, Delegate_DeleteMailHistoryUids__out__ return_action__, Current current__)
    {
        var changes = MailTables.Create();
        foreach (var sent in Mails.mail_history.Where(sent => mailUids?.Contains(sent.mail_uid) == true).ToArray())
            changes.mail_history.NoteRemoval(Mails.mail_history, sent);
        _player.Account.IsChanged = true;
        return_action__(eSERVER_ERROR.SUCCESS, changes);
    }

    /// <summary>
    /// Only builds the row: the caller fills the reward slot, takes the money and delivers.
    /// </summary>
    private t_mail NewMail(Character receiver, string title, string message) => new()
    {
        character_uid = receiver.Uid,
        mail_uid = Service.Accounts.NewId(),
        mail_type = eMailType.FromOtherPlayer,
        sender_character_uid = Tables.character_uid,
        sender_character_name = Tables.name,
        title = title,
        message = message,
        send_date = DateTime.UtcNow,
        expire_date = DateTime.UtcNow + s_mailLifetime,
    };

    /// <summary>
    /// Expects that the caller has compared the value with the balance.
    /// </summary>
    private void Pay(eCostType type, int value)
    {
        if (value == 0) return;
        var changes = DB.game.PCTables.Create();
        new Bag(Service, Tables, changes).Add(type, -value);
        _player.Push(changes);
    }

    /// <summary>
    /// The mail is stored and the receiver's account marked before anybody looks whether he is
    /// online. An offline receiver finds it when his list is next refreshed; an online one is also
    /// told through his lobby.
    /// </summary>
    private void Deliver(t_mail mail, Character receiver)
    {
        receiver.Mails.mail_list.Add(mail);
        Service.Accounts.All.First(account => account.Characters.Contains(receiver)).IsChanged = true;
        if (Service.FindPlayer(receiver.Uid) is not { } player) return;
        var news = MailTables.Create();
        news.mail_list.Note(mail);
        player.Lobby.UpdateMailTables(false, news);
    }
}
