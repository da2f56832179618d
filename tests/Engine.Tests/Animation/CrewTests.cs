namespace Engine.Tests.Animation;

public sealed class CrewTests
{
    /// <summary>One job follows the other at once, while helpers of the last ones still wake up.</summary>
    [Fact]
    public void Each_piece_is_done_once_before_the_next_job_begins()
    {
        var done = new int[12];
        for (var job = 1; job <= 50_000; job++)
        {
            var count = job % done.Length + 1;
            Array.Clear(done);
            Crew.Shared.Do(count, number => Interlocked.Increment(ref done[number]));
            Assert.Equal(count, done.Sum());
            Assert.Equal(1, done[..count].Min());
        }
    }
}
