/*
 * Plays scenes that take over the screen, a change of weather and a connection lost midway, each
 * in a game of its own. A scene is recognised by its text or by the absence of Stick, and often
 * its end by Stick coming back. Meet holds the common course for bosses that are met by walking up
 * to them, while the raid borrows Hire from RaidWalk. The pauses before pictures let a scene move
 * on, so their lengths decide what is seen.
 */
using System.Numerics;
using Play.Driver;

namespace Play.Walks;

/// <summary>What is staged for the player: the story's beginning, a boss's entry, and the moment in which one has to press.</summary>
public sealed class StageWalk
{
    private const string Own = "wick", Boss = "The Sexton";

    [Fact]
    public void TheStoryBeginsByBoatAndTheControlsComeBack()
    {
        using var game = RunningGame.ForNewcomer();
        game.BeginIntoOpening(Own);
        // The lines are awaited in the order the story tells them, each marking the part of the
        // opening that the next picture belongs to.
        game.WaitFor("Every evening Lantern Quay");
        game.Wait(1.5);
        game.Save("stage-opening-1-boat");
        game.WaitFor("Lamp three has other plans");
        game.Save("stage-opening-2-lamp");
        game.WaitFor("Ninety");
        game.Save("stage-opening-3-maud");
        game.WaitFor("You arrive with two free hands");
        game.Wait(1);
        game.Save("stage-opening-4-quay");
        game.Click("BtnOk");
        game.WaitFor("Where to go");
        game.Close();
    }

    [Fact]
    public void RainChangesTheQuayAndLeavesItAsItWas()
    {
        using var game = new RunningGame();
        game.BeginAs(Own);
        // From the edge of the quay one sees the sea, on which rain draws its rings.
        game.Steer(Own, [new(0, 2.2f)]);
        while (MathF.Cos(float.DegreesToRadians(game.Where(Own)!.Value.Heading)) > -0.9f) game.TurnView(Own, 220);
        // By now the heading lies within about 26 degrees of 180, as the cosine of 154 degrees is
        // roughly -0.9.
        game.Wait(1);
        game.Save("stage-weather-1-dry");
        game.ChangeWeather("Rain");
        game.Wait(11);
        game.Save("stage-weather-2-rain");
        game.ChangeWeather("None");
        game.Wait(11);
        game.Save("stage-weather-3-dry");
        game.Close();
    }

    [Fact]
    public async Task TheSextonComesAndAsksForAQuickHand()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var game = RunningGame.Begin(service, Own);
        game.Steer(Own, [new(-9.6f, 2.6f)]);
        game.WaitUntil(() => game.Where("Bell Crab") != null);
        game.Press("z");
        game.Press("z");
        game.WaitUntil(() => game.Shows("The full hour"));
        game.Save("stage-boss-1-turns");
        game.Wait(3.4);
        game.Save("stage-boss-2-name");
        game.WaitUntil(() => game.Where(Boss) != null && game.Shows("Stick"));
        game.Wait(2);
        // The test uses this request to bring on the moment to press. The boss must already be
        // there and the controls back, hence the wait above.
        await service.Ask("halve/" + Own);
        game.WaitUntil(() => game.Shows("BtnTouch"));
        // There are three seconds for it, and a busy machine needs as long for a picture.
        game.Press("space");
        game.Save("stage-trial-1-answered");
        game.WaitUntil(() => game.Shows("It holds"));
        game.Save("stage-trial-2-held");
        game.WaitUntil(() => game.Shows("Stick"));
        game.Close();
    }

    [Fact]
    public void TheLandladyGetsUpBeforeWhoComesNear() => Meet("The Landlady", "1101", "0", [new(34, 2), new(16, 5), new(-2, 0), new(-12, -14), new(-33, -21)]);

    /// <summary>It has no cut scene of its own.</summary>
    [Fact]
    public void TheLastKilnIsShownAsAnyBoss() => Meet("The Last Kiln", "1102", "3", [new(-3, 18), new(-3, 31)]);

    /// <summary>The way to a raid: hired help has faces, and the end is staged.</summary>
    [Fact]
    public void TheGreatBellFallsSilent()
    {
        using var service = new RunningService("--level", "30", "--test", "--now", "2026-12-28T10:00:00Z");
        using var game = RunningGame.Begin(service, Own);
        game.Press("o");
        game.Click("Raids");
        game.Click("BtnParty");
        game.Click("BtnInvite");
        // Three helpers are hired without turning the wheel, as they are among those RaidWalk
        // hires before it turns the list.
        foreach (var name in (string[])["Hask", "Merrit", "Odile"]) RaidWalk.Hire(game, name);
        game.Click("BtnDone");
        game.Wait(4);
        game.Save("stage-raid-1-gathered");
        game.Click("BtnStart");
        game.Click("BtnRight");
        game.WaitUntil(() => game.CountLiving("Bell Crab") > 0);
        game.Press("z");
        game.Press("z");
        game.WaitUntil(() =>
        {
            // Asked anew at each check until the closing line shows. The pauses afterwards pick
            // out the last hour and the winner.
            service.Ask("exhaust/" + Own).Wait();
            return game.Shows("The bell is silent");
        });
        game.Wait(1);
        game.Save("stage-raid-2-last-hour");
        game.Wait(4);
        game.Save("stage-raid-3-winner");
        game.WaitFor("Back to the party");
        game.Wait(1);
        game.Save("stage-raid-4-result");
        game.Close();
    }

    [Fact]
    public void AConnectionLostDuringACutSceneLeavesTheScreenLit()
    {
        using var service = new RunningService("--level", "30", "--zone", "1101", "--gate", "0");
        using var game = RunningGame.Begin(service, Own);
        // The same zone, gate and way as for The Landlady, so her cut scene is what the lost
        // connection breaks into.
        game.Steer(Own, [new(34, 2), new(16, 5), new(-2, 0), new(-12, -14), new(-33, -21)]);
        game.WaitUntil(() => game.Shows("UISkipScene"));
        game.Wait(1);
        // UISkipScene has shown by now, which is taken as proof that the cut scene is running, so
        // the service stops in the middle of it.
        service.Stop();
        game.WaitUntilItStands("BtnLeft");
        game.Wait(1);
        game.Save("stage-lost-1-told");
        service.Start();
        game.Click("BtnLeft");
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.Click("Enter the world");
        game.WaitFor("Stick");
        game.Save("stage-lost-2-back");
        game.Close(expectsErrors: true);
    }

    /// <summary>Ends when the controls are back.</summary>
    private static void Meet(string boss, string zone, string gate, Vector2[] way)
    {
        using var service = new RunningService("--level", "30", "--zone", zone, "--gate", gate);
        using var game = RunningGame.Begin(service, Own);
        game.Steer(Own, way);
        // The name alone is not enough: only without Stick has the scene taken over, and only then
        // does the later wait for Stick mean that it has ended.
        game.WaitUntil(() => game.Shows(boss) && !game.Shows("Stick"));
        game.Wait(0.5);
        // For example, The Last Kiln becomes stage-meets-the-last-kiln, so each boss has a picture
        // of its own.
        game.Save("stage-meets-" + boss.ToLowerInvariant().Replace(' ', '-'));
        game.WaitUntil(() => game.Shows("Stick"));
        game.Close();
    }
}
