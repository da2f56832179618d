/*
 * Turns the ids of opened contents into notices, in step with what the service records.
 * AddContentsPopupGroup decides which popup is shown at once and which only joins the list,
 * AddContentsPopup drops what need not be told, and the Request methods send the choice. They go
 * through Tell, which makes the notice only after the request has succeeded. ReadContentsPopups
 * builds the same notices from the player's record when the list is first filled.
 */
using DB;
using MultiGame;
using TBL.ContentsPopup;
using Kind = eGuideNotifyType;

namespace Game;

// Announcements of what has opened. The service remembers which the character has seen.
public sealed partial class GuideNotificationManager
{
    private const int Seen = 1;

    /// <summary>Announces groups that a level or a find has opened: the first at once, the others as notices.</summary>
    public void AddContentsPopupGroup(List<int>? contentsPopupGroupIdList)
    {
        if (contentsPopupGroupIdList is not { Count: > 0 }) return;
        // Sorts the caller's own list, so that the lowest id with something to show takes the one
        // place on screen.
        contentsPopupGroupIdList.Sort();
        var isShown = false;
        var world = Global.GameManager.IngameSetting.WorldType;
        foreach (var id in contentsPopupGroupIdList)
        {
            if (!ContentsPopupGroup.Map_.TryGetValue(id, out var group)) continue;
            var shows = group.isPopup || group.NonPopupMessagePopupID > 0;
            // The end of a battle closes what is open, also what nobody has read yet.
            var isHidden = UIQuestQuickWidget.IsInAnyBattle || group.HideWorldType.Contains(world);
            foreach (var (index, popup) in group.ContentsPopupID.Index())
            {
                // Take groups 3 and 5, both popups with two entries and neither hidden: the first
                // entry of 3 goes to the history and opens, while its second and both of 5 are
                // registered as progress and wait in the list.
                AddContentsPopup(popup, isContentHistoryAdd: shows && index == 0 && !isHidden, needOpenPopup: shows && !isShown);
                isShown |= shows;
            }
        }
    }

    public void AddContentsPopup(int contentsPopupId, bool isContentHistoryAdd, bool needOpenPopup)
    {
        if (ContentsPopup.Map_.TryGetValue(contentsPopupId, out var popup) && !LeadsSomewhere(popup.ContentsTableID)) return;
        // What any block of the record already holds, read or not, is not registered again.
        if (contentsPopupId < 1 || RecordHost.Player.contents_popup_history.Exists(block => block.contents_index.Contains(contentsPopupId))) return;
        if (isContentHistoryAdd && needOpenPopup) RequestRegisterContentsPopupHistoryAsync(contentsPopupId, true).LeaveRunning();
        else RequestRegisterContentsPopupProgress(contentsPopupId).LeaveRunning();
    }

    public Task RequestRegisterContentsPopupHistoryAsync(int contentsPopupId, bool needOpenPopup) =>
        Tell(contentsPopupId, server => server.RegisterContentsPopupHistory(contentsPopupId), notice =>
        {
            if (Array.Find(ContentsPopupGroup.Array_, group => group.ContentsPopupID.Contains(contentsPopupId)) is not { } group) return;
            if (group.isPopup)
            {
                // The history already counts it as seen, so it is marked read even when no window
                // is to open.
                notice.ReadNotify();
                if (needOpenPopup) notice.OpenContentsPopup();
            }
            else if (needOpenPopup && group.NonPopupMessagePopupID >= 1) Global.UIManager.OpenMsgPopup(group.NonPopupMessagePopupID);
        });

    public Task RequestRegisterContentsPopupProgress(int contentsPopupId) =>
        Tell(contentsPopupId, server => server.RegisterContentsPopupProgressing(contentsPopupId), static _ => { });

    public Task RequestMoveContentsPopupProgressToHistoryAsync(int contentsPopupId) =>
        Tell(contentsPopupId, server => server.MoveContentsPopupProgressToHistory(contentsPopupId), static notice =>
        {
            notice.ReadNotify();
            notice.OpenContentsPopup();
        });

    private async Task Tell<TReply>(int id, Func<ServerPrx, ValueTask<TReply>> request, Action<GuideNotifyContentsPopupData> then)
        where TReply : ZozivuVIR.Reply<TReply, eSERVER_ERROR>, new()
    {
        if (id < 1 || !await Requests.Ask(request) || CreateNotification(Kind.ContentsPopup, id) is not GuideNotifyContentsPopupData notice) return;
        // CreateNotification raises this only for a notice it adds, but the callback may mark a
        // known one as read, which listeners must hear of too.
        _updateNotifyList = true;
        then(notice);
    }

    private void ReadContentsPopups()
    {
        // The two lists of a block belong together by position. Ids without a table row are passed
        // over, and a state other than Seen leaves the notice new.
        foreach (var block in RecordHost.Player.contents_popup_history)
            foreach (var (id, state) in block.contents_index.Zip(block.state))
                if (ContentsPopup.Map_.ContainsKey(id) && CreateNotification(Kind.ContentsPopup, id) is var notice && state == Seen) notice.ReadNotify();
        _updateNotifyList = true;
    }
}
