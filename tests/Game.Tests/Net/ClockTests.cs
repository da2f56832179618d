/*
 * Checks that the server time kept by NetworkDevice changes from frame to frame and not within
 * one, that it can be reset, and that it moves along when the machine has slept.
 */
namespace Game.Tests.Net;

public sealed class ClockTests : GameHost
{
    [Fact]
    public void The_servers_time_stands_still_within_a_frame_and_goes_on_with_the_next()
    {
        var time = new DateTime(2030, 5, 6, 7, 8, 9);
        NetworkDevice.SetNow(time);
        Thread.Sleep(20);
        Assert.Equal(time, NetworkDevice.Now);
        Frames(1);
        // The lower bound lies a little under the 20 milliseconds slept, to allow for coarse
        // timers.
        Assert.InRange(NetworkDevice.Now, time.AddMilliseconds(15), time.AddSeconds(5));
        NetworkDevice.ResetDateTime();
        Frames(1);
        Assert.Equal(DateTime.MinValue.Date, NetworkDevice.Now.Date);
    }

    /// <summary>Its clock goes on meanwhile, and with it a service beside the game.</summary>
    [Fact]
    public void Who_wakes_his_machine_has_the_time_that_it_is()
    {
        Frames(1);
        var evening = NetworkDevice.Now;
        Global.NetworkDevice.NoticeSleep(DateTime.UtcNow.AddHours(8));
        Assert.Equal(8, (NetworkDevice.Now - evening).TotalHours, tolerance: 0.1);
    }
}
