/*
 * Leads a newcomer from the welcome to the first quest and its talk, then opens the world map and
 * goes down it from the world to a chapter and on to a single zone, where BtnGo has to appear.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class LessonWalk
{
    [Fact]
    public void ANewcomerIsLedToTheFirstQuestAndLooksAtTheWorld()
    {
        using var game = RunningGame.ForNewcomer();
        game.BeginAs("wick");
        game.WaitFor("The harbour has packed");
        game.Save("lesson-welcome");
        game.Click("BtnOk");
        game.WaitFor("Where to go");
        game.Save("lesson-first");
        // The counter opens the list in which the quest can be clicked.
        game.Click("Quests>Count");
        game.Click("Talk to Maud Tallow");
        game.WaitFor("You have just come off the boat");
        game.Click("BtnSkip");

        game.Click("BtnWorld");
        game.WaitFor("Upper Town");
        game.Save("map-world");
        game.Click("The Salt Coast");
        game.WaitFor("Bell Rock");
        game.Save("map-chapter");
        game.Click("The Salt Flats");
        game.WaitFor("BtnGo");
        game.Close();
    }
}
