/*
 * Holds two tests that open the settings from the world: one changes the graphics and looks into
 * the preferences file after a restart, the other changes the language and signs in again. Each
 * has its own game, so neither sees the options of the other.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Changes options, which stay so after the next start.</summary>
public sealed class OptionsWalk
{
    private const string Own = "wick";

    [Fact]
    public void OptionsStay()
    {
        using var game = new RunningGame();
        game.BeginAs(Own);
        OpenOptions(game);
        game.Save("options-1-graphics");
        game.Click("Fast");
        game.Wait(seconds: 0.5);
        game.Save("options-2-fast");
        foreach (var tab in new[] { "Sound", "Game", "Account" })
        {
            // Each tab is only looked at; the one option changed here is the graphics quality.
            game.Click(tab);
            game.Wait(seconds: 0.3);
            game.Save("options-3-" + tab.ToLowerInvariant());
        }
        game.Press("Escape");
        game.WaitFor("Stick");
        game.Save("options-4-world");
        game.StartAgain();
        game.WaitFor("BtnStart");
        // The file is read after the restart, so a start that put the old value back would be
        // noticed, too. Fast is stored with a frame rate of 0.
        Assert.Contains("\"GraphicsQuality_FrameRate\": 0", File.ReadAllText(Path.Combine(game.DataFolder, "preferences.json")));
        game.Close();
    }

    [Fact]
    public void TheGameGoesOnInAnotherLanguage()
    {
        using var game = new RunningGame();
        game.BeginAs(Own);
        OpenOptions(game);
        game.Click("Account");
        game.Click("Choice");
        game.Click("한국어");
        game.Click("BtnRight");
        // The change of language leads back to the title. From here on controls are found by their
        // names, which do not depend on the language.
        game.Click("BtnStart");
        game.WaitFor("BtnEnter");
        game.Save("options-5-korean");
        game.Close();
    }

    private static void OpenOptions(RunningGame game)
    {
        game.Press("o");
        game.Click("Settings");
        game.WaitUntilItStands("Quality");
    }
}
