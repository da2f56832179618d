/*
 * Checks what the chat manager stores: lines by kind, whispers by partner, blocks, macros and
 * options, and what of it outlasts the choice of a character. Lines come in through the channel
 * and whisper callbacks, and Choose runs the login manager's selection, which makes the chat drop
 * its state and load what was saved. Each test then reads the manager's lists directly.
 */
using DB;
using DB.game.chat;
using Game.Tests.Net;

namespace Game.Tests.Features.Chat;

/// <summary>What the chat keeps, and for whom.</summary>
public sealed class ChatMemoryTests : ChannelHost
{
    private static ChatManager Chat => Global.ChatManager;

    [Fact]
    public void Another_character_finds_only_what_the_lobby_tells_of_it()
    {
        Chat.AddChatMessageWhisper(new ChatUser { playerUID = 5 });
        Chat.AddSelfChatMessage("Good night.", eChatType.Public, normalText: true);
        Chat.SetGradeData(new t_chat_use_count { chat_type = eChatType.Public, count = 7 });
        // The records come before the answer does.
        Lobby.InitPCTables_Callback__ += (_, _) => Chat.SetGradeData(new t_chat_use_count { chat_type = eChatType.Invite, count = 1 });

        Choose();

        Assert.Null(Chat.FindWhisperChatUser(5));
        Assert.Empty(Chat.AllChatMessageList);
        Assert.Null(Chat.GetChatGrade(eChatType.Public));
        Assert.Equal(1, Chat.GetChatGrade(eChatType.Invite)?.ChatUsedCount);
    }

    [Theory]
    [InlineData(eChatType.Local, 5, "All Local")]
    [InlineData(eChatType.Public, 5, "All Public")]
    [InlineData(eChatType.Public, 0, "Public")]
    [InlineData(eChatType.Invite, 0, "Invite")]
    [InlineData(eChatType.System, 0, "All System")]
    [InlineData(eChatType.ItemConvert, 5, "")]
    [InlineData((eChatType)77, 5, "")]
    [InlineData(eChatType.Local, 9, "")]
    public void A_line_stands_where_it_was_said(eChatType type, ulong speaker, string lists)
    {
        // Speaker 9 is blocked, which is why the last case expects no list at all for a kind that
        // otherwise fills two.
        Chat.UserBanned(new ChatUser { playerUID = 9 }, true);
        // The loop runs once more than the limit. The lines are numbered from "0", so the oldest
        // is pushed out and each filled list begins with "1".
        for (var i = 0; i <= ChatManager.MaxChatCount; i++) Chat.OnChannelChat(type, speaker, "Tobb", eCharacterClassType.Kesso, 1, $"{i}", normalText: true);
        var filled = Enum.GetValues<eChatType>().Where(kind => Chat.MessagesOf(kind).Count > 0).ToArray();
        Assert.Equal(lists, string.Join(' ', filled));
        Assert.All(filled, kind => Assert.Equal((ChatManager.MaxChatCount, "1"), (Chat.MessagesOf(kind).Count, Chat.MessagesOf(kind)[0].message)));
    }

    [Fact]
    public void Whispers_blocks_and_lines_of_ones_own_are_there_the_next_day()
    {
        Choose();
        Whisper(5, "Tobb", "Ahoy");
        Chat.UserBanned(new ChatUser { playerUID = 9, playerName = "Greta" }, true);
        // Greta is blocked by now, so her whisper must leave no conversation: Tobb's is the only
        // one found below.
        Whisper(9, "Greta", "Psst");
        Chat.MacroList[2] = "Lights out!";
        // Only two values are given. The option at index 8 lies beyond them and is still expected
        // to be true.
        Chat.SetChatOption([true, false]);
        Choose();
        var (partner, conversation) = Assert.Single(Chat.Whispers);
        Assert.Equal(("Tobb", "Ahoy", false), (partner.playerName, conversation.chatMessages.Single().message, conversation.chatMessages[0].IsRead));
        Assert.Equal((true, "Lights out!", false, true), (Chat.IsBanned(9), Chat.MacroList[2], Chat.GetChatOption()[1], Chat.GetChatOption()[8]));

        // What cannot be read is put aside; nothing is written over it.
        var path = Chat.GetChatContainerPath();
        // Forty bytes are too few to be read as a container. The next choice has to move them to
        // the ".damaged" file and start with an empty memory.
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..40]);
        Choose();
        Whisper(6, "Isolde", "Hello");
        // Choosing once more shows that saving works again after the damage: Isolde is read back,
        // and the forty bytes are still as they were.
        Choose();
        Assert.Equal("Isolde", Assert.Single(Chat.Whispers).Partner.playerName);
        Assert.Equal(40, new FileInfo(path + ".damaged").Length);
        Assert.Contains(Logged, line => line.Text.Contains("cannot be read"));
    }

    [Fact]
    public void Not_even_strangers_fill_the_memory_with_conversations()
    {
        for (var i = 1; i <= 250; i++) Whisper((ulong)i, $"Stranger {i}", "psst");
        // Of 250 partners the last 200 stay, so the first one left is number 51. The unread count
        // falls with them to 200, and the 50 that are added make it 250.
        Assert.Equal((200, 51, 250), (Chat.Whispers.Count, (int)Chat.Whispers[0].Partner.playerUID, Chat.GetNotReadingCount(eChatType.Whisper, 0) + 50));
    }

    [Fact]
    public void Who_has_another_name_by_now_whispers_under_that()
    {
        // Both whispers have the uid 5, so they belong to one conversation, which takes the newer
        // name.
        Whisper(5, "Tobb", "Ahoy");
        Whisper(5, "Tobias", "It is me");
        Assert.Equal("Tobias", Assert.Single(Chat.Whispers).Partner.playerName);
    }

    /// <summary>The lobby of offline play knows nobody: also what a stranger says is kept.</summary>
    private static void Whisper(ulong uid, string name, string text) =>
        Lobby.OnWhisper_Callback__!(uid, name, text, default);

    private static void Choose() => Assert.True(Now(Global.LoginManager.OnSelectCharacterAsync(RecordHost.Player.character_uid)));
}
