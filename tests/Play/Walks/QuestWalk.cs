using Play.Driver;

namespace Play.Walks;

/// <summary>The story's beginning, led by the list of quests alone: a talk, a hunt, a look into the bag, a reward, and a lamp.</summary>
public sealed class QuestWalk
{
    private const string Own = "wick", NextStep = "q";

    [Fact]
    public void ANewcomerFollowsTheFirstQuestToItsEndAndTheNextOneToItsLamp()
    {
        using var game = new RunningGame();
        game.BeginAs(Own);
        game.WaitFor("Talk to Maud Tallow");
        game.Press(NextStep);
        game.WaitUntil(() => game.Shows("Continue"));
        game.Save("quest-1-talk");
        Listen(game);

        HandIn(game);

        game.WaitFor("Chase Tide Crabs");
        game.Press(NextStep);
        game.WaitFor("to strike");
        // Blows lead on past whoever has fallen, and the next crab stands elsewhere.
        game.WaitUntil(() =>
        {
            game.GoUpTo(Own, "Tide Crab");
            game.Press("space");
            return game.Shows("Done");
        });
        game.Save("quest-2-hunt");
        HandIn(game);

        game.WaitFor("Look into your bag");
        game.Press(NextStep);
        game.WaitUntil(() => game.Shows("Done"));
        CloseScreens(game);
        game.Press(NextStep);
        game.WaitUntilItStands("BtnOk");
        game.Save("quest-3-reward");
        game.Click("BtnOk");
        game.WaitFor("Continue");
        Listen(game);

        // The reward brings the second level. In the fields, what that opens waits in the list of notices.
        game.Press("n");
        game.Click("Now open: Skills");
        game.WaitUntilItStands("To the skills");
        game.Press("Escape");
        game.WaitUntil(() => !game.Shows("To the skills"));
        game.Press("n");

        game.Press(NextStep);
        HandIn(game);
        game.WaitFor("Follow the footprints");
        game.Save("quest-4-lamp");
        game.Close();
    }

    private static void Listen(RunningGame game) => game.WaitUntil(() =>
    {
        game.Press("space");
        return game.Shows("Stick");
    });

    private static void HandIn(RunningGame game)
    {
        game.WaitUntil(() => game.Shows("Done"));
        game.Press(NextStep);
    }

    /// <summary>The bag lies beside the world or over it.</summary>
    private static void CloseScreens(RunningGame game)
    {
        if (!game.Shows("BtnClose")) return;
        game.Press("Escape");
        game.WaitUntil(() => game.Shows("Stick"));
    }
}
