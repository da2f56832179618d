/*
 * Drives the chat window as a player would, with keys, buttons and tabs, and checks the field, the
 * lists, the unread marks and the stored lines. Open selects a tab and shows the window, Choose
 * switches tabs, Hear brings a line in from a channel and Say sends one. Window and tests share
 * the one chat manager, so a draft or a selected tab outlasts a window that is closed. Most
 * changes reach the screen only with a frame, which is why Frames stands between an action and
 * what is read from the window.
 */
using System.Diagnostics;
using DB;
using DB.game.chat;
using DB.game.guild;
using Engine.UI;
using Game.Tests.Net;
using Game.Tests.Ui;
using Protocol.Tests.Tables;

namespace Game.Tests.Features.Chat;

public sealed class ChatWindowTests() : ChannelHost(ShippedContent)
{
    /// <summary>
    /// Entry ends with a slash because the names of its children are appended to it.
    /// </summary>
    private const string Entry = "Panel/Content/Entry/", Lines = "Panel/Content/Area/Lines";

    private static ChatManager Chat => Global.ChatManager;

    [Fact]
    public void A_line_is_written_with_return_and_left_with_escape()
    {
        var window = Open(eChatType.All);
        window.BeginToWrite();
        Frames(2);
        var field = FieldOf(window);
        Assert.True(field.IsEditing);
        field.Text = "<b>hi</b>";
        Hand.Press(Key.Return);
        // The tags are sent wrapped in noparse, so they arrive as letters, and the field is empty
        // for the next line.
        Assert.Equal(("<noparse><b></noparse>hi<noparse></b></noparse>", ""), (Chat.MessagesOf(eChatType.Local)[^1].message, field.Text));
        Assert.False(Input.Writing);

        Say(window, new string('a', 100));
        Say(window, new string('b', 101));
        // A hundred letters pass whole. With one more, 99 are kept and three dots follow.
        Assert.Equal([new string('a', 100), new string('b', 99) + "..."], Chat.MessagesOf(eChatType.Local).TakeLast(2).Select(static line => line.message));

        window.BeginToWrite();
        Frames(2);
        Hand.Press(Key.Escape);
        Assert.Null(Global.UIManager.GetUI<UIChattingWidget>());
        Assert.False(Input.Writing);
    }

    /// <summary>Whoever calls for help in a fight may fall in the middle of the line. Who looks something up has left the field by then.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_called_away_while_he_writes_finds_his_line_again(bool isByHisOwnClick)
    {
        const string Cry = "Help me, I am";
        Write(Cry);
        // Taking the selection away ends the editing before the window closes, so the draft has to
        // be kept on this way too.
        if (isByHisOwnClick) Host.Current.Pointer.Selected = null;
        Global.UIManager.CloseAllUI(false);
        Assert.Null(Global.UIManager.GetUI<UIChattingWidget>());
        // Write returns what the field held before it sets the text. This second call therefore
        // sees the draft that the closed window left behind.
        Assert.Equal(Cry, Write(Cry));
        // Escape gives the line up, unlike a window that is closed from outside: the next one
        // opens with an empty field.
        Hand.Press(Key.Escape);
        Assert.Equal("", Write(""));

        string Write(string text)
        {
            var window = Open(eChatType.Local);
            window.BeginToWrite();
            Frames(2);
            var field = FieldOf(window);
            var before = field.Text;
            field.Text = text;
            return before;
        }
    }

    /// <summary>He may write meanwhile: in the world each letter does something.</summary>
    [Fact]
    public void A_line_that_is_written_while_its_channel_rests_is_sent_once_it_listens()
    {
        Global.Instance.LocalServer = true;
        var window = Open(eChatType.Public);
        var (field, refusal) = (FieldOf(window), window.Transform.Find("Panel/Content/Refusal")!.Owner);
        // The row allows nine lines with a pause of five between them, and SetVIPInfo has to
        // follow for the manager to take it over. A line recorded as sent just now then makes the
        // channel rest.
        Rows.Set<TBL.VIP.ChatGrade>("VIPLV=0 ChatType=Public ChatUseCount=9 ChatUseCoolTime=5");
        Chat.SetVIPInfo();
        Speak(NetworkDevice.Now);
        window.BeginToWrite();
        Frames(2);
        field.Text = "Ahoy";
        Hand.Press(Key.Return);
        // The refused line stays in the field, which goes on editing. Were it left, the next
        // letters would act in the world.
        Assert.Equal((true, "Ahoy", false), (field.IsEditing, field.Text, Global.UIManager.IsWorldInFront));
        Assert.True(refusal.Active);
        // With the last line as far back as a date can be, the pause is over and the refusal has
        // to vanish without another key.
        Speak(default);
        Frames(2);
        Assert.False(refusal.Active);
        Hand.Press(Key.Return);
        Assert.Equal((false, ""), (field.IsEditing, field.Text));
        // The field is emptied at once, but the line comes back through the channel some frames
        // later.
        FramesUntil(static () => Chat.MessagesOf(eChatType.Public) is [.., { message: "Ahoy" }]);

        static void Speak(DateTime time) => Chat.SetGradeData(new t_chat_use_count { chat_type = eChatType.Public, recent_send_date = time, reset_date = DateTime.MaxValue.Date });
    }

    [Fact]
    public void Who_comes_into_a_guild_with_its_tab_open_may_write_there()
    {
        var window = Open(eChatType.Guild);
        // Without a guild there is nothing to write to, so the field is hidden. Joining has to
        // bring it back in the window that is already open.
        Assert.False(FieldOf(window).Owner.Active);
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        GuildManager.UpdateGuildTables(guild, eGuildUpdateType.JoinApproval);
        window.BeginToWrite();
        Frames(2);
        Assert.True(FieldOf(window).IsEditing);
    }

    /// <summary>The character's page stands at the same edge.</summary>
    [Fact]
    public void Who_begins_to_write_sees_his_line_whatever_was_opened_over_the_chat()
    {
        var window = Open(eChatType.Local);
        var sheet = (UIInventoryCharPage)Global.UIManager.OpenUI(nameof(UIInventoryCharPage), false)!;
        sheet.SetCharacterData(null);
        Frames(2);
        // The sheet was opened later and covers the field, which shows that the next step really
        // has something to overcome.
        Assert.False(FieldOf(window).IsInReach);
        Global.UIManager.GetOrOpenWidget<UIChattingWidget>()!.BeginToWrite();
        Frames(2);
        Assert.Equal((true, true), (FieldOf(window).IsEditing, FieldOf(window).IsInReach));
        Hand.Press(Key.Escape);
        // Escape closes the chat alone. The sheet that lay over it stays open.
        Assert.Equal((null, sheet), (Global.UIManager.GetUI<UIChattingWidget>(), Global.UIManager.GetUI<UIInventoryCharPage>()));
    }

    /// <summary>The chat leaves room for the world, and there each letter does something.</summary>
    [Fact]
    public void Return_without_a_name_leaves_the_field_open_for_one()
    {
        var window = Open(eChatType.Whisper);
        window.Transform.Find("Panel/Content/BtnNewWhisper")!.GetComponent<Button>()!.OnClick.Invoke();
        Frames(2);
        // No name has been typed, so Return has nothing to confirm and must not end the editing.
        Hand.Press(Key.Return);
        Frames(2);
        Assert.True(window.Transform.Find("Panel/Content/Area/NewWhisper/Name")!.GetComponent<InputField>()!.IsEditing);
    }

    [Fact]
    public void Escape_closes_first_what_lies_over_the_lines()
    {
        var window = Open(eChatType.Local);
        window.Transform.Find(Entry + "BtnMacro")!.GetComponent<Button>()!.OnClick.Invoke();
        Hand.Press(Key.Escape);
        // The first Escape only closes the macros that BtnMacro has opened. The window itself
        // takes a second one.
        Assert.NotNull(Global.UIManager.GetUI<UIChattingWidget>());
        Hand.Press(Key.Escape);
        Assert.Null(Global.UIManager.GetUI<UIChattingWidget>());
    }

    [Fact]
    public void Each_tab_tells_what_nobody_has_read()
    {
        var window = Open(eChatType.Local);
        var option = Chat.GetChatOption();
        // With the guild's option off, opening All clears the dots of Server and Whisper but
        // leaves the guild's, and with it All's own. Both go once the guild's tab is chosen.
        option[(int)eChatType.Guild] = false;
        foreach (var type in (eChatType[])[eChatType.Local, eChatType.Guild, eChatType.Server]) Hear(type, 5, "Ahoy");
        Lobby.OnWhisper_Callback__!(5, "Tobb", "psst", default);
        Frames(2);
        // Local has no dot, since its tab is open and its line was seen as it came.
        Assert.Equal("All Server Guild Whisper", Dots());
        Choose(window, eChatType.All);
        Assert.Equal("All Guild", Dots());
        Choose(window, eChatType.Whisper);
        Assert.Equal("psst", TextOfRow("Texts/Note"));
        Lobby.OnWhisper_Callback__!(5, "Tobb", "well?", default);
        Frames(2);
        // The list of partners shows the latest whisper as a note, and has to follow while it is
        // open.
        Assert.Equal("well?", TextOfRow("Texts/Note"));
        window.OpenWhisperUser(Chat.FindWhisperChatUser(5));
        Frames(2);
        // In the conversation itself the oldest line comes first, so row 0 holds "psst" again.
        Assert.Equal("psst", TextOfRow("Words"));
        Choose(window, eChatType.Guild);
        Assert.Equal("", Dots());
        Choose(window, eChatType.All);
        Hear(eChatType.Guild, 5, "Seen as it came");
        Frames(2);
        Assert.Equal("", Dots());

        string TextOfRow(string part) => window.Transform.Find(Lines)!.GetComponent<ListView>()!.Shown[0].Transform.Find(part)!.GetComponent<TextGraphic>()!.Text;

        // Strips "Tab" from the names of those tabs whose dot is switched on, in the order in
        // which they stand: TabServer and TabGuild give "Server Guild".
        string Dots() => string.Join(' ', window.Owner.GetComponentsInChildren<QXToggle>().Index()
            .Where(static tab => tab.Item.Name.StartsWith("Tab", StringComparison.Ordinal) && tab.Item.Transform.Find("Dot")!.Owner.ActiveSelf).Select(static tab => tab.Item.Name[3..]));
    }

    /// <summary>The chat opens where it was left. Who goes on elsewhere in the same frame has seen nothing there.</summary>
    [Fact]
    public void What_no_frame_has_shown_is_not_read()
    {
        Chat.SelectedTab = UIChattingWidget.GetChatTypeToIndex(eChatType.All);
        Lobby.OnWhisper_Callback__!(5, "Tobb", "psst", default);
        Frames(2);
        var window = Global.UIManager.GetOrOpenWidget<UIChattingWidget>()!;
        // No frame runs between opening on All and this call, so the whisper has not been on
        // screen and still counts as unread. Choosing All below lets two frames pass, and the
        // count falls to 0.
        window.BeginToWrite();
        Frames(2);
        Assert.Equal(1, Chat.GetNotReadingCount(eChatType.Whisper, 0));
        Choose(window, eChatType.All);
        Assert.Equal(0, Chat.GetNotReadingCount(eChatType.Whisper, 0));
    }

    [Fact]
    public void A_whisper_that_was_read_among_all_lines_is_read_the_next_day()
    {
        Play(5);
        Lobby.OnWhisper_Callback__!(6, "Tobb", "psst", default);
        Frames(2);
        Open(eChatType.All);
        // Changing to character 7 and back makes the chat load the container of character 5 again.
        // The one message and the count of 0 therefore come from what was kept, not from what was
        // still in memory.
        Play(7);
        Play(5);
        Assert.Equal((1, 0), (Chat.Whispers[0].Messages.chatMessages.Count, Chat.GetNotReadingCount(eChatType.Whisper, 0)));

        static void Play(ulong character)
        {
            RecordHost.Player.character.character_uid = character;
            Chat.LoadChatContainer();
        }
    }

    [Fact]
    public void What_was_read_in_a_partys_room_is_not_counted_there_any_more()
    {
        var room = Global.UIManager.OpenUIScene<UIDungeonLobbyScene>()!;
        Hear(eChatType.Party, 5, "Ready?");
        Frames(2);
        Assert.Equal("1", Count());
        Open(eChatType.Party);
        Assert.Equal("0", Count());
        // This line arrives while the party's tab is open, so the room's count has to stay at 0
        // instead of rising again.
        Hear(eChatType.Party, 5, "Then let us go.");
        Frames(2);
        Assert.Equal("0", Count());

        string Count() => room.Transform.Find("Talk/Party/Count")!.GetComponent<TextGraphic>()!.Text;
    }

    [Fact]
    public void Each_line_begins_with_return_in_a_partys_room_too()
    {
        Global.UIManager.OpenUIScene<UIDungeonLobbyScene>();
        Frames(2);
        // The second round shows that an empty line, ended with Return, leaves the key free to
        // begin another one.
        for (var line = 0; line < 2; line++)
        {
            Hand.Press(Key.Return);
            Frames(2);
            Assert.True(Input.Writing);
            Hand.Press(Key.Return);
            Assert.False(Input.Writing);
        }
    }

    /// <summary>A channel that is lost takes what was said with it, while the player reads.</summary>
    [Fact]
    public void Lines_that_are_gone_leave_no_rows()
    {
        var window = Open(eChatType.Local);
        for (var i = 0; i < 50; i++) Hear(eChatType.Local, 5, "Ahoy");
        Frames(2);
        var list = window.Transform.Find(Lines)!.GetComponent<ListView>()!;
        Assert.Equal(50, list.Count);
        Chat.ClearChatMessage();
        // The list still has its 50 rows here, as no frame has passed since the lines were
        // cleared. Moving to the top must not reach for a line that no longer exists.
        list.MoveTo(0);
        Frames(2);
        Assert.Equal(0, list.Count);
        Assert.DoesNotContain(Logged, static line => line.Kind == LogKind.Exception);
    }

    [Fact]
    public void Lines_that_are_written_while_a_channel_is_joined_wait_for_it()
    {
        Global.Instance.LocalServer = true;
        Frames(1);
        // Ending the session forces a new joining. "one" is sent into it at once and "two" two
        // frames later, and both have to arrive, in this order.
        Chat.FinalizePublicChannelSession();
        Chat.SendChattingMessage("one", eChatType.Public);
        Frames(2);
        Chat.SendChattingMessage("two", eChatType.Public);
        FramesUntil(static () => Chat.MessagesOf(eChatType.Public) is [.., { message: "two" }]);
        Assert.Equal("one", Chat.MessagesOf(eChatType.Public)[^2].message);
    }

    /// <summary>The lobby is asked for it again and again, and has none for whoever was put out meanwhile.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_members_are_told_that_their_guilds_channel_cannot_be_joined(bool isMember)
    {
        Global.Instance.LocalServer = true;
        // A short timeout lets the repeated requests run out within the test.
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(0.5);
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        var joining = Chat.OnJoinGuildChannel();
        // Membership ends after the joining has begun and before its result is awaited, so the
        // failure meets somebody who is no longer a member and must open no popup.
        if (!isMember) GuildManager.InitGuildTables(GuildTables.Create(), eGuildUpdateType.MemberKickOut);
        Await(joining);
        Assert.Equal(isMember, Global.UIManager.HasMsgPopup);
    }

    /// <summary>They come as fast as a service can send them, while the player reads.</summary>
    [Fact]
    public void A_hundred_thousand_hostile_lines_break_neither_a_line_nor_a_frame()
    {
        var window = Open(eChatType.All);
        // Each text strains something else: width, sprites, unclosed tags, line breaks, stacked
        // accents, item links, half a surrogate pair, and marks that change the direction of
        // writing.
        string[] weapons =
        [
            new('w', 4000), string.Concat(Enumerable.Repeat("<sprite=1584>", 70)), string.Concat(Enumerable.Repeat("<noparse>", 100)), new string('\n', 900) + "x",
            "<color=red><b><link=x>" + new string('<', 900), "e" + new string('\u0301', 900), string.Concat(Enumerable.Repeat("<item=1010102.9.1_2_3.1_1.1_1>", 30)),
            "\uD800\uDC00\uD800", "\u202E\u2066\u200F" + new string('ﷺ', 900),
        ];
        eChatType[] kinds = [eChatType.Local, eChatType.Public, eChatType.Server, eChatType.Party, eChatType.Guild, eChatType.Invite, eChatType.System];
        var frames = new List<double>();
        for (var i = 0; i < 100_000; i++)
        {
            // Every tenth line is a whisper. Its sender runs through 999 uids from 5 to 1003, far
            // more than the conversations that are kept: i = 20 gives uid 25 and the third text.
            if (i % 10 == 0) Lobby.OnWhisper_Callback__!((ulong)(i % 999 + 5), "<b>Tobb", weapons[i / 10 % weapons.Length], default);
            else Hear(kinds[i % kinds.Length], 5, weapons[i % weapons.Length]);
            // One frame is measured for each 200 lines, which makes 500 in all.
            if (i % 200 != 0) continue;
            var watch = Stopwatch.GetTimestamp();
            Frames(1);
            frames.Add(Stopwatch.GetElapsedTime(watch).TotalMilliseconds);
        }
        Frames(2);
        var rows = window.Transform.Find(Lines)!.GetComponent<ListView>()!.Shown;
        // However many lines have come, the list may build only the few rows that fit, and none
        // may grow beyond its bounds through its text.
        Assert.InRange(rows.Count, 1, 15);
        Assert.All(rows, static row => Assert.InRange(row.Rect.Height, 20, 200));
        Assert.DoesNotContain(Logged, static line => line.Kind == LogKind.Exception);
        frames.Sort();
        // The times are sorted, so the entries at 250 and 495 are the median and the 99th
        // percentile. They are printed only and decide nothing, as they depend on the machine.
        Console.WriteLine($"Frames: half {frames[frames.Count / 2]:0.0} ms, 99 of 100 {frames[frames.Count * 99 / 100]:0.0} ms");
    }

    private static void Hear(eChatType type, ulong speaker, string text) =>
        Chat.OnChannelChat(type, speaker, "Tobb", eCharacterClassType.Kesso, 1, text, normalText: type != eChatType.Invite);

    private static void Say(UIChattingWidget window, string text)
    {
        // Lines that follow each other too quickly are refused, so the clock goes on by two
        // seconds before each one.
        NetworkDevice.SetNow(NetworkDevice.Now.AddSeconds(2));
        window.SendMsg(text, isTag: false);
    }

    private static InputField FieldOf(UIChattingWidget window) => window.Transform.Find(Entry + "Field")!.GetComponent<InputField>()!;

    private UIChattingWidget Open(eChatType tab)
    {
        // The window opens on the tab that is stored in the manager, so this has to be set first.
        Chat.SelectedTab = UIChattingWidget.GetChatTypeToIndex(tab);
        var window = Global.UIManager.OpenUI<UIChattingWidget>(false)!;
        Frames(2);
        return window;
    }

    private void Choose(UIChattingWidget window, eChatType tab)
    {
        // The tabs are found by their place among the children, which has to match
        // GetChatTypeToIndex.
        window.Transform.Find("Panel/Content/Tabs")!.GetChild(UIChattingWidget.GetChatTypeToIndex(tab)).GetComponent<QXToggle>()!.IsOn = true;
        Frames(2);
    }
}
