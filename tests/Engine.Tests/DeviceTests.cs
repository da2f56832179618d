/*
 * Tests what the device does for a game beyond the screen: opening web addresses and telling the
 * player's language. The constructor puts a script named xdg-open at the front of PATH, which
 * writes down its arguments, and Dispose puts the old PATH back. PATH belongs to the whole
 * process, so these tests must not run beside others that start programs.
 */
using System.Globalization;
using System.Runtime.Versioning;

namespace Engine.Tests;

[UnsupportedOSPlatform("windows")]
public sealed class DeviceTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();
    private readonly string? _path = Environment.GetEnvironmentVariable("PATH");

    public DeviceTests()
    {
        // Stands in for the program that opens the player's browser.
        _folder.Write("xdg-open", $"#!/bin/sh\nprintf '%s|' \"$@\" > {_folder.PathOf("opening")}\nmv {_folder.PathOf("opening")} {_folder.PathOf("opened")}\n");
        // Without the right to execute, the search through PATH would pass the script over.
        File.SetUnixFileMode(_folder.PathOf("xdg-open"), UnixFileMode.UserRead | UnixFileMode.UserExecute);
        // The old folders stay behind the new one, as the script itself needs mv from them.
        Environment.SetEnvironmentVariable("PATH", $"{_folder.PathOf("")}:{_path}");
    }

    /// <summary>
    /// The script ends each argument with "|", so a single one at the end shows that the address
    /// came as one piece, and $(touch+x) arriving as written that no shell has read it.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a?b=1&c=$(touch+x);d#e", "https://example.org/a?b=1&c=$(touch+x);d#e|")]
    [InlineData("HTTP://Example.org", "http://example.org/|")]
    [InlineData("--help", null)]
    [InlineData("example.org", null)]
    [InlineData("//example.org", null)]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("javascript:alert(1)", null)]
    [InlineData("mailto:a@example.org", null)]
    [InlineData("", null)]
    public async Task OnlyWholeWebAddressesReachTheBrowserAndNoShell(string address, string? opened)
    {
        Assert.Equal(opened is not null, await Device.OpenAddress(address));
        var file = _folder.PathOf("opened");
        // The script may still run when OpenAddress returns. It moves its finished file into
        // place, so a file that exists is also complete.
        if (opened is not null) Assert.True(SpinWait.SpinUntil(() => File.Exists(file), 60_000));
        Assert.Equal(opened, File.Exists(file) ? File.ReadAllText(file) : null);
    }

    [Fact]
    public async Task WhoHasNoBrowserIsToldSo()
    {
        _folder.Write("xdg-open", "#!/bin/sh\nexit 3\n");
        // The address is a good one, so the false can only come from the script's exit code.
        Assert.False(await Device.OpenAddress("https://example.org"));
    }

    /// <summary>
    /// Chinese is told apart by region as well as by script, as zh-TW names no script. A language
    /// that is not among the game's own falls back to English.
    /// </summary>
    [Theory]
    [InlineData("ko-KR", DeviceLanguage.Korean)]
    [InlineData("zh-TW", DeviceLanguage.ChineseTraditional)]
    [InlineData("zh-Hant-HK", DeviceLanguage.ChineseTraditional)]
    [InlineData("zh-CN", DeviceLanguage.ChineseSimplified)]
    [InlineData("fr-FR", DeviceLanguage.English)]
    public void TheSystemsLanguageIsSpokenWhereTheGameCan(string culture, DeviceLanguage expected) =>
        Assert.Equal(expected, Device.LanguageOf(CultureInfo.GetCultureInfo(culture)));

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("PATH", _path);
        _folder.Dispose();
    }
}
