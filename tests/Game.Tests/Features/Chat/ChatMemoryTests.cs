using DB.game.chat;
using Game.Tests.Net;

namespace Game.Tests.Features.Chat;

public sealed class ChatMemoryTests : ChannelHost
{
    [Fact]
    public void Another_character_finds_only_what_the_lobby_tells_of_it()
    {
        var chat = Global.ChatManager;
        chat.AddChatMessageWhisper(new ChatUser { playerUID = 5 });
        chat.AddSelfChatMessage("Good night.", eChatType.Public, normalText: true);
        chat.SetGradeData(new t_chat_use_count { chat_type = eChatType.Public, count = 7 });
        // The records come before the answer does.
        Lobby.InitPCTables_Callback__ += (_, _) => chat.SetGradeData(new t_chat_use_count { chat_type = eChatType.Invite, count = 1 });

        Assert.True(Now(Global.LoginManager.OnSelectCharacterAsync(Global.DataManager.GameDataTable.character_uid)));

        Assert.Null(chat.FindWhisperChatUser(5));
        Assert.Empty(chat.AllChatMessageList);
        Assert.Null(chat.GetChatGrade(eChatType.Public));
        Assert.Equal(1, chat.GetChatGrade(eChatType.Invite)?.ChatUsedCount);
    }
}
