/*
 * Walks one player through the lower town, the gate and back, while a second program on the same
 * service brings another player to the upper town. The helpers run in a fixed order, since each
 * starts from the place and the open windows that the one before it left. The two programs are
 * driven side by side until Meet, which steps them in turn and compares the run with what the
 * first program saw of it. The peak memory is checked at the end, when all scenes have been
 * loaded.
 */
using System.Numerics;
using Play.Driver;
using Xunit.Abstractions;

namespace Play.Walks;

/// <summary>A newcomer's first minutes, while another player waits in the upper town.</summary>
public sealed class TownWalk(ITestOutputHelper output)
{
    private const string Own = "wick", Other = "fern";
    private const string Lamplighter = "Maud Tallow", Ferryman = "Tobb", Uptowner = "Rosa Kindle";
    private const int MostMegabytes = 450;

    [Fact, Long]
    public async Task ANewcomerWalksThroughBothHalvesOfTheTownAndMeetsAnother()
    {
        using var game = new RunningGame();
        game.WaitFor("BtnStart");
        using var other = new RunningGame(640, 360, "--server", game.ServiceAddress);
        // The second program walks on its own task meanwhile. Awaiting it before Meet passes on
        // its failure and keeps two tasks from driving it at once.
        var otherIsThere = Task.Run(() => GoAhead(other));

        game.BeginAs(Own);
        game.WaitFor(Lamplighter);
        game.Wait(seconds: 0.5);
        game.Save("town-1-arrival");
        WalkByHand(game);
        LookAround(game);
        VisitTheFerryman(game);
        TakeTheGate(game);
        await otherIsThere;
        Meet(game, other);
        ComeBack(game);

        output.WriteLine($"The client took {game.PeakMegabytes} MB.");
        Assert.InRange(game.PeakMegabytes, 1, MostMegabytes);
        other.Close();
        game.Close();
    }

    private static void GoAhead(RunningGame other)
    {
        other.WaitFor("BtnStart");
        other.FillScreen();
        other.SignInAs(Other);
        other.BeginAs(Other);
        other.Steer(Other, [new(-6, 19), new(-6, 28), new(0, 34), new(0, 56)]);
        WaitForArrival(other, Uptowner);
        other.Steer(Other, [new(-4, -27), new(-4, -23)]);
    }

    private static void WalkByHand(RunningGame game)
    {
        // No distance is given: the key stays down until the offer to talk shows that somebody is
        // near.
        game.HoldUntil("w", () => game.Shows("Talk"));
        game.Wait(seconds: 0.3);
        game.Save("town-2-by-keys");
        // The picture is taken from the callback, while the stick is still held.
        game.Steer(Own, [new(-10, 16), new(-19, 17)], underWay: () => game.Save("town-3-by-stick"));
    }

    private static void LookAround(RunningGame game)
    {
        var heading = game.Where(Own)!.Value.Heading;
        game.TurnView(from: Own, pixels: 120);
        // Adding 360 before the remainder keeps a turn past north positive: from 310 to 10 gives
        // 10 - 310 + 360 = 60, which is in range.
        Assert.InRange((game.Where(Own)!.Value.Heading - heading + 360) % 360, 55, 65);

        // From nearer the character is taller.
        var plate = game.WaitUntilItStands(Own);
        game.TurnWheel(notches: 5);
        Assert.True(game.WaitUntilItStands(Own).Y < plate.Y - 5, "The wheel does not bring the view closer.");
        game.Save("town-4-looking-around");
    }

    private static void VisitTheFerryman(RunningGame game)
    {
        game.Press("m");
        game.Click("People");
        game.Click("Ferryman");
        game.WaitFor("BtnFollowing");
        game.Save("town-5-by-itself");
        game.Press("Escape");
        // The walk chosen in the list goes on after the window is closed, so the end is known by
        // the distance to the ferryman.
        game.WaitUntil(() => Vector2.Distance(game.Where(Own)!.Value.Place, game.Where(Ferryman)!.Value.Place) < 2.5f);
        game.WaitUntilItStands(Ferryman);
        game.Save("town-6-at-the-ferry");

        game.Press("f");
        game.WaitFor("Continue");
        Assert.True(game.Shows(Ferryman));
        game.Save("town-7-conversation");
        // The condition acts as well as asks: each round presses space once more, so the number of
        // lines in the conversation need not be known.
        game.WaitUntil(() =>
        {
            game.Press("space");
            return game.Shows("Stick");
        });
    }

    private static void TakeTheGate(RunningGame game)
    {
        game.Steer(Own, [new(14, 3), new(7, 12), new(6, 28), new(0, 34), new(0, 56)]);
        WaitForArrival(game, Uptowner);
        game.Wait(seconds: 0.5);
        game.Save("town-8-upper-town");
    }

    /// <summary>Both programs take turns, frame by frame: what one sees of the other's run is as even as the run.</summary>
    private void Meet(RunningGame game, RunningGame other)
    {
        const int Running = 16, Standing = 12;

        game.WaitUntilItStands(Other);
        game.Save("town-9-meeting");

        // Both lists start with the place before the key goes down, so 28 rounds give 29 places
        // and 28 strides.
        List<Vector2> seen = [game.Step(Other)], run = [other.Step(Other)];
        for (var i = 0; i < Running + Standing; i++)
        {
            // The key goes down in round 0 and up in round 16; the last 12 rounds let the watcher
            // catch up with the stop.
            if (i is 0 or Running) other.SetKey("d", down: i == 0);
            // The runner steps before the watcher in every round, so what is seen can lag behind
            // but is compared over the same number of frames.
            run.Add(other.Step(Other));
            seen.Add(game.Step(Other));
        }
        other.Wait(seconds: 0.1);
        output.WriteLine($"Strides that were run:  {string.Join(' ', Strides(run).Select(length => $"{length:F2}"))}");
        output.WriteLine($"Strides that were seen: {string.Join(' ', Strides(seen).Select(length => $"{length:F2}"))}");
        var stride = Strides(run).Max();
        // A longer stride would be a jump, as when late places are made up for at once.
        Assert.InRange(Strides(seen).Max(), 0, stride * 1.3);
        // Short strides are cut from both ends, so 0, 0, 1, 1, 0 leaves 1, 1. A short one in the
        // middle stays and fails the check for stutter below. The list ends up reversed, which
        // neither check minds.
        var running = Strides(seen).SkipWhile(IsShort).Reverse().SkipWhile(IsShort).ToList();
        Assert.InRange(running.Count, Running / 2, Running + Standing);
        Assert.DoesNotContain(running, IsShort);
        Assert.InRange(Vector2.Distance(seen[^1], run[^1]), 0, 2);
        game.Save("town-10-the-other-has-walked");

        bool IsShort(float length) => length < stride * 0.7;

        static IEnumerable<float> Strides(List<Vector2> places) => places.Zip(places.Skip(1), Vector2.Distance);
    }

    private static void ComeBack(RunningGame game)
    {
        game.Steer(Own, [new(0, -41)]);
        WaitForArrival(game, Lamplighter);
        // Back in the lower town the other player, who stayed above, must be gone from view.
        Assert.Null(game.Where(Other));
        game.Wait(seconds: 0.5);
        game.Save("town-11-back");

        game.Press("Escape");
        game.WaitUntilItStands("BtnLeft");
        game.Save("town-12-escape");
        game.Press("Escape");
        game.WaitUntil(() => !game.Shows("BtnLeft"));
    }

    /// <summary>Until the zone is to be seen in which somebody lives.</summary>
    private static void WaitForArrival(RunningGame game, string resident)
    {
        game.WaitUntil(() => game.Where(resident) != null);
        game.WaitFor("Stick");
    }
}
