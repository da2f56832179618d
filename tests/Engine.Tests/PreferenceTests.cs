/*
 * Checks that preferences are stored in a file and survive closing and reopening the host. Open
 * starts a Host on a temporary folder, and the static Preferences are used while it is open.
 * Disposing the host saves changes, so a second Open reads what the first one left. The folder
 * goes last, when xUnit disposes the test class after the test.
 */
namespace Engine.Tests;

public sealed class PreferenceTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    [Fact]
    public void ValuesOutliveTheProgram()
    {
        using (Open())
        {
            Preferences.SetInt("", 7);
            Preferences.SetFloat("volume", float.NaN);
            Preferences.SetString("name", "등불 \"x\" \n");
            Preferences.SetInt("gone", 1);
            Preferences.Delete("gone");
            Preferences.SetInt("kind", 1);
            // A key holds one kind of value: the text replaces the number, so GetInt falls back to
            // its default of 5 below.
            Preferences.SetString("kind", "text");
        }
        using (Open())
        {
            // Tuples compare their items with Equals, for which NaN equals NaN; with == the check
            // would fail.
            Assert.Equal((7, float.NaN, "등불 \"x\" \n"), (Preferences.GetInt(""), Preferences.GetFloat("volume"), Preferences.GetString("name")));
            Assert.False(Preferences.Has("gone"));
            Assert.Equal((5, "text"), (Preferences.GetInt("kind", 5), Preferences.GetString("kind")));
        }
    }

    [Fact]
    public void FlushingWritesOnceAtTheFramesEnd()
    {
        using var host = Open();
        Preferences.SetInt("a", 1);
        host.Tick();
        // A change alone is not written by a frame; it takes a Flush, which in turn waits for the
        // next Tick.
        Assert.False(File.Exists(Saved));
        Preferences.Flush();
        Preferences.Flush();
        Assert.False(File.Exists(Saved));
        host.Tick();
        Assert.True(File.Exists(Saved));

        // With the file gone, a new one would betray a write. Flush without a change since the
        // last save must not cause it.
        File.Delete(Saved);
        Preferences.Flush();
        host.Tick();
        Assert.False(File.Exists(Saved), "nothing changed since");
    }

    /// <summary>
    /// Text cut short, no text, and valid JSON with missing or null parts are all treated as
    /// damaged. Nothing is salvaged: the first case contains a = 1, yet the default of 3 is
    /// returned.
    /// </summary>
    [Theory]
    [InlineData("{\"Ints\": {\"a\": 1}, \"Flo")]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("{\"Ints\": null, \"Floats\": {}, \"Texts\": {}}")]
    public void ADamagedFileIsKeptAsideAndDefaultsHold(string damaged)
    {
        _folder.Write("preferences.json", damaged);
        using (Open())
        {
            Assert.Equal(3, Preferences.GetInt("a", 3));
            Preferences.SetInt("a", 4);
        }

        // The old text is kept unchanged under another name, so the save on closing can't
        // overwrite it, and the log mentions it in a single line.
        var aside = Assert.Single(Directory.GetFiles(_folder.PathOf(""), "*damaged*"));
        Assert.Equal(damaged, File.ReadAllText(aside));
        Assert.Single(File.ReadAllLines(_folder.PathOf("log.txt")), line => line.Contains("damaged"));
        using (Open()) Assert.Equal(4, Preferences.GetInt("a"));
    }

    private string Saved => _folder.PathOf("preferences.json");

    private Host Open() => new(new HostSettings { DataFolder = _folder.PathOf("") });

    public void Dispose() => _folder.Dispose();
}
