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
        Assert.InRange(NetworkDevice.Now, time.AddMilliseconds(15), time.AddSeconds(5));
        NetworkDevice.ResetDateTime();
        Frames(1);
        Assert.Equal(DateTime.MinValue.Date, NetworkDevice.Now.Date);
    }
}
