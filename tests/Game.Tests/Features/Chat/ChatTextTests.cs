/*
 * Sends written text through the chat manager and compares what a label would get to show. Markup
 * has to come out as plain letters, apart from a sprite that is allowed, and length, line breaks
 * and invisible characters are limited.
 */
using Game.Tests.Net;

namespace Game.Tests.Features.Chat;

/// <summary>Nobody can write into another's screen.</summary>
public sealed class ChatTextTests : ChannelHost
{
    private static readonly string s_long = new('w', 5000);

    /// <summary>
    /// Pairs of noparse are taken off, but an unpaired one stays as letters. Of seven accents on
    /// one letter two remain.
    /// </summary>
    [Theory]
    [InlineData("Good evening", "Good evening")]
    [InlineData("<color=red><b>loud</b></color>", "‹color=red>‹b>loud‹/b>‹/color>")]
    [InlineData("<noparse><b></noparse>hi<noparse></b></noparse>", "‹b>hi‹/b>")]
    [InlineData("<noparse></noparse><color=red>", "‹color=red>")]
    [InlineData("<noparse>a<noparse>b", "‹noparse>a‹noparse>b")]
    [InlineData("<sprite=1584><sprite=7><sprite=\"Currency\" name=\"Gold\">", "<sprite=1584>‹sprite=7>‹sprite=\"Currency\" name=\"Gold\">")]
    [InlineData("one\n\n\ntwo\r\t   three", "one two three")]
    [InlineData("\u202Eevil\u200B\uFEFF\uE000b>", "evilb>")]
    [InlineData("ta\u0301\u0301\u0301\u0301\u0301\u0301\u0301ll", "ta\u0301\u0301ll")]
    public void Only_faces_are_more_than_letters(string written, string shown) => Assert.Equal(shown, Hear(written));

    [Fact]
    public void No_line_is_endless()
    {
        Assert.Equal(201, Hear(s_long).Length);
        // Text inside noparse counts towards the same limit as the text after it.
        Assert.Equal(201, Hear($"<noparse>{s_long[..600]}</noparse>{s_long}").Length);
        Assert.InRange(Hear(string.Concat(Enumerable.Repeat("<sprite=1584>", 400))).Length, 1, 1000);
    }

    /// <summary>What a label gets to show of it, with "‹" for a bracket that is only a letter.</summary>
    private static string Hear(string written)
    {
        Global.ChatManager.OnChannelChat(eChatType.Server, 5, "Tobb", eCharacterClassType.Kesso, 1, written, normalText: true);
        return ChatText.Show(Global.ChatManager.AllChatMessageList[^1]).Replace('\uE000', '‹');
    }
}
