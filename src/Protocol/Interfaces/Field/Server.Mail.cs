/*
 * Declares the requests to read, send and delete mail and to collect its rewards; each hands back
 * MailTables, so the caller can refresh its view from the answer.
 */
using DB.game.mail;
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>Mail.</summary>
partial interface Server
{
    eSERVER_ERROR RefreshMailList(out MailTables outMailTables);
    eSERVER_ERROR MailRewardList(MailUid[]? mailUidArray, out RewardInfo outRewardInfo, out MailTables outMailTables);
    eSERVER_ERROR SendMailCost(string targetCharacterName, string title, string message, eCostType costType, int value,
        out MailTables outMailTables);
    eSERVER_ERROR DeleteMailHistoryUids(MailUid[]? mailUids, out MailTables outMailTables);
}
