using Play.Driver;

namespace Play.Walks;

/// <summary>Learns more of a skill, watches it, and chooses what the character uses by itself.</summary>
public sealed class SkillWalk
{
    private const string Own = "wick";

    [Fact]
    public void SkillsAreRaisedWatchedAndOrdered()
    {
        using var service = new RunningService("--level", "7");
        using var game = RunningGame.Begin(service, Own);
        OpenSkills(game);
        game.Save("skills-1-page");
        game.Click("BtnRaise");
        game.WaitUntilItStands("Skill points: 5");
        game.Save("skills-2-raised");
        game.Click("BtnLarger");
        game.Wait(seconds: 1.2);
        game.Save("skills-3-large");
        game.Press("Escape");
        game.Click("BtnSets");
        game.Click("BtnRemoveAll");
        game.Click("BtnRight");
        // Chosen twice, it takes the first free place.
        game.Click("Shield First");
        game.Click("Shield First");
        game.Click("BtnSave");
        game.WaitFor("Saved.");
        game.Save("skills-4-chosen");
        game.Close();
    }

    private static void OpenSkills(RunningGame game)
    {
        game.Press("k");
        game.WaitUntilItStands("BtnSets");
        game.Wait(seconds: 1);
    }
}
