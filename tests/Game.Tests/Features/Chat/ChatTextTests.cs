using DB.game;
using Game.Tests.Net;
using Protocol.Tests.Tables;
using TBL.ItemTable;

namespace Game.Tests.Features.Chat;

/// <summary>Nobody can write into another's screen.</summary>
public sealed class ChatTextTests : ChannelHost
{
    private static readonly string s_long = new('w', 5000);

    public ChatTextTests()
    {
        Rows.Set<Item>("ID=7 Name=70 ItemGroupType=Equipment", "ID=8 Name=80");
        Rows.Set<EquipItem>("ID=7 ItemEnchantGroupID=1");
        Rows.Set<TBL.ItemEnchant.ItemEnchantGroup>("ID=1 ItemEnchantInfoID=1");
        Rows.Set<TBL.ItemEnchant.ItemEnchantInfo>("ID=1 MaxEnchantLv=9");
        UIExtension.TextExtension.AddWord(70, "Sword", "");
        UIExtension.TextExtension.AddWord(80, "Rope", "");
    }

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
    [InlineData("buy <item=8>!", "buy <link=8><color=#FFFFFFFF>[Rope]</color></link>!")]
    [InlineData("<item=7.5.0_0_0.0_0.0_0>", "<link=7.5.0_0_0.0_0.0_0><color=#FFFFFFFF>[Sword +5]</color></link>")]
    [InlineData("<item=7.10.0_0_0.0_0.0_0><item=7.5.3_0_0.0_0.0_0><item=9><item=7.5><item=99999999999><item=....>",
        "‹item=7.10.0_0_0.0_0.0_0>‹item=7.5.3_0_0.0_0.0_0>‹item=9>‹item=7.5>‹item=99999999999>‹item=....>")]
    public void Only_faces_and_items_are_more_than_letters(string written, string shown) => Assert.Equal(shown, Hear(written));

    [Fact]
    public void No_line_is_endless()
    {
        Assert.Equal(201, Hear(s_long).Length);
        Assert.Equal(201, Hear($"<noparse>{s_long[..600]}</noparse>{s_long}").Length);
        Assert.InRange(Hear(string.Concat(Enumerable.Repeat("<sprite=1584>", 400))).Length, 1, 1000);
    }

    [Fact]
    public void An_item_arrives_as_it_is()
    {
        var sword = new t_equip_item { item_id = 7, enchant_level = 3, option_open_value_id = [0, 0, 0], gem_socket_type = [eItemGemColorType.Red, 0], gem_socket_item_id = [0, 0] };
        var read = Assert.IsType<t_equip_item>(ChatItem.Read(ChatItem.Write(sword)));
        Assert.Equal((7, 3, eItemGemColorType.Red), (read.item_id.Value, read.enchant_level, read.gem_socket_type[0]));
    }

    /// <summary>What a label gets to show of it, with "‹" for a bracket that is only a letter.</summary>
    private static string Hear(string written)
    {
        Global.ChatManager.OnChannelChat(eChatType.Server, 5, "Tobb", eCharacterClassType.Kesso, 1, written, normalText: true);
        return ChatText.Show(Global.ChatManager.AllChatMessageList[^1]).Replace('\uE000', '‹');
    }
}
