/*
 * Feeds invented runs to NetworkTransformSendData and replays its samples with
 * NetworkTransformInterpolate, one tick at a time and without a network. Send stands for the wire:
 * it gives each sample the frame in which it arrives and can delay, double, drop or reorder it.
 * Other tests hand the receiver single samples, straight moves or paths, the last two placed by
 * the server's clock, which At sets. The sender and receiver need ResetData before use, and a
 * sender's IsUpdate holds for the latest UpdateData.
 */
using System.Numerics;
using MultiGame;

namespace Game.Tests.Net;

/// <summary>How movements are sampled on one client and replayed on others, frame by frame.</summary>
public sealed class MovementTests : GameHost
{
    private const float Speed = 5;

    private readonly NetworkTransformSendData _sender = new();
    private readonly NetworkTransformInterpolate _receiver = new();
    private readonly NetworkSceneTransform _character = new();

    public MovementTests() => Frames(1);

    /// <summary>
    /// longestStep bounds how far the replayed character may move in one frame. At 60 frames a
    /// second a step at Speed is 5 / 60, about 0.083, so 0.2 allows a little over two steps, and 4
    /// allows the jump after a lost sample.
    /// </summary>
    [Theory]
    [InlineData("punctual", 0.2f)]
    [InlineData("late", 0.2f)]
    [InlineData("twice", 0.2f)]
    [InlineData("swapped", 0.2f)]
    // Whoever runs past a corner that he did not hear of jumps back.
    [InlineData("lost", 4)]
    public void A_run_is_replayed_smoothly_and_ends_in_the_same_place(string network, float longestStep)
    {
        // The fixed seed makes the delays, and so the result, the same in each run.
        var (place, frame, random) = (Vector3.Zero, 0, new Random(7));
        var wire = new List<(int Due, TransformInfo Sample)>();
        _sender.ResetData(place, 0, _character);
        _receiver.ResetData(place, 0, _character);
        var largestStep = 0f;
        for (; frame < 900; frame++)
        {
            Host.Tick();
            // Out, around a corner, back in a curve, and a rest.
            var heading = frame < 200 ? 0f : frame < 400 ? 90 : 90 + (frame - 400) * 0.5f;
            if (frame < 700) place += Vector3.Transform(Vector3.UnitZ, Rotation.FromEuler(0, heading)) * Speed * Clock.Delta;
            _sender.UpdateData(place, heading, false);
            if (_sender.IsUpdate) Send(wire, new TransformInfo(1, _sender.Position, _sender.Speed, _sender.Rotation * Rotation.Radians), frame, network, random);
            // Samples that fall due in this frame are handed over before the receiver moves on; a
            // lost one has the frame -1 and is not found.
            foreach (var (_, sample) in wire.Where(sent => sent.Due == frame)) _receiver.ProcessTransform(sample);
            var before = _receiver.NowPosition;
            _receiver.Interpolate(false);
            largestStep = Math.Max(largestStep, Vector3.Distance(before, _receiver.NowPosition));
        }
        Assert.InRange(Vector3.Distance(place, _receiver.NowPosition), 0, 0.6f);
        // The lower bound is just under one normal step, so a receiver that hardly moves fails as
        // well.
        Assert.InRange(largestStep, 0.08f, longestStep);
        // Samples sent twice count once. The range catches a sender that samples in nearly each
        // frame as well as one that hardly does.
        Assert.InRange(wire.DistinctBy(sent => sent.Sample).Count(), 10, 60);
    }

    [Fact]
    public void Samples_are_taken_when_others_would_be_wrong()
    {
        var (place, taken) = (Vector3.Zero, new List<int>());
        _sender.ResetData(place, 0, _character);
        for (var frame = 0; frame < 100; frame++)
        {
            Host.Tick();
            if (frame is >= 10 and < 80) place += Vector3.UnitX * Speed * Clock.Delta;
            // The first 10 degrees away from the reset heading of 0 cause no sample, and the
            // forced one in frame 5 records them. From there 20.5 is a turn of 10.5 degrees, which
            // is enough for the sample in frame 90.
            var heading = frame < 90 ? 10 : 20.5f;
            _sender.UpdateData(place, heading, force: frame == 5);
            if (_sender.IsUpdate) taken.Add(frame);
        }
        // Forced, started, twice a second, stopped, turned.
        Assert.Equal([5, 10, 40, 70, 80, 90], taken);

        // While time stands still a change of place takes no sample. A forced one is taken still,
        // and its speed must be zero although no time has passed to divide by.
        Clock.TimeScale = 0;
        Host.Tick();
        _sender.UpdateData(place + Vector3.UnitX, 20, false);
        Assert.False(_sender.IsUpdate);
        _sender.UpdateData(place, 20, force: true);
        Assert.True(_sender.IsUpdate && _sender.Speed == Vector3.Zero);
    }

    /// <summary>
    /// The two gaps lie on either side of 2 units. From 1.9 the first step may cover 0.5 at most;
    /// from 2.1 the character is at the goal at once.
    /// </summary>
    [Theory]
    [InlineData(1.9f, 0, 0.5f)]
    [InlineData(2.1f, 2.1f, 2.1f)]
    public void A_standing_character_is_soon_seen_where_it_stands_and_jumps_only_over_a_large_gap(float gap, float least, float most)
    {
        _receiver.ResetData(Vector3.Zero, 0, _character);
        _receiver.ProcessTransform(new TransformInfo(1, Vector3.UnitX * gap, Vector3.Zero, MathF.PI / 2));
        _receiver.Interpolate(false);
        Assert.InRange(_receiver.NowPosition.X, least, most);
        for (var frame = 0; frame < 90; frame++)
        {
            Host.Tick();
            _receiver.Interpolate(false);
        }
        Assert.InRange(Vector3.Distance(Vector3.UnitX * gap, _receiver.NowPosition), 0, 0.01f);
        Assert.Equal(90, MathF.Round(_receiver.NowRotation));
    }

    [Fact]
    public void Straight_moves_and_paths_follow_the_servers_clock()
    {
        var start = new DateTime(2030, 1, 1);
        NetworkDevice.SetNow(start);
        _receiver.ResetData(Vector3.Zero, 0, _character);
        // The way starts where the receiver stands, at the origin, not at the first place sent:
        // half of the two seconds gives (5, 0, 2.5). The heading of 90 is that of the line between
        // the two places sent.
        _receiver.ProcessPointToPoint(new PointToPointTransform(1, new Vector3(0, 0, 5), new Vector3(10, 0, 5), start.AddSeconds(2).Ticks));
        Assert.Equal((new Vector3(5, 0, 2.5f), 90f), At(start.AddSeconds(1)));
        Assert.Equal((new Vector3(10, 0, 5), 90f), At(start.AddSeconds(9)));

        Position[] path = [new(Vector3.Zero, 0), new(Vector3.UnitX * 10, MathF.PI), new(new Vector3(10, 0, 10), 0)];
        // The path is 20 long and takes four seconds, from second 10 to 14. At second 13 three
        // quarters are done, 15 units, which is 5 past the corner; the heading of 180 is the one
        // given for that corner.
        _receiver.ProcessPathList(new PathListTranform(1, path, 0, start.AddSeconds(10).Ticks, start.AddSeconds(14).Ticks));
        Assert.Equal((Vector3.Zero, 0f), At(start.AddSeconds(9)));
        Assert.Equal((new Vector3(10, 0, 5), 180f), At(start.AddSeconds(13)));
        Assert.Equal((new Vector3(10, 0, 10), 0f), At(start.AddSeconds(20)));

        // A way without length, and one that ended long ago.
        _receiver.ProcessPathList(new PathListTranform(1, [new(Vector3.One, 0), new(Vector3.One, 0)], 0, start.Ticks, start.AddSeconds(30).Ticks));
        Assert.Equal((Vector3.One, 0f), At(start.AddSeconds(21)));
        _receiver.ProcessPointToPoint(new PointToPointTransform(1, Vector3.One, new Vector3(3, 1, 1), start.Ticks));
        Assert.Equal(new Vector3(3, 1, 1), At(start.AddSeconds(22)).Place);
    }

    /// <summary>
    /// The loop ticks no clock, so each call of Interpolate takes the body one step on. Ten calls
    /// lift it from 0 to 2, the zero sent in frame 10 brings it down, and false means that it rests
    /// and gives no height.
    /// </summary>
    [Fact]
    public void A_thrown_body_rises_and_comes_down()
    {
        var body = new NetworkAirborneInterpolate();
        Assert.False(body.Interpolate());
        body.ProcessAirborne(2);
        var heights = new List<float>();
        for (var frame = 0; frame < 20; frame++)
        {
            if (frame == 10) body.ProcessAirborne(0);
            if (body.Interpolate()) heights.Add(body.PositionY);
        }
        Assert.Equal((0f, 2f, 0f), (heights[0], heights[9], heights[^1]));
        Assert.InRange(heights[3], 0.5f, 1.5f);
        Assert.False(body.Interpolate());
    }

    /// <summary>
    /// Moves the server's clock to a moment and replays once, so a test can look at any point of a
    /// way without running the frames between.
    /// </summary>
    private (Vector3 Place, float Heading) At(DateTime time)
    {
        NetworkDevice.SetNow(time);
        _receiver.Interpolate(false);
        return (_receiver.NowPosition, MathF.Round(_receiver.NowRotation));
    }

    private static void Send(List<(int Due, TransformInfo Sample)> wire, TransformInfo sample, int frame, string network, Random random)
    {
        // From frame 700 on the character stands. Samples from then on are neither lost nor
        // swapped, so the receiver can learn the final place.
        var isLast = frame >= 700;
        var due = frame + 3;
        switch (network)
        {
            case "late":
                // Due 3 to 11 frames later, but not before the previous sample, so the delay
                // varies while the order stays.
                due = Math.Max(frame + random.Next(3, 12), wire.Count > 0 ? wire[^1].Due : 0);
                break;
            case "lost" when !isLast && wire.Count % 4 == 3:
                // The lost sample is added all the same, with a frame that does not come.
                // Otherwise the count would stay at 3 modulo 4 and the following samples would be
                // lost too.
                wire.Add((-1, sample));
                return;
            case "twice":
                wire.Add((due + 4, sample));
                break;
            case "swapped" when !isLast && wire.Count % 5 == 4:
                due += 8;
                break;
        }
        wire.Add((due, sample));
    }
}
