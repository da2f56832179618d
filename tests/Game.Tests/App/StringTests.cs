/*
 * Checks the text helpers and the filling of tags in descriptions. xUnit makes a new instance for
 * each test, so the field gives every test its own host and Dispose takes it down afterwards. The
 * static player record is shared beyond one instance, which is why Dispose has to replace it as
 * well.
 */
using DB;

namespace Game.Tests.App;

public class StringTests : IDisposable
{
    private readonly Host _host = new(new HostSettings());

    public void Dispose()
    {
        // The tag test names the player Mira in a static record; a fresh one keeps that name out
        // of later tests.
        RecordHost.Player = DB.game.PCTables.Create();
        _host.Dispose();
    }

    [Fact]
    public void A_format_that_cannot_be_filled_stays()
    {
        Assert.Equal("a{0}", StringUtil.Format("a{0}"));
        // One argument fills only index 0, so {1} has nothing to take. string.Format would throw
        // here, the helper hands the text back.
        Assert.Equal("{1}", StringUtil.Format("{1}", "x"));
        Assert.Equal("a1", StringUtil.Format("a{0}", 1));
    }

    [Fact]
    public void Texts_are_split_with_and_without_empty_parts()
    {
        Assert.Equal(["a", "", "b"], StringUtil.Split("a,,b", ",;", StringSplitOptions.None)!);
        var parts = new List<string> { "0" };
        // Explode adds to the list it is given: "0" stays in front, and the empty part between the
        // two separators is dropped.
        Assert.Equal(3, StringUtil.Explode("a,;b", ",;", ref parts));
        Assert.Equal(["0", "a", "b"], parts);
        // The result is 0 although the list still comes in with three parts.
        Assert.Equal(0, StringUtil.Split("", ",", ref parts));
    }

    [Theory]
    [InlineData("a/b/c", 1, "a/b")]
    [InlineData("/a/b/c", 1, "a/b")]
    [InlineData("a/b", 5, "")]
    public void Paths_lose_their_last_parts(string path, int depth, string rest) => Assert.Equal(rest, StringUtil.GetPath(path, (uint)depth));

    /// <summary>
    /// The ending counts too: .foo is refused although the address is otherwise well formed.
    /// </summary>
    [Theory]
    [InlineData("someone@example.de", true)]
    [InlineData("some.one@mail.example.museum", true)]
    [InlineData("someone@example.foo", false)]
    [InlineData("someone", false)]
    public void Addresses_are_told_from_other_texts(string text, bool isAddress) => Assert.Equal(isAddress, StringUtil.HasEmail(text));

    [Fact]
    public void Names_need_more_than_punctuation()
    {
        Assert.False(StringUtil.HasID(".,;:'\"` "));
        Assert.True(StringUtil.HasID(".a "));
    }

    /// <summary>
    /// A known key becomes the player's value, an unknown one leaves the text after its prefix, and
    /// a tag without its closing bracket stays as written.
    /// </summary>
    [Theory]
    [InlineData("Hello <KEY_CharacterName>!", "Hello Mira!")]
    [InlineData("<key_foo> bar", "foo bar")]
    [InlineData("<key_>x", "x")]
    [InlineData("a <key_b", "a <key_b")]
    [InlineData("", "")]
    public void Tags_give_way_to_what_they_stand_for(string text, string shown)
    {
        RecordHost.Player.character_name.name = "Mira";
        Assert.Equal(shown, DescriptionParser.Process(text));
    }

    [Fact]
    public void A_caller_is_named_with_its_line() =>
        Assert.Matches("method=A_caller_is_named_with_its_line, file=(StringTests.cs)?, line=", StringUtil.StringFromStackTrace(DateTime.Now, 0));
}
