/*
 * Checks who gets the console and the log menu during play, and what remains of them afterwards.
 * Each test begins in town and switches the right on through gm_level of the player's NetPlayer or
 * through ConsoleManager.IsDeveloper. The managers react in the frames that follow, so the tests
 * let frames pass before they look.
 */
using Game.Tests.World;
using MultiGame;
using RTC.Core;
using RTC.UI;

namespace Game.Tests.Debug;

/// <summary>Who may use the developers' tools.</summary>
public sealed class DeveloperTests : PlayHost
{
    [Fact]
    public void Only_a_game_master_has_the_console_and_leaves_nothing_of_it_to_a_player()
    {
        Begin(eWorldType.Town, 1);
        Hold(Key.Grave, 2);
        Assert.False(Global.ConsoleManager.IsOpen());

        var peer = (NetPlayer)Player._peerInfo!;
        peer.gm_level = 1;
        Hold(Key.Grave, 2);
        Assert.True(Global.ConsoleManager.IsOpen());
        Global.LogManager.Show(true);
        Clock.TimeScale = 3;
        Frames(2);
        Assert.Equal((true, 3), (Global.LogManager.Setting.showMenuButton, Clock.TimeScale));

        // Nobody closes anything here: losing the level alone must shut the console, hide the menu
        // button and bring the time scale from 3 back to 1.
        peer.gm_level = 0;
        Frames(2);
        Assert.Equal((false, false, 1), (Global.ConsoleManager.IsOpen(), Global.LogManager.Setting.showMenuButton, Clock.TimeScale));

        // Whoever starts the program with the tools has them, but is no faster than the others.
        Global.ConsoleManager.IsDeveloper = true;
        Frames(2);
        // With IsDeveloper but no gm_level, a speed above 1 is refused and the clock stays at 1,
        // while slowing down to 0.5 is allowed.
        RTConsole.Instance.Execute("timescale 3");
        Assert.Equal(1, Clock.TimeScale);
        RTConsole.Instance.Execute("timescale 0.5");
        Assert.Equal(0.5f, Clock.TimeScale);
        // Puts the clock back to normal speed, so that half speed is not left behind.
        Clock.TimeScale = 1;
    }

    [Fact]
    public void The_console_tells_what_was_typed_into_the_chat_and_closes_by_escape_before_anything_below_it()
    {
        Begin(eWorldType.Town, 1);
        ((NetPlayer)Player._peerInfo!).gm_level = 1;
        Frames(2);
        // The command runs before the console is opened, so its entry must have been kept until
        // there is a window to show it.
        RTConsole.Instance.Execute("GMShow");
        Hold(Key.Grave, 2);
        Assert.Contains(Scenes.FindComponents<ThemedLogEntry>(), static entry => entry.Title == "=> GMShow");

        Hold(Key.Escape, 2);
        // Escape may close one thing at a time: the console goes, and no popup of the game opens
        // through the same key.
        Assert.Equal((false, false), (Global.ConsoleManager.IsOpen(), Global.UIManager.HasMsgPopup));
    }
}
