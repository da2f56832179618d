/*
 * Keeps the player's letters in _mailTable, either replaced as a whole or changed in part. Both
 * ways arrange the tables before raising MailUpdate, so listeners find them in order; null changes
 * nothing and raises no event.
 */
using DB.game.mail;
using ZozivuVIR;

namespace Game;

public sealed partial class DataManager
{
    public void SetMailTables(MailTables? mailTable)
    {
        if (mailTable is null) return;
        // Copies into a fresh table, so no letter of the former one remains.
        _mailTable = MailTables.Create();
        _mailTable.CopyFrom(mailTable);
        _mailTable.ArrangeTables();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MailUpdate);
    }

    /// <param name="showRewardFailMsg">Tells the player when a reward came by mail because it could not be given.</param>
    public void UpdateMailTables(MailTables? mailTable, bool showRewardFailMsg)
    {
        if (mailTable is null) return;
        if (showRewardFailMsg) TellFailedReward(mailTable.mail_list);
        _mailTable.AffectedTables(mailTable);
        _mailTable.ArrangeTables();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MailUpdate);
    }

    /// <summary>
    /// Opens at most one popup, for the first letter that qualifies, however many failed. Letters
    /// flagged NONE, TRANSPORT or DELETE are passed over, and a negative MsgPopUpID means no
    /// message.
    /// </summary>
    private static void TellFailedReward(List<t_mail> mails)
    {
        foreach (var mail in mails)
        {
            if (mail.eflag is eDirtyFlag.NONE or eDirtyFlag.TRANSPORT or eDirtyFlag.DELETE) continue;
            if (!TBL.Mail.Mail.Map_.TryGetValue(mail.mail_type, out var kind) || !kind.IsRewardFail || kind.MsgPopUpID < 0) continue;
            Global.UIManager.OpenMsgPopup(kind.MsgPopUpID);
            return;
        }
    }
}
