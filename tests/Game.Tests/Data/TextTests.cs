/*
 * Checks how texts are looked up, completed and fitted with Korean particles. Rows.Set fills the
 * tables a test needs, and TextExtension.InitMessageTables then gathers the word and message
 * tables, so rows of these set later stay unseen until it runs again. Lookups are asked through
 * TextExtension and through Global.DataManager, which differ in what they answer for a missing ID
 * and in whether they choose particles. The item theory sets its use rows after the gathering and
 * still finds them.
 */
using Protocol.Tests.Tables;
using TBL.LoginMessageTable;
using UIExtension;

namespace Game.Tests.Data;

public class TextTests : GameHost
{
    /// <summary>
    /// A pair is settled by the letter before it: a final consonant takes 이, 을, 은 or 과, an open
    /// syllable 가, 를, 는 or 와. The pair (으)로 also becomes 로 after ㄹ. Pairs are settled from left to
    /// right, each by the result of the one before: 각(은)는(을)를 gives 각은, whose ㄴ then asks for 을. A
    /// lone (이) is no pair and stays.
    /// </summary>
    [Theory]
    [InlineData("가(이)가", "가가")]
    [InlineData("각(이)가", "각이")]
    [InlineData("갈(으)로", "갈로")]
    [InlineData("간(으)로", "간으로")]
    [InlineData("가(으)로", "가로")]
    [InlineData("갈(을)를", "갈을")]
    [InlineData("각(와)과 가(와)과", "각과 가와")]
    [InlineData("(은)는", "은")]
    [InlineData("7(은)는 {0}(이)라 </color>(아)야", "7는 {0}라 </color>야")]
    [InlineData("각(이)가(을)를 각(은)는(을)를 각(을)를(으)로", "각이를 각은을 각을로")]
    [InlineData("검(이) 있다", "검(이) 있다")]
    public void Particles_fit_what_stands_before_them(string text, string expected) => Assert.Equal(expected, ConvertJosa.Replace(text));

    [Fact]
    public void The_first_of_equal_numbers_counts_and_login_texts_fill_the_gaps()
    {
        Rows.Set<TBL.Message_Item.Word>("ID=1 Text=item");
        Rows.Set<TBL.Message_NonPCName.Word>("ID=2 Text=name");
        Rows.Set<TBL.Message_UI.Word>("ID=1 Text=ui", "ID=2 Text=ui", "ID=3 Text={0}m");
        // Words and messages are gathered apart, so ID 3 can be "{0}m" as a word and "message" as
        // a message.
        Rows.Set<TBL.Message_UI.Message>("ID=3 Text=message");
        Rows.Set<LoginMessage>("ID=3 Text=login", "ID=4 Text=login");
        // Before the gathering, ID 3 is answered by the login text although a word row with that
        // ID is set.
        Assert.Equal("login", TextExtension.GetText(3));

        TextExtension.InitMessageTables();
        // ID 1 stands in two word tables and the item's wins; ID 4 has a login row alone; ID 5 has
        // none and gives an empty text.
        Assert.Equal(["item", "name", "{0}m", "login", ""], Enumerable.Range(1, 5).Select(id => TextExtension.GetText(id)));
        Assert.Equal("5m", TextExtension.GetText(3, 5));
        Assert.Equal(("message", "login", ""), (TextExtension.GetMessageText(3), TextExtension.GetMessageText(4), TextExtension.GetMessageText(1)));

        var data = Global.DataManager;
        // The data manager reports a missing ID in the text itself, unless the caller hands over
        // what to return instead.
        Assert.Equal(("Failed Word String: 7", "", "item"), (data.GetTextFromID(7), data.GetTextFromID(7, ""), data.GetTextFromID(1, "")));
        Assert.Equal(("5m", ""), (data.GetTextFormatFromID(3, 5), data.GetTextFormatFromID(7, 5)));
        Assert.Equal(("Failed Message String: 42", true, false), (data.GetMessageFromID(42), data.IsMessageFromID(4), data.IsMessageFromID(42)));
    }

    [Fact]
    public void Particles_are_chosen_in_stored_messages_and_never_by_what_fills_them()
    {
        Rows.Set<TBL.Message_UI.Message>("ID=1 Text=각(이)가{0}(을)를");
        Rows.Set<LoginMessage>("ID=2 Text=login");
        TextExtension.InitMessageTables();
        var data = Global.DataManager;
        Assert.Equal("각(이)가{0}(을)를", data.GetMessageFromID(1));
        data.Language = DeviceLanguage.Korean;
        // After the language changes, the data manager chooses particles without a new gathering,
        // and the open placeholder counts as having no final consonant, hence 를. TextExtension
        // fills in 검 and leaves both pairs as they were stored.
        Assert.Equal(("각이{0}를", "각(이)가검(을)를"), (data.GetMessageFromID(1), TextExtension.GetMessageText(1, "검")));
    }

    [Fact]
    public void Kept_words_follow_the_language()
    {
        Rows.Set<TBL.Message_UI.Word>("ID=1019 Text=Success");
        TextExtension.InitMessageTables();
        Assert.Equal("Success", TextExtension.SuccessText());
        Rows.Set<TBL.Message_UI.Word>("ID=1019 Text=성공");
        // The kept word must be renewed by a second gathering, or the first language's word would
        // remain.
        TextExtension.InitMessageTables();
        Assert.Equal("성공", TextExtension.SuccessText());
    }

    /// <summary>
    /// Placeholders stay when nothing fits: no row for item 1, no buff 6, or a stat without a row
    /// in EnumStat.Info. In the longer gem case Max_Hp is passed over, so Critical_Rate fills the
    /// second place; 12345.7 is cut to 12,345 and 0.1234 shown as 12.34%. Buff 4 gives its first
    /// value, 0.5, and buff 5, which has none, gives 0.
    /// </summary>
    [Theory]
    [InlineData("Potion", "ID=1 Value=0.3", "0.3")]
    [InlineData("Potion", "ID=2", "{0}")]
    [InlineData("Gem", "ID=1 StatType=AttackPower|Max_Hp|Critical_Rate StatValue=12345.7|1|0.1234", "12,345 12.34%")]
    [InlineData("Gem", "ID=1 StatType=Max_Hp StatValue=1", "{0} {1}")]
    [InlineData("VIPPoint", "ID=1 VIPPointValue=50", "50")]
    [InlineData("GroupBuff", "ItemID=1 BuffGroupID=4 Duration=60", "0.5 60")]
    [InlineData("GroupBuff", "ItemID=1 BuffGroupID=5 Duration=60", "0 60")]
    [InlineData("GroupBuff", "ItemID=1 BuffGroupID=6 Duration=60", "{0} {1}")]
    public void An_item_tells_what_it_does(string use, string row, string expected)
    {
        Rows.Set<TBL.EnumStat.Info>("Type=AttackPower UiType=1", "Type=Critical_Rate UiType=2");
        Rows.Set<TBL.Buff.BuffInfo>("ID=4 StatValue=0.5|7", "ID=5");
        Rows.Set<TBL.Message_Item.Message>("ID=8 Text={0}", "ID=9 Text={0}_{1}");
        TextExtension.InitMessageTables();
        if (use == "Potion") Rows.Set<TBL.ItemTable.Potion>(row);
        if (use == "Gem") Rows.Set<TBL.ItemGemSocket.GemInfo>(row);
        if (use == "VIPPoint") Rows.Set<TBL.ItemTable.VIPPoint>(row);
        if (use == "GroupBuff") Rows.Set<TBL.ItemBuff.ItemBuff>(row);

        var item = Rows.One<TBL.ItemTable.Item>($"ID=1 Desc={(use is "Gem" or "GroupBuff" ? 9 : 8)} ItemUseType={use}");
        // Spaces part the fields of a row, so the two-part text is stored with an underscore that
        // becomes a space here.
        Assert.Equal(expected, TextExtension.GetItemDesc(item).Replace('_', ' '));
    }
}
