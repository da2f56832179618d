/*
 * Checks which notices are announced at once, which only wait in the list, and when they leave it.
 * Herald notes what the client reports to the server as read or as waiting, so the tests can
 * compare those reports with what is on the screen. The content popups come from the rows set in
 * the constructor, while letters and costume styles arrive as changes to the player's data.
 */
using DB;
using DB.game;
using Game.Tests.Features.Map;
using Game.Tests.Ui;
using MultiGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.ContentsPopup;

namespace Game.Tests.Features.Guide;

public sealed class NoticeTests : MapHost
{
    private readonly Herald _herald = new();
    /// <summary>
    /// Counts the reports of a changed list, from the moment a test adds its listener.
    /// </summary>
    private int _told;

    /// <summary>
    /// Group 8 is hidden in town, unlike the other two, so its popup can only wait there.
    /// </summary>
    public NoticeTests()
    {
        Rows.Set<ContentsPopup>("ID=31", "ID=32", "ID=71", "ID=72", "ID=81");
        Rows.Set<ContentsPopupGroup>("ID=3 ContentsPopupID=31|32 isPopup=true", "ID=7 ContentsPopupID=71|72 isPopup=true", "ID=8 ContentsPopupID=81 isPopup=true HideWorldType=Town");
        Finish(Connect());
    }

    private static GuideNotificationManager Notices => Global.GuideNotificationManager;

    private static UIGuideNotificationWidget? List => Global.UIManager.GetUI<UIGuideNotificationWidget>();

    [Fact]
    public void Of_all_that_opens_one_part_is_announced_and_the_others_can_be_read_later()
    {
        Notices.AddContentsPopupGroup([7, 3]);
        Frames(2);
        Assert.Equal([31], _herald.Read);
        // The groups were given as 7 and 3, yet 31 from the lower group is announced, and the rest
        // waits in ascending order.
        Assert.Equal([32, 71, 72], _herald.Waiting);
        Assert.NotNull(Global.UIManager.GetUI<UIContentsNotiPopup>());
        Hand.Press(Key.Escape);

        Hand.Press(Key.N);
        Assert.Equal(3, Listed);
        // Added only now, so that it counts the reading of 71 and nothing from before.
        Global.EventTriggerManager.AddListener(_ => _told++, QXEventTriggerType.GuideInfoChange);
        List!.OnClick_Notification(Notices.FindNotification(eGuideNotifyType.ContentsPopup, 71));
        Frames(2);
        Assert.Equal((2, 1), (Listed, _told));
        Assert.Equal([31, 71], _herald.Read);
        Click(List!, "Read before");
        // Two again, but different ones: 32 and 72 were still unread, while this side holds 31 and
        // 71.
        Assert.Equal(2, Listed);
    }

    [Fact]
    public void Nothing_is_announced_twice_or_where_it_would_disturb()
    {
        // Popup 31 has already been read, so it is not announced again, and 32 does not take its
        // place but waits.
        RecordHost.Player.contents_popup_history.Add(new t_contents_popup_history { contents_index = [31, 0], state = [0, 0] });
        Notices.AddContentsPopupGroup([8, 3]);
        Frames(2);
        Assert.Equal((0, "32, 81"), (_herald.Read.Count, string.Join(", ", _herald.Waiting)));
        Assert.Null(Global.UIManager.GetUI<UIContentsNotiPopup>());
    }

    /// <summary>Their results would close it, and it would count as read.</summary>
    [Theory]
    [InlineData(eWorldType.DailyDungeon)]
    [InlineData(eWorldType.Velmarch)]
    [InlineData(eWorldType.ChallengeTower)]
    public void What_a_battle_opens_can_be_read_after_it(eWorldType world)
    {
        Global.GameManager.IngameSetting.WorldType = world;
        Notices.AddContentsPopupGroup([3]);
        Frames(2);
        // Nothing is announced in these worlds, so 31 waits too, although it would be shown at
        // once elsewhere.
        Assert.Equal((0, "31, 32"), (_herald.Read.Count, string.Join(", ", _herald.Waiting)));
        Assert.Null(Global.UIManager.GetUI<UIContentsNotiPopup>());
    }

    [Fact]
    public void Whoever_reads_on_stays_where_he_is_when_another_notice_comes()
    {
        int[] popups = [.. Enumerable.Range(100, 30)];
        Rows.Set<ContentsPopup>([.. popups.Select(static id => $"ID={id}")]);
        // Leaves out the first, so that 29 notices make a list long enough to scroll and one is
        // left to arrive later.
        foreach (var id in popups[1..]) Notices.CreateNotification(eGuideNotifyType.ContentsPopup, id);
        Hand.Press(Key.N);
        Frames(2);
        var list = List!.Owner.GetComponentInChildren<Engine.UI.ScrollView>()!;
        list.VerticalPosition = 0.5f;
        Notices.CreateNotification(eGuideNotifyType.ContentsPopup, popups[0]);
        Frames(2);
        // The list has grown by one entry, so the position may shift a little, but it must not
        // jump to an end.
        Assert.Equal(0.5f, list.VerticalPosition, 0.1f);
    }

    [Fact]
    public void A_letter_is_told_as_long_as_it_lies_there()
    {
        // The list is changed in place, which nobody notices, so the event is triggered by hand
        // below.
        var mails = Global.DataManager.MailTable.mail_list;
        foreach (var count in (int[])[1, 0])
        {
            mails.Clear();
            for (var i = 0; i < count; i++) mails.Add(new DB.game.mail.t_mail());
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MailUpdate);
            // One letter brings the notice, but only if the mail page is drawn; the empty list
            // afterwards has to take it away.
            Assert.Equal(count == 1 && Global.UIManager.IsDrawn("UIMailPage"), Notices.FindNotification(eGuideNotifyType.Mail, 0) is not null);
        }
    }

    /// <summary>Quests bring points, too, not only the book of finds.</summary>
    [Fact]
    public void A_new_style_is_told_whatever_brought_the_points()
    {
        var next = TBL.Costume.StyleLevelInfo.Map_[1];
        // One point below the first level nothing is told; with exactly the points it needs the
        // notice is there.
        foreach (var points in (int[])[next.MinExp - 1, next.MinExp])
        {
            var changes = PCTables.Create();
            changes.costume_style = new t_costume_style { style_exp = points, eflag = ZozivuVIR.eDirtyFlag.UPDATE };
            Global.DataManager.GameDataTable = changes;
            Assert.Equal(points == next.MinExp, Notices.FindNotification(eGuideNotifyType.CostumeStyleReward, 0) is not null);
        }
    }

    /// <summary>
    /// Needs the list to be open, since there is no widget to count in otherwise.
    /// </summary>
    private static int Listed => List!.Owner.GetComponentsInChildren<UIGuideNotificationSlot>().Count;

    private System.Collections.IEnumerator Connect()
    {
        yield return Global.NetworkDevice.SetGameChannelRoomPrx(_herald, localServer: true);
    }

    private sealed class Herald() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
    {
        /// <summary>
        /// Holds popups that were read at once as well as those read later from the list.
        /// </summary>
        public List<int> Read { get; } = [];

        /// <summary>
        /// Only grows: a popup read later stays here and is added to the read ones too.
        /// </summary>
        public List<int> Waiting { get; } = [];

        public override ValueTask<TwowayResponseObject_RegisterContentsPopupHistory__> RegisterContentsPopupHistory(int contentsIndex)
        {
            Read.Add(contentsIndex);
            return ValueTask.FromResult(new TwowayResponseObject_RegisterContentsPopupHistory__ { ret__ = eSERVER_ERROR.SUCCESS });
        }

        public override ValueTask<TwowayResponseObject_RegisterContentsPopupProgressing__> RegisterContentsPopupProgressing(int contentsIndex)
        {
            Waiting.Add(contentsIndex);
            return ValueTask.FromResult(new TwowayResponseObject_RegisterContentsPopupProgressing__ { ret__ = eSERVER_ERROR.SUCCESS });
        }

        public override ValueTask<TwowayResponseObject_MoveContentsPopupProgressToHistory__> MoveContentsPopupProgressToHistory(int contentsIndex)
        {
            Read.Add(contentsIndex);
            return ValueTask.FromResult(new TwowayResponseObject_MoveContentsPopupProgressToHistory__ { ret__ = eSERVER_ERROR.SUCCESS });
        }
    }
}
