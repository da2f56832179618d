/*
 * Opens message popups through the UI manager, by table id or by widget type, and checks their
 * text, buttons, ids, time limits and place on the screen. OpenMsgPopup looks up the row, fills
 * the text with the values given and returns an id by which the popup can be asked after or
 * closed. Tests that need rows or texts of their own set them before opening. A closed widget is
 * recognised by comparing it with null, although the variable still holds a reference.
 */
using Engine.UI;
using Protocol.Tests.Tables;
using TBL.MessagePopupTable;
using UIExtension;

namespace Game.Tests.Ui;

public class MessagePopupTests : UiHost
{
    [Fact]
    public void An_unknown_id_shows_its_number_and_the_player_can_still_answer()
    {
        var answer = "";
        // No row has this id, so the number itself becomes the text. The left answer still runs
        // and closes the popup.
        var id = Manager.OpenMsgPopup(9000020, () => answer += "left", () => answer += "right");
        var popup = Find<UIMsgPopupSimple>();
        Assert.Equal("9000020", TextOf(popup, "Box/Content/Text"));
        Click(popup, "Box/Foot/BtnLeft");
        Assert.False(Manager.IsMsgPopupOpened(id));
        Assert.Equal("left", answer);
    }

    [Fact]
    public void A_row_tells_text_kind_buttons_and_time()
    {
        TextExtension.AddMessage(7, "{0} lanterns", "test");
        // Both rows share text 7, whose {0} takes the value handed over when the popup opens: 3
        // gives "3 lanterns".
        Rows.Set<MessagePopup>("PopUpID=5 PopUpType=Type_4 ButtonGroupType=NoOrYes ContentMsgID=7", "PopUpID=6 PopUpType=Type_1 AutoDestroyTime=1 ContentMsgID=7");
        var answers = "";
        Manager.OpenMsgPopup(5, () => answers += "left", () => answers += "right", 3);
        var popup = Find<UIMsgPopupSimple>();
        Assert.Equal("3 lanterns", TextOf(popup, "Box/Content/Text"));
        Click(popup, "Box/Foot/BtnRight");
        Assert.Equal("right", answers);

        var first = Manager.OpenMsgPopup(6, null, null, new List<object> { 1 });
        var second = Manager.OpenMsgPopup(6, null, null, new List<object> { 2 });
        // A second notice takes the place of the first, so only the later id is still open.
        Assert.Equal((false, true), (Manager.IsMsgPopupOpened(first), Manager.IsMsgPopupOpened(second)));
        var notice = Find<UIMsgPopupNotice>();
        // The row gives the notice a time of 1, which has run out after 70 frames.
        Frames(70);
        Assert.True(notice == null, "A notice with a time ends by itself.");
    }

    [Fact]
    public void The_back_key_answers_a_question_also_under_a_notice()
    {
        TextExtension.AddMessage(7, "{0} lanterns", "test");
        Rows.Set<MessagePopup>("PopUpID=6 PopUpType=Type_1 AutoDestroyTime=3 ContentMsgID=7");
        // The pad is opened first and so lies under the question, with the notice on top. The back
        // key must pass over the notice, answer the question and leave the pad alone.
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        var question = Manager.OpenMsgPopup(1);
        Manager.OpenMsgPopup(6, null, null, 1);
        Manager.OnBackButton();
        Assert.False(Manager.IsMsgPopupOpened(question));
        Assert.True(pad != null);
    }

    [Fact]
    public void Ids_grow_and_popups_close_by_id_by_kind_and_all_together()
    {
        int[] ids = [Manager.OpenMsgPopup(1), Manager.OpenMsgPopup(2), Manager.OpenMsgPopup(3)];
        // Ids count up from 1 in the order of opening, whatever the row.
        Assert.Equal([1, 2, 3], ids);
        Manager.CloseMsgPopup(2, true);
        Assert.Equal([true, false, true], ids.Select(Manager.IsMsgPopupOpened));
        // Closing by kind touches that kind alone: these three survive Type_1 and go with Type_4.
        Manager.ClosePopups(EUIMsgPopup.Type_1, true);
        Assert.True(Manager.IsMsgPopupOpened(1));
        Manager.ClosePopups(EUIMsgPopup.Type_4, true);
        Assert.DoesNotContain(true, ids.Select(Manager.IsMsgPopupOpened));
        // Ids of closed popups are not given out again, so the next one is 4.
        Assert.Equal(4, Manager.OpenMsgPopup(4));
        Manager.CloseAllMsgPopups(true);
        Assert.False(Manager.IsMsgPopupOpened(4));
    }

    [Fact]
    public void More_than_three_values_of_a_list_open_nothing()
    {
        // A text takes at most three values from a list. With four, no popup opens, -1 comes back
        // in place of an id, and an error is logged.
        Assert.Equal(-1, Manager.OpenMsgPopup(1, null, null, new List<object> { 1, 2, 3, 4 }));
        Assert.Contains((LogKind.Error, "인자가 초과 되었습니다."), Logged);
    }

    [Fact]
    public void Only_the_first_answer_counts_and_a_failing_one_closes_the_popup_too()
    {
        var popup = Manager.OpenUI<UIMsgPopupSimple>(false)!;
        var answers = 0;
        popup.AddBtnEventHandler(EUIMsgPopupButton.Right, () =>
        {
            answers++;
            // The answer closes its own popup and then throws, the hardest order for the code that
            // called it. The exception must not come out of the click.
            Manager.CloseUI(popup, true);
            throw new InvalidOperationException("an answer that fails");
        });
        // The button is kept in a variable, so that it can be pressed a second time after its
        // popup has closed.
        var button = popup.Transform.Find("Box/Foot/BtnRight")!.Owner.GetComponent<Button>()!;
        button.OnClick.Invoke();
        button.OnClick.Invoke();
        Assert.Equal(1, answers);
    }

    /// <summary>
    /// A single confirmation uses the left button, a group that can be cancelled pairs the right
    /// one with the close button, and no group leaves only the close button.
    /// </summary>
    [Theory]
    [InlineData(EUIMsgPopupButtonGroup.None, false, false, true)]
    [InlineData(EUIMsgPopupButtonGroup.Confirm, true, false, false)]
    [InlineData(EUIMsgPopupButtonGroup.NoOrYes, true, true, false)]
    [InlineData(EUIMsgPopupButtonGroup.CancelorYes, false, true, true)]
    public void A_group_of_buttons(EUIMsgPopupButtonGroup group, bool left, bool right, bool close)
    {
        var popup = Manager.OpenUI<UIMsgPopupSimple>(false)!;
        popup.SetButtonGroup(group);
        Assert.Equal((left, right, close), (IsShown("Box/Foot/BtnLeft"), IsShown("Box/Foot/BtnRight"), IsShown("Box/BtnClose")));

        bool IsShown(string path) => popup.Transform.Find(path)!.Owner.Active;
    }

    [Fact]
    public void A_popup_with_a_time_closes_by_itself()
    {
        var popup = Manager.OpenUI<UIMsgPopupNotice>(false)!;
        popup.SetAutoCloseTime(2);
        // Four steps of 0.5 reach the limit of 2 exactly and the popup is still open. It closes
        // with the step that goes beyond, at 2.5.
        for (var i = 0; i < 4; i++) popup.OnUpdate(0.5f);
        Assert.Equal(EUIOpenState.Opened, popup.OpenState);
        popup.OnUpdate(0.5f);
        Assert.True(popup == null);
    }

    [Fact]
    public void A_message_that_closed_itself_keeps_its_id_and_is_not_seen_any_more()
    {
        var id = Manager.OpenMsgPopup(1);
        Find<UIMsgPopupSimple>().SetAutoCloseTime(0.1f);
        Assert.True(Manager.HasMsgPopup);
        Frames(10);
        // The two questions part ways here: the id still counts as opened after the popup ended by
        // its own time, while HasMsgPopup no longer sees it.
        Assert.Equal((true, false), (Manager.IsMsgPopupOpened(id), Manager.HasMsgPopup));
    }

    [Theory]
    [InlineData(536, "UIInventoryEquipPage")]
    [InlineData(384, "UIInventoryEquipPage", "UIInventoryCharPage")]
    [InlineData(536, "UIQuestCompletePopup")]
    public void A_notice_covers_no_heading_and_no_tab(float width, params string[] windows)
    {
        // What has closed is in nobody's way.
        var before = Manager.KeptClear.Count;
        Manager.CloseUI(Manager.OpenUI("UIQuestCompletePopup", true), true);
        Frames(2);
        // A popup that has closed must take its areas out of KeptClear, so the count returns to
        // what it was before.
        Assert.Equal(before, Manager.KeptClear.Count);
        foreach (var window in windows) Manager.OpenUI(window, true);
        var notice = (Rect)Manager.OpenUI<UIMsgPopupNotice>(false)!.Transform.Find("Line")!;
        Frames(3);
        Assert.NotEmpty(Manager.KeptClear);
        Assert.DoesNotContain(Manager.KeptClear, part => Overlap(part.Rect, notice));
        // The notice also fits its width to what is open: about 384 with both pages against 536
        // with one, give or take 16.
        Assert.Equal(width, notice.Width, 16f);
        var change = Manager.OpenUI<UIStatUpWidget>(false)!;
        change.SetUp(12);
        Frames(3);
        Assert.DoesNotContain(Manager.KeptClear, part => Overlap(part.Rect, (Rect)change.Transform.Find("Line/Ground")!));

        // Brings the corners of the first rectangle into the space of the second, as the two may
        // have different parents and so different coordinates. Edges that only touch do not count
        // as overlap.
        static bool Overlap(Rect one, Rect other)
        {
            var (min, max) = (other.ToLocal(one.ToWorld(new(one.Min, 0))), other.ToLocal(one.ToWorld(new(one.Max, 0))));
            return min.X < other.Max.X && max.X > other.Min.X && min.Y < other.Max.Y && max.Y > other.Min.Y;
        }
    }

    [Fact]
    public void A_notice_makes_no_room_for_tabs_that_are_all_hidden()
    {
        var map = Manager.OpenUIScene<UIWorldMapScene>(true)!;
        Frames(2);
        // This makes sure the case is the one meant: the tabs exist, but not one of them is
        // active, so the notice has to stay centred at 0.
        Assert.All(map.Transform.Find("Worlds")!.Children, tab => Assert.False(tab.Owner.Active));
        var notice = (Rect)Manager.OpenUI<UIMsgPopupNotice>(false)!.Transform.Find("Line")!;
        Frames(3);
        Assert.Equal(0, notice.AnchoredPosition.X);
    }

    /// <summary>
    /// Fails when there is no widget of this type or more than one, so a test must have exactly one
    /// of the kind open when it asks.
    /// </summary>
    private static T Find<T>() where T : UIWidget => Scenes.FindComponents<T>().Single();
}
