/*
 * Walks through the collections and then the creatures of one character, claiming rewards and
 * opening details on the way. The service is asked for the items and the tally beforehand, so
 * nothing has to be found or fought. Open leads from the world into either book, and the walk must
 * be back in the world before each use of it.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>What was found and beaten is looked up: things pay once each, are told of and tried on, and so do bosses, who also say where they live.</summary>
public sealed class BookWalk
{
    private const string Own = "wick";

    [Fact]
    public async Task FindsAndVictoriesPay()
    {
        using var service = new RunningService("--test", "--level", "8", "--quest", "109");
        using var game = RunningGame.Begin(service, Own);
        // The items are handed over before the book is opened, since the first click below already
        // expects a reward.
        foreach (var item in (int[])[1010112, 1010212, 1000301, 1000401, 1000501, 370001]) await service.Ask($"give/{Own}/{item}");

        Open(game, "Collections");
        // This first click pays a reward; the same click further down, once all is claimed, opens
        // the details instead.
        game.Click("Thing1");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.WaitFor("What One Arrives With");
        game.Save("books-0-collections");
        game.Click("BtnClaim");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.WaitFor("Complete");
        game.Click("BtnAll");
        game.WaitFor("Rewards");
        game.Save("books-1-claimed");
        game.Press("Escape");
        game.WaitFor("What One Arrives With");
        game.Click("Thing1");
        game.WaitFor("Needs level 1");
        game.Save("books-2-details");
        game.Click("Try on");
        game.WaitFor("Own things");
        game.Wait(1);
        game.Save("books-3-tried-on");
        game.Click("Own things");
        // The button is there only while something is tried on, so its going shows that the
        // character wears its own things again.
        game.WaitUntil(() => !game.Shows("Own things"));
        game.Click("Costumes");
        game.WaitFor("Harbour Festival");
        game.Click("Thing1");
        game.WaitFor("style points");
        game.Wait(1);
        game.Save("books-4-costume");
        game.Click("Style");
        game.WaitFor("Harbour Style");
        // Two steps back: the first leaves the style page for the costume, the second leaves the
        // costume.
        game.Press("Escape");
        game.WaitFor("Harbour Festival");
        game.Press("Escape");

        // Raises the count through the service, so that there are victories to claim for without a
        // fight.
        await service.Ask($"tally/{Own}/Monster_ID_Kill_Quantity/2004/12");
        Open(game, "Creatures");
        game.Save("books-5-creatures");
        // A boss not yet met comes first, to see that it gives only a notice.
        game.Click("The Inventory");
        game.WaitFor("not met this one yet");
        game.Press("Escape");
        game.Click("Old Pincer");
        game.WaitUntilItStands("BtnList");
        game.Wait(1);
        game.Save("books-6-boss");
        game.Click("BtnClaim");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.Click("BtnList");
        game.WaitFor("Rewards for victories");
        game.Save("books-7-steps");
        game.Press("Escape");
        game.Click("BtnGo");
        game.WaitFor("The Salt Flats");
        game.Close();
    }

    /// <summary>
    /// Waits for "Stick" before pressing the key, so it works only once the world is in view, and
    /// returns when the page's back button stands.
    /// </summary>
    private static void Open(RunningGame game, string door)
    {
        game.WaitFor("Stick");
        game.Press("o");
        game.Click(door);
        game.WaitUntilItStands("BtnBack");
    }
}
