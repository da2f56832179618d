/*
 * Lets two games, wick and fern, meet through one service and drives them by turns in a single
 * thread: one acts, then the other waits for what this changes on its screen. The test calls the
 * steps in the order of a guild's life, and each takes over the pages as the step before has left
 * them, so none can be moved or left out by itself. Found, Join and Appoint build the guild, Talk,
 * GoHome, Shop and GoOut use it, Part and Invite remove fern and bring her back, and Inherit and
 * Manage make her its leader. LoseConnection stops and restarts the service, after which the guild
 * has to be there still.
 */
using System.Numerics;
using Play.Driver;

namespace Play.Walks;

/// <summary>Two players share a guild: one founds it, the other asks to join; they talk, shop in their hall, part and meet again. When the founder leaves, the other leads it, and finds all of it after the service has stopped.</summary>
public sealed class GuildWalk
{
    private const string Wick = "wick", Fern = "fern", Name = "wicks";

    [Fact, Long]
    public async Task OneFoundsWhatAnotherJoins()
    {
        using var service = new RunningService("--level", "30", "--test");
        using var wick = new RunningGame(options: ["--server", service.Address]);
        using var fern = new RunningGame(1024, 600, "--server", service.Address);
        // This game has a small window of its own size and fills the screen before anybody signs
        // in.
        fern.WaitFor("Placeholder");
        fern.FillScreen();
        Begin(wick, Wick);
        Begin(fern, Fern);
        // Has to arrive before Found and Shop, where wick spends; no other request of this walk
        // gives money to a player.
        await service.Ask("money/wick/Gold/9000");

        Found(wick);
        Join(wick, fern);
        Appoint(wick, fern);
        Talk(wick, fern);
        await service.Ask($"guild/{Wick}/3/1/900/1200");
        GoHome(wick);
        GoHome(fern);
        Shop(wick);
        // Only wick leaves the hall. Fern stays inside, so that Part can show how she is led out
        // when she is expelled.
        GoOut(wick);
        Part(wick, fern);
        Invite(wick, fern);
        Inherit(wick, fern);
        Manage(fern);
        LoseConnection(service, fern);

        OpenPage(fern);
        fern.Click("TabMembers");
        // Fern is the only member left since wick has gone, and she is online again after the
        // restart.
        fern.WaitFor("Online: 1 / 1");
        fern.Save("guild-15-next-day");
        // The service was stopped under both running games, so errors are expected here at
        // closing.
        wick.Close(expectsErrors: true);
        fern.Close(expectsErrors: true);
    }

    private static void Begin(RunningGame game, string name)
    {
        game.SignInAs(name);
        game.BeginAs(name);
    }

    /// <summary>
    /// Leaves wick's page of the guild open: the last Escape only closes the hint about the elites.
    /// Join goes on from there without opening it again.
    /// </summary>
    private static void Found(RunningGame wick)
    {
        OpenPage(wick);
        wick.Click("Begin one");
        wick.Save("guild-1-emblem");
        wick.Click("BtnNext");
        wick.Click("Create>Placeholder");
        wick.Type(Name);
        wick.Click("Whom you choose");
        wick.Save("guild-2-form");
        wick.Click("BtnFound");
        wick.Click("OK");
        wick.WaitFor("Our guild");
        wick.Click("BtnHow");
        wick.WaitUntilItStands("1. Signing in");
        wick.Save("guild-3-own");
        wick.Press("Escape");
        wick.Click("TabElites");
        wick.Click("Elites>Grown");
        wick.WaitUntilItStands("EliteToolTip");
        wick.Save("guild-3-elites");
        wick.Press("Escape");
    }

    /// <summary>
    /// Fern asks and wick accepts, without fern doing anything in between. Both pages stay open for
    /// Appoint.
    /// </summary>
    private static void Join(RunningGame wick, RunningGame fern)
    {
        OpenPage(fern);
        fern.Click("Look around");
        fern.Click($"Join>{Name}");
        fern.WaitUntilItStands("UIGuildInfoPopup>Average power");
        fern.Save("guild-4-found");
        fern.Click("UIGuildInfoPopup>BtnAsk");
        fern.Click("Yes");
        fern.WaitFor("Your request is with");
        fern.Click("OK");
        wick.Click("TabMembers");
        wick.Click("TabRequests");
        wick.WaitFor("Wants to join");
        wick.Save("guild-5-request");
        wick.Click("Requests>BtnAccept");
        // Who was taken in sees his guild at once.
        fern.WaitUntilItStands("Our guild");
        fern.Save("guild-6-taken-in");
    }

    /// <summary>
    /// Fern sees her new rank on her own page, which proves that it has reached the other game. At
    /// the end both close their pages, as Talk needs the world in front.
    /// </summary>
    private static void Appoint(RunningGame wick, RunningGame fern)
    {
        wick.Click("TabAll");
        wick.Click($"All>{Fern}");
        wick.WaitUntilItStands("Appoint deputy");
        wick.Save("guild-7-menu");
        wick.Click("Appoint deputy");
        wick.Click("UIGuildAppointPopup>BtnYes");
        wick.WaitFor("The guild has a new deputy.");
        wick.Click("OK");
        fern.Click("TabMembers");
        fern.WaitFor("Deputy");
        fern.Save("guild-8-ranks");
        wick.Press("Escape");
        fern.Press("Escape");
    }

    private static void Talk(RunningGame wick, RunningGame fern)
    {
        // Both open the talk and choose the guild's part of it first, or fern would not see the
        // line.
        foreach (var game in new[] { wick, fern })
        {
            game.WaitFor("Stick");
            game.Press("Return");
            game.Click("TabGuild");
        }
        // One Return begins the line, the next one sends it.
        wick.Press("Return");
        wick.Type("lamps");
        wick.Press("Return");
        fern.WaitFor("lamps");
        fern.Save("guild-9-talk");
        wick.Press("Escape");
        fern.Press("Escape");
    }

    /// <summary>
    /// The stick is there in the hall as well as outside, so it only tells that loading is over.
    /// Ruta Plank, who stands in the hall, tells which place it is; GoOut waits for the opposite.
    /// </summary>
    private static void GoHome(RunningGame game)
    {
        OpenPage(game);
        game.Click("BtnHall");
        game.WaitUntil(() => game.Shows("Stick") && game.Shows("Ruta Plank"));
        game.Wait(1);
    }

    /// <summary>
    /// Walks up to where the shop is offered, since the offer shows only nearby. The click on the
    /// right button confirms the purchase.
    /// </summary>
    private static void Shop(RunningGame wick)
    {
        wick.Save("guild-10-home");
        wick.Steer(Wick, [new Vector2(1.6f, 9.4f)]);
        wick.WaitUntil(() => wick.Shows("Guild shop"));
        wick.Click("Guild shop");
        wick.Click("Continue");
        wick.Click("BtnOpen");
        wick.Click("BtnBuy");
        wick.Click("BtnRight");
        wick.WaitFor("Sold");
        wick.Wait(1);
        wick.Save("guild-11-shop");
        wick.Press("Escape");
    }

    private static void GoOut(RunningGame wick)
    {
        OpenPage(wick);
        wick.Click("BtnOut");
        wick.WaitUntil(() => wick.Shows("Stick") && !wick.Shows("Ruta Plank"));
    }

    /// <summary>Who is expelled has no place in the hall.</summary>
    private static void Part(RunningGame wick, RunningGame fern)
    {
        OpenPage(wick);
        wick.Click("TabMembers");
        wick.Click($"All>{Fern}");
        wick.Click("BtnRemove");
        wick.Click("Yes");
        wick.WaitFor("The member has been removed.");
        wick.Click("OK");
        fern.WaitUntilItStands("You no longer belong to your guild.");
        fern.Save("guild-12-expelled");
        fern.Click("OK");
        fern.WaitFor("Stick");
    }

    /// <summary>
    /// Goes on from the page that Part has left open for wick, whereas fern stands in the world and
    /// finds the invitation among her notices. It ends with her page of the guild open, which
    /// Inherit needs.
    /// </summary>
    private static void Invite(RunningGame wick, RunningGame fern)
    {
        wick.Click("BtnInvite");
        wick.Click("UIGuildInvitePopup>Placeholder");
        wick.Type(Fern);
        wick.Click("UIGuildInvitePopup>BtnInvite");
        fern.Press("n");
        fern.Click("A guild invites you");
        fern.WaitUntilItStands("Invites you");
        fern.Save("guild-13-invited");
        fern.Click($"Waiting>{Name}");
        fern.Click("UIGuildInfoPopup>BtnAccept");
        fern.Click("Yes");
        fern.WaitFor("Welcome to");
        fern.Click("OK");
        fern.WaitFor("Our guild");
    }

    /// <summary>
    /// Fern does nothing here. That the button for managing appears on her open page shows that she
    /// leads the guild now.
    /// </summary>
    private static void Inherit(RunningGame wick, RunningGame fern)
    {
        wick.Click("TabInfo");
        wick.Click("BtnManage");
        wick.Click("UIGuildManagePopup>BtnLeave");
        wick.Click("Yes");
        wick.WaitFor("You have left");
        wick.Click("OK");
        fern.WaitUntilItStands("BtnManage");
        fern.Save("guild-14-heir");
    }

    /// <summary>
    /// Saves the emblem but only types the notice. The window stays open, because LoseConnection is
    /// to press the button that saves it.
    /// </summary>
    private static void Manage(RunningGame fern)
    {
        fern.Click("TabInfo");
        fern.Click("BtnManage");
        fern.Click("BtnEmblem");
        fern.Click("UIGuildEmblemPopup>BtnOn");
        fern.Click("UIGuildEmblemPopup>BtnBack");
        fern.Click("UIGuildEmblemPopup>Slot");
        fern.Save("guild-14-emblem");
        fern.Click("UIGuildEmblemPopup>BtnSave");
        fern.Click("UIGuildManagePopup>Notice");
        fern.Type("oil");
    }

    /// <summary>The service stops while it is asked to keep the notice.</summary>
    private static void LoseConnection(RunningService service, RunningGame fern)
    {
        fern.WaitUntilItStands("UIGuildManagePopup>BtnSave");
        // Frozen before the click, the service cannot answer the request, so it is still under way
        // when the service stops. After the restart fern goes back to the start and enters the
        // world anew.
        service.Freeze();
        fern.Click("UIGuildManagePopup>BtnSave");
        service.Stop();
        fern.WaitUntilItStands("connection was lost");
        service.Start();
        fern.Click("BtnLeft");
        fern.Click("BtnStart");
        fern.Click("BtnEnter");
        fern.Click("Enter the world");
        fern.WaitFor("Stick");
    }

    /// <summary>
    /// Needs the world in front, without an open window, as it begins with a key.
    /// </summary>
    private static void OpenPage(RunningGame game)
    {
        game.Press("o");
        game.Click("Guilds");
        game.WaitUntilItStands("BtnBack");
    }
}
