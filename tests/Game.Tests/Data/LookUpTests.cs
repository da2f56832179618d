/*
 * Checks the helpers that turn table rows into texts, colours and paths, and the word filter for
 * names and chat. The constructor fills the message words anew for each test, and tests add the
 * rows they need before calling a helper. Lookups without a matching row are part of the checks,
 * since the helpers answer most of them with an empty text or a default.
 */
using Const;
using Protocol.Tests.Tables;
using TBL.BannedWords;
using UIExtension;
using UIExtension.Table;
using Text = UIExtension.TextExtension;

namespace Game.Tests.Data;

public class LookUpTests : GameHost
{
    public LookUpTests()
    {
        Rows.Set<TBL.Message_UI.Word>("ID=130039 Text=Growth", "ID=60002320 Text={0}/{1}", "ID=60000038 Text={0}:{1}", "ID=5 Text=Gold", "ID=110221 Text=Armor");
        // The words must be set first, since this call takes them over for the text lookups.
        Text.InitMessageTables();
    }

    /// <summary>
    /// The last number is the one shown, and the difference is counted from the first: 10 and 12
    /// give 12 (+2). A fall to 0 shows the lost amount without a sign, and two zeros give no line
    /// at all.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(0, 1500, "Growth 0<color=#00FF2BFF>(+1,500)</color>%\n")]
    [InlineData(10, 0, "Growth 0<color=red>(10)</color>%\n")]
    [InlineData(10, 10, "Growth 10%\n")]
    [InlineData(10, 12, "Growth 12<color=#00FF2BFF>(+2)</color>%\n")]
    [InlineData(12, 10, "Growth 10<color=red>(-2)</color>%\n")]
    public void Stats_are_compared_in_a_line(float now, float then, string expected) =>
        Assert.Equal(expected, TableExtension.GetStatusStringCompare(now, 130039, then));

    /// <summary>
    /// Levels 1 to 4 have effect a and 5 to 9 effect b. Level 12 falls into the third range, for
    /// which the row lists no effect, and level 0 lies below them all.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(4, "a")]
    [InlineData(5, "b")]
    [InlineData(12, "")]
    public void An_enchanted_weapon_shows_the_effect_of_its_level(int level, string expected)
    {
        Rows.Set<TBL.ItemEnchantEffect.ItemEnchantEffect>("ItemID=1 EnchantLvMin=1|5|10 EnchantLvMax=4|9|15 AttachEffect=a|b");
        Assert.Equal(expected, TableExtension.FindEnchantEffectPath(1, level));
        Assert.Equal("", TableExtension.FindEnchantEffectPath(2, level));
    }

    [Fact]
    public void Kinds_have_words()
    {
        // Three outcomes: a word that is found, a kind without a word, and a kind whose word
        // 130164 is missing from the rows and is named in the result.
        Assert.Equal(("Armor", "", "Failed Word String: 130164"), (eInvenItemType.Belt.GetItemTypeString(), eInvenItemType.Myth_Guardian.GetItemTypeString(), eInvenItemType.Potion.GetItemTypeString()));
        Assert.Equal(("2/5", ""), (eShopPurchaseLimitType.CharacterWeek.GetTextShopPurchaseLimit(2, 5), eShopPurchaseLimitType.None.GetTextShopPurchaseLimit(2, 5)));

        Rows.Set<TBL.CostTable.Cost>("CostType=Gold Name=5");
        Assert.Equal("Gold:100", Rows.One<TBL.Shop.CostShop>("GetCostType=Gold GetCostValue=100").GetItemName());
        // Cash has no cost row, so the name stays empty while the amount is still written.
        Assert.Equal(":100", Rows.One<TBL.Shop.CostShop>("GetCostType=Cash GetCostValue=100").GetItemName());
    }

    [Fact]
    public void Grades_have_a_name_and_a_colour()
    {
        Rows.Set<TBL.ClientOnlyTable.ItemGrade>("ID=3 GradeText=5 TextColor=FF8000");
        Assert.Equal(("Gold", ""), (ItemGradeText.GetGradeText(3), ItemGradeText.GetGradeText(4)));
        Assert.Equal((Color.FromBytes(255, 128, 0), Color.White), (ItemGradeColor.GetGraedColor(3), ItemGradeColor.GetGraedColor(4)));
        Assert.Equal(("Evade", "Unknown"), (AniStateHashes.HashToString(AniStateHashes.Evade), AniStateHashes.HashToString(AniStateHashes.Combo01)));
        Assert.Equal((14, eStatType.Take_Damage_Ratio), (ItemEnchant.StatTypes.Count, ItemEnchant.StatTypes[10]));
    }

    [Fact]
    public void Names_are_refused_and_chat_is_cleaned()
    {
        // Without rows Init throws, so the tables have to be filled before it is called again.
        Assert.Throws<InvalidDataException>(() => BannedWordsUtil.Init());
        regex.SetRows(new regex("d[ao]rn"), new regex("heck\\*"));
        RegexPermit.SetRows(new RegexPermit("[a-z]", true, true), new RegexPermit("[ !]", false, true), new RegexPermit("#+", true, false), new RegexPermit("q", false, true));
        BannedWordsUtil.Init();

        Assert.True(BannedWordsUtil.IsMatchBann("Oh DARN it"));
        // The replacement is three stars whatever the length: four letters went in.
        Assert.Equal("oh *** it", BannedWordsUtil.ReplaceBann("oh darn it"));
        // A run of signs becomes one star. The ü stays, although IsMatchPermit objects to it.
        Assert.Equal("a*b ü", BannedWordsUtil.ReplacePermit(BannedWordsUtil.PermitType._CHAT, "a###b ü"));
        // The two flags of a permit row stand for names and chat. A false flag wins over another
        // row that allows the letter, so "aq" fails as a name despite [a-z]. A letter that no row
        // covers, like ü, fails in both.
        foreach (var (text, name, chat) in (ReadOnlySpan<(string, bool, bool)>)[("", false, false), ("Abc", false, false), ("a b", true, false), ("a#", false, true), ("ü", true, true), ("aq", true, false)])
        {
            Assert.Equal(name, BannedWordsUtil.IsMatchPermit(BannedWordsUtil.PermitType._NAME, text));
            Assert.Equal(chat, BannedWordsUtil.IsMatchPermit(BannedWordsUtil.PermitType._CHAT, text));
        }
    }
}
