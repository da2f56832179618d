/*
 * Walks through a guildhall and the mine that is fought for, once with one player and once with
 * two of different guilds. Both tests get their guilds by a request to the service, reach the hall
 * through Visit, and enter the mine by walking into one of two gates. Visit finds a person by the
 * map and hands over to Ask, which begins the talk; Dig looks for a deposit in the mine. The
 * service starts at a chosen time and is advanced by requests, which ends the fight without
 * waiting for it. A change of place is recognised by the stick together with somebody or something
 * that stands in one place only.
 */
using System.Numerics;
using Play.Driver;

namespace Play.Walks;

/// <summary>Into the own guildhall, through its screens, down into the mine, and through a fight for it.</summary>
public sealed class GuildhallWalk
{
    /// <summary>
    /// The first plays in both tests, the second only where two guilds meet.
    /// </summary>
    private const string Own = "wick", Other = "fern";

    /// <summary>Not all deposits are there each time.</summary>
    private static readonly Vector2[] s_byTheGuestsGate = [new(4, -16.8f), new(2, -10.4f), new(-4, -13.8f)], s_byTheHomeGate = [new(-4, 16.8f), new(-2, 10.4f), new(4, 13.8f)];

    /// <summary>
    /// First the hall is seen and changed, then the mine is entered during the fight, and at last
    /// once more in peace through the other gate. The guild must exist before the notary is asked,
    /// and the better mine is bought before anybody goes down.
    /// </summary>
    [Fact, Long]
    public async Task AGuildhallIsVisitedAndItsMineFoughtFor()
    {
        using var service = new RunningService("--level", "30", "--test", "--zone", "1002", "--now", "2026-12-28T21:01:00Z");
        using var game = RunningGame.Begin(service, Own);
        await service.Ask($"guild/{Own}/3/1/900/1200");
        Visit(game, "Notary of guilds", "Guildhall");
        game.Click("BtnGo");
        // Anselm Vetch stands where the walk begins, so the stick without him means that the hall
        // has been loaded.
        game.WaitUntil(() => game.Shows("Stick") && !game.Shows("Anselm Vetch"));
        game.Wait(2);
        game.Save("guildhall-1-hall");

        game.Steer(Own, [new Vector2(1.6f, 9.4f)]);
        Ask(game, "Hall and mine");
        game.WaitUntilItStands("Next grade");
        game.Save("guildhall-2-grades");
        game.Click("Mine");
        game.Click("Next grade");
        game.Click("Yes");
        game.WaitUntilItStands("Mine grade 2");
        game.Wait(1);
        game.Save("guildhall-3-mine");
        game.Press("Escape");

        Ask(game, "Elites");
        game.WaitUntilItStands("Old Pincer, Reformed");
        game.Save("guildhall-4-elites");
        game.Click("Old Pincer, Reformed");
        game.Click("P1");
        game.WaitUntilItStands("BtnSave");
        game.Save("guildhall-5-question");
        game.Click("BtnSave");
        game.Wait(1);
        game.Save("guildhall-6-placed");
        game.Press("Escape");
        game.Wait(2);
        game.Save("guildhall-7-guarded");
        // Goes round by way of the middle to one of the guards who have just been placed, and
        // greets him.
        game.Steer(Own, [new Vector2(0, -7.6f), new Vector2(-7.6f, -10.8f)]);
        game.WaitFor("Nod");
        game.Press("f");
        game.Wait(1);
        game.Press("space");
        game.Wait(1.5);
        game.Save("guildhall-8-greeted");

        // The last point lies in the guests' gate at the right; walking into it leads down into
        // the mine. "Defenders" is shown during a fight only, which the check for peace below
        // relies on.
        game.Steer(Own, [new Vector2(0, -7.6f), new Vector2(2, 6), new Vector2(9.6f, 10.8f)]);
        game.WaitUntil(() => game.Shows("Stick") && game.Shows("Defenders"));
        game.Wait(1);
        game.Save("mine-1-war");
        // Also who had come before the war began for this player.
        game.Click("Side>BtnOpen");
        game.WaitFor("M3>Gauge");
        game.Save("mine-2-side");
        game.Click("Side>BtnClose");
        // The line in the log passes again, so it has to be watched for while the digging goes on
        // and not afterwards. The action cannot be awaited there, hence the blocking wait.
        game.WaitForPassing("Log>" + Own, () => Dig(service, game, Own, s_byTheGuestsGate).Wait());
        game.Save("mine-3-dug");
        game.Wait(12);
        game.Save("mine-4-fight");
        game.Click("Score");
        game.WaitUntilItStands("BtnClose");
        game.Save("mine-5-score");
        game.Click("BtnClose");
        // Twenty minutes are enough to end the fight, and the result comes by itself.
        await service.Ask("advance/00:20:00");
        game.Wait(1.5);
        game.Save("mine-6-end");
        game.WaitUntilItStands("BtnNext");
        game.Save("mine-7-result");
        game.Click("BtnNext");
        game.WaitUntilItStands("BtnExit");
        game.Save("mine-8-share");
        game.Click("BtnExit");
        game.WaitUntil(() => game.Shows("Stick") && game.Shows("Ruta Plank"));
        game.Save("mine-9-home");

        // Once the fight is over, the mine belongs to those who dig.
        game.Steer(Own, [new Vector2(-2, 6), new Vector2(-9.6f, 10.8f)]);
        // The other gate, at the left, leads to the home side, whose deposits mirror those of the
        // guests: (4, -16.8) becomes (-4, 16.8).
        game.WaitUntil(() => game.Shows("Stick") && !game.Shows("Ruta Plank"));
        await Dig(service, game, Own, s_byTheHomeGate);
        Assert.False(game.Shows("Defenders"));
        game.Save("mine-10-peace");
        game.Close();
    }

    /// <summary>One comes as a stranger and falls, the other is called and defends what is his.</summary>
    [Fact, Long]
    public async Task TwoGuildsMeetInAMine()
    {
        // Who comes by the deadline of the opening is not the only one who may fight.
        using var service = new RunningService("--level", "30", "--test", "--zone", "1002", "--now", "2026-12-28T21:06:00Z");
        // The stranger plays in English and the owner in Korean, so the same things are awaited
        // under different words below.
        using var stranger = RunningGame.Begin(service, Own);
        using var owner = RunningGame.InKorean("--server", service.Address);
        owner.SignInAs(Other);
        owner.BeginAs(Other);
        await service.Ask($"guild/{Own}/3/1/900/1200");
        await service.Ask($"guild/{Other}/4/2/900/1200");
        Visit(stranger, "Notary of guilds", "Guildhall");
        stranger.Click("BtnGo");
        stranger.WaitUntil(() => stranger.Shows("Stick") && !stranger.Shows("Anselm Vetch"));
        // The call to the owner is brief and comes because the stranger goes in, so the watching
        // has to begin before the steps do.
        owner.WaitForPassing("다른 길드가 광산을", () => stranger.Steer(Own, [new Vector2(2, 6), new Vector2(9.6f, 10.8f)]));
        owner.Save("mines-1-called");
        stranger.WaitUntil(() => stranger.Shows("Stick") && stranger.Shows("Defenders"));
        stranger.Save("mines-2-alone");
        // The call names the guildhall, too.
        owner.WaitUntil(() => !owner.Shows("다른 길드가 광산을"));

        // In Korean the tab of the people has another name too, which is why it is given here.
        Visit(owner, "길드 공증인", "길드 회관", "주민");
        owner.Save("mines-3-way");
        owner.Click("BtnGo");
        owner.WaitUntil(() => owner.Shows("Stick") && !owner.Shows("안셀름 베치"));
        owner.Wait(1);
        owner.Save("mines-4-hall");
        // The owner takes the gate at the left, the home side, while the stranger has come by the
        // right one.
        owner.Steer(Other, [new Vector2(-2, 6), new Vector2(-9.6f, 10.8f)]);
        owner.WaitUntil(() => owner.Shows("Stick") && owner.Shows("방어"));
        stranger.WaitUntil(() => stranger.Where(Other) != null);
        owner.Wait(1);
        owner.Save("mines-5-defends");

        await Dig(service, stranger, Own, s_byTheGuestsGate);
        await service.Ask("fell/" + Own);
        stranger.WaitUntilItStands("BtnRevive");
        stranger.Wait(1);
        stranger.Save("mines-6-fallen");
        owner.Save("mines-7-fallen-there");
        // Nobody presses the button here: after the first fall the stranger gets up by waiting.
        // After the second one the button is pressed, which is the way that costs something.
        stranger.WaitUntil(() => stranger.Shows("Stick") && !stranger.Shows("BtnRevive"));
        stranger.Save("mines-8-back");
        // Who has got up is safe for a moment.
        stranger.Wait(6);
        await service.Ask("fell/" + Own);
        stranger.Click("BtnRevive");
        stranger.WaitUntil(() => stranger.Shows("Stick") && !stranger.Shows("BtnRevive"));
        stranger.Save("mines-8-paid");

        await service.Ask("advance/00:20:00");
        // Both games get their result and their share, so both go through the same windows.
        // Neither presses the exit, since the next step shows what happens then.
        foreach (var (game, name) in new[] { (stranger, "stranger"), (owner, "owner") })
        {
            game.WaitUntilItStands("BtnNext");
            game.Save($"mines-9-{name}");
            game.Click("BtnNext");
            game.WaitUntilItStands("BtnExit");
            game.Save($"mines-10-{name}");
        }
        // Who does not go is led out.
        await service.Ask("advance/00:01:01");
        owner.WaitUntil(() => owner.Shows("Stick") && owner.Shows("루타 플랭크"));
        stranger.WaitUntil(() => stranger.Shows("Stick") && stranger.Shows("Ruta Plank"));
        // Having been led back to the hall, the stranger leaves it by the map of the world.
        stranger.Click("BtnWorld");
        stranger.Click("Way");
        stranger.Click("BtnPortal");
        stranger.WaitUntil(() => stranger.Shows("Stick") && !stranger.Shows("Ruta Plank"));
        owner.Close();
        stranger.Close();
    }

    /// <summary>Goes from place to place until there is something to dig, and nobody else is quicker.</summary>
    private static async Task Dig(RunningService service, RunningGame game, string who, Vector2[] places)
    {
        // At most five rounds over the places, each after another 65 seconds of the service's
        // time. That makes 325 seconds at the utmost, well within the 20 minutes by which the
        // callers later end the fight.
        for (var round = 0; round < 5; round++)
        {
            // Others may have been there first; it grows again.
            await service.Ask("advance/00:01:05");
            foreach (var place in places)
            {
                // The second after the walk gives the offer to dig time to appear. Without it the
                // place counts as empty and the next one is tried.
                game.Steer(who, [place]);
                game.Wait(1);
                if (!game.Shows("Dig")) continue;
                // Whoever is hit meanwhile has to begin again.
                for (var blows = 0; blows < 10 && game.Shows("Dig"); blows++)
                {
                    // Four seconds for each try, ten tries at most, so one place takes no more
                    // than about 40 seconds. The tries end sooner when the offer goes away, be it
                    // by success or because somebody else was quicker.
                    game.Press("f");
                    game.Wait(4);
                }
                // In a fight somebody else may have been quicker. Then the log has nothing to tell of the player.
                if (!game.Shows("Defenders") || game.Shows("Log>" + who)) return;
            }
        }
        // Reached when no place in any round brought a find. It fails here with a reason, so that
        // the caller does not go on without one.
        Assert.Fail("There is nothing to dig.");
    }

    /// <summary>
    /// The map makes the player walk to the person by himself; the button for following shows that
    /// this has begun, and only then is the map closed. The name of the tab can be given because it
    /// depends on the language.
    /// </summary>
    private static void Visit(RunningGame game, string who, string why, string people = "People")
    {
        game.Press("m");
        game.Click(people);
        game.Click(who);
        game.WaitFor("BtnFollowing");
        game.Press("Escape");
        Ask(game, why);
    }

    /// <summary>
    /// Waits until the offer shows, which is also how Visit learns that the player has arrived. The
    /// click begins the talk, and what was asked for opens after "Continue".
    /// </summary>
    private static void Ask(RunningGame game, string what)
    {
        game.WaitUntil(() => game.Shows(what));
        game.Click(what);
        game.Click("Continue");
    }
}
