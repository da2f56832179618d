using Game.Tests.Net;

namespace Game.Tests.Features.Chat;

/// <summary>Who writes too much at once has to wait.</summary>
public sealed class ChatFloodTests : ChannelHost
{
    /// <param name="lines">When each is written, in seconds, and what: "0a 1.5b".</param>
    /// <param name="expected">For each: sent, slower (refused alone) or stop (from then on).</param>
    [Theory]
    [InlineData("0a 1.1b 2.2c 3.3d 4.4e 5.5f 6.6g 7.7h", "sent sent sent sent sent sent sent sent")]
    [InlineData("0a 0.5b 1.6c", "sent slower sent")]
    [InlineData("0a 0.2b 0.4c 0.6d 0.8e", "sent slower slower slower stop")]
    [InlineData("0a 2a 4a 6a 8a 10a", "sent sent sent sent sent stop")]
    [InlineData("0a 2.6a 5.2a 7.8a 10.4a 13a 15.6a", "sent sent sent sent sent sent sent")]
    [InlineData("0a 2a 4a 6a 8a 9.5b 11a 13a", "sent sent sent sent sent sent sent sent")]
    public void Quick_lines_and_repeated_ones_are_held_back(string lines, string expected)
    {
        var (chat, start) = (Global.ChatManager, new DateTime(2030, 1, 1));
        var outcomes = lines.Split(' ').Select(line =>
        {
            NetworkDevice.SetNow(start.AddSeconds(double.Parse(line[..^1], System.Globalization.CultureInfo.InvariantCulture)));
            return !chat.CheckFlood(line[^1..]) ? "sent" : chat.IsFlood ? "stop" : "slower";
        });
        Assert.Equal(expected, string.Join(' ', outcomes));
        if (!chat.IsFlood) return;
        Assert.InRange((chat.FloodEndTime - NetworkDevice.Now).TotalMinutes, 2.99, 3);
        chat.ResetFlood();
        Assert.False(chat.CheckFlood("a"));
    }
}
