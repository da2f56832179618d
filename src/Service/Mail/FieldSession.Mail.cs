/*
 * Lets a player in the field read, empty and send mails and clear his record of sent ones. Each
 * operation runs as a deed, and a failed check refuses it with the code that the client gets.
 * Sending touches two characters in the same deed: the letter goes into the receiver's mails, and
 * Note adds a copy to the sender's history. The enclosed money is paid when the letter is sent and
 * handed out when the receiver takes it through MailRewardList.
 */
using DB.game.mail;
using TBL.Mail;
using TBL.RewardTable;

namespace Service;

internal sealed partial class FieldSession
{
    private const int LongestTitle = 50, LongestLetter = 200;

    public override void RefreshMailList(Delegate_RefreshMailList__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            deed.Mine.DropExpiredMails();
            return Mailbox.Shown(deed.Mine.Mails);
        }, return_action__.Invoke);

    /// <summary>Takes what lies in the mails; they are gone then. Those that have expired stay behind.</summary>
    public override void MailRewardList(MailUid[]? mailUidArray, Delegate_MailRewardList__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var (mine, reward, changes) = (deed.Mine, deed.Mine.Reward(eRewardReasonType.MailReward), deed.Mine.MailChanges);
            // Goes through his own mails, so uids that are not among them are passed over. A null
            // array matches nothing and ends in NO_HAVE_MAIL.
            var asked = changes.Thing.mail_list.FindAll(mail => mailUidArray?.Contains(mail.mail_uid) == true);
            Need(asked.Count > 0, eSERVER_ERROR.NO_HAVE_MAIL);
            // Of three asked for with one expired, the other two are taken without complaint. It
            // is refused only when none is left, and the code then depends on whether one or
            // several were found. A mail that expires at this very moment counts as expired.
            var taken = asked.FindAll(mail => mail.expire_date > deed.Now);
            Need(taken.Count > 0, asked.Count == 1 ? eSERVER_ERROR.MAIL_REWARD_EXPIRE_DATE_ONE_COUNT : eSERVER_ERROR.MAIL_REWARD_EXPIRE_DATE_MULTI_COUNT);
            foreach (var part in taken.SelectMany(Letter.Contents))
            {
                // One part that does not fit refuses the whole request, not just its own mail. The
                // mails are taken off the list only after this loop.
                if (part.Kind == RewardKind.Cost) Need(mine.CanHold((eCostType)part.Id, (int)part.Count), eSERVER_ERROR.MAIL_REWARD_OVERFLOW_COST);
                if (part.Kind == RewardKind.Guardian) Need(mine.HasRoomForGuardians((int)part.Count), eSERVER_ERROR.MAIL_REWARD_GUARDIAN_INVENTORY_FULL);
                reward.Add(part);
            }
            // What is shown can be less than what is in the box, so taking letters out can let
            // others move up. Comparing before and after finds those, and the player is told of
            // them separately.
            var shown = Mailbox.ShownLetters(changes.Thing).ToHashSet();
            changes.Thing.mail_list.RemoveAll(taken.Contains);
            if (Mailbox.ShownLetters(changes.Thing).Where(mail => !shown.Contains(mail)).ToList() is { Count: > 0 } following) deed.Then(() => TellOf(following));
            return (reward.Shown, Changes: changes.InAnswer());
        }, (code, taken) => return_action__(code, taken.Shown, taken.Changes?.Changes!));

    /// <summary>Sends money to another character, also to one that is offline.</summary>
    public override void SendMailCost(string targetCharacterName, string title, string message, eCostType costType, int value,
        Delegate_SendMailCost__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            // Only the first row counts; without one no mail can be sent.
            var postage = Need(SendMailInfo.Array_.FirstOrDefault());
            var receiver = Need(Service.FindPerson(targetCharacterName.Trim()), eSERVER_ERROR.SEND_MAIL_COST_NO_TARGET);
            // FindPerson also finds those whom nobody plays, and they must be turned away before a
            // mailbox is sought for them.
            if (People.IsOne(receiver.Uid)) throw new Refusal(eSERVER_ERROR.FAILURE_IGNORE, Notice.TakesNoLetters);
            Need(receiver != Me, eSERVER_ERROR.SEND_MAIL_COST_NO_SELF);
            // With nothing enclosed the type does not matter, so a plain letter passes whatever
            // type the client sends.
            Need(costType == postage.AttachCostType || value == 0, eSERVER_ERROR.SEND_MAIL_COST_NO_PERMIT_COST_TYPE);
            // The lower bound keeps a negative amount from reaching Pay and the letter.
            Need(value >= 0 && value <= postage.AttachCostMax, eSERVER_ERROR.SEND_MAIL_COST_OVERRFLOW);
            // Measures the title as it was sent, before ChatRooms.Trim: 50 characters pass, 51 do
            // not.
            Need(title.Length <= LongestTitle, eSERVER_ERROR.SEND_MAIL_COST_OVERRFLOW_TITLE);
            Need(message.Length <= LongestLetter, eSERVER_ERROR.SEND_MAIL_COST_OVERRFLOW_MESSAGE);
            Need(deed.Mine.Tables.GetCostType(postage.NeedCostType) >= postage.NeedCostValue, eSERVER_ERROR.SEND_MAIL_COST_LOWER);
            var (hand, sent) = (deed.Of(receiver), deed.Mine.MailChanges);
            // Who is away drops none himself.
            hand.DropExpiredMails();
            // Expired mails are gone by now and take up no room. It stands before Pay, so a full
            // mailbox refuses before any money is taken.
            if (!Mailbox.MakeRoom(hand.Mails)) throw new Refusal(eSERVER_ERROR.FAILURE_IGNORE, Notice.MailboxIsFull);
            deed.Mine.Pay(postage.NeedCostType, postage.NeedCostValue);
            deed.Mine.Pay(costType, value);

            var mail = hand.Write(eMailType.FromOtherPlayer);
            (mail.sender_character_uid, mail.sender_character_name) = (Me.Uid, Me.Name);
            (mail.title, mail.message) = (ChatRooms.Trim(title), ChatRooms.Trim(message));
            // MailRewardList reads this part back as a cost, with the type as its id and the value
            // as its count. Nothing is enclosed for 0.
            if (value > 0) mail.Enclose(new RewardPart(RewardKind.Cost, (int)costType, value));
            // Must come last, as it copies the text and the enclosure from the finished letter.
            Note(mail, receiver, sent.Thing);
            return sent;
        }, return_action__.Invoke);

    public override void DeleteMailHistoryUids(MailUid[]? mailUids, Delegate_DeleteMailHistoryUids__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            // Clears only the sender's own record; the letters in the receivers' mailboxes stay.
            deed.Mine.Mails.mail_history.RemoveAll(sent => mailUids?.Contains(sent.mail_uid) == true);
            return deed.Mine.MailChanges;
        }, return_action__.Invoke);

    private void TellOf(List<t_mail> letters)
    {
        // Holds only the letters that have come into view, not the whole mailbox.
        var news = MailTables.Create();
        news.mail_list.AddRange(letters.Sent());
        _player.Lobby.UpdateMailTables(false, news);
    }

    /// <summary>Remembers what was sent.</summary>
    private static void Note(t_mail mail, Character receiver, MailTables sender)
    {
        Mailbox.MakeRoom(sender);
        // The spreads make new collections, so the record does not share them with the receiver's
        // letter and keeps what was enclosed even if that letter changes.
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
