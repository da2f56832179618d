/*
 * Lets the chat translate a line through a local web server that gives a prepared answer. A usable
 * answer replaces the message, while an empty list, another shape or no content leaves it alone.
 */
using Engine.Tests.Web;
using Game.Tests.Net;

namespace Game.Tests.Features.Chat;

public sealed class ChatTranslationTests : ChannelHost
{
    private const string Address = "/language/translate/v2?key=secret";

    [Theory]
    [InlineData("{\"data\":{\"translations\":[{\"translatedText\":\"Good <b>evening\"}]}}", "Good <b>evening", true)]
    [InlineData("{\"data\":{\"translations\":[]}}", "Guten Abend", false)]
    [InlineData("[1]", "Guten Abend", false)]
    [InlineData("", "Guten Abend", false)]
    public void A_line_shows_its_translation_or_stays_as_it_was(string answer, string shown, bool isDone)
    {
        using var web = new WebServer();
        // The server answers at exactly this path and query, so the request must carry the key
        // from the settings.
        web.Answers[Address] = System.Text.Encoding.UTF8.GetBytes(answer);
        var chat = Global.ChatManager;
        (chat.Setting.TranslateAddress, chat.Setting.TranslateAuthKey) = (web.Address.TrimEnd('/'), "secret");
        chat.OnChannelChat(eChatType.Local, 5, "Tobb", eCharacterClassType.Kesso, 1, "Guten Abend", normalText: true);
        var line = chat.AllChatMessageList[^1];
        Assert.True(chat.CanTranslate(line));
        var outcomes = new List<bool>();
        chat.TranslateChatMessage(line, outcomes.Add);
        FramesUntil(() => outcomes.Count > 0);
        // isDone stands for two things: what the callback was told, and that the line can't be
        // translated again. After a failure it still can be.
        Assert.Equal((shown, isDone, isDone), (line.message, outcomes.Single(), !chat.CanTranslate(line)));
        // The key is part of the requested address, so a logged address would give it away.
        Assert.DoesNotContain(Logged, static entry => entry.Text.Contains("secret"));
    }
}
