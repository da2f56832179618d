using Game.Tests.World;
using MultiGame;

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

        peer.gm_level = 0;
        Frames(2);
        Assert.Equal((false, false, 1), (Global.ConsoleManager.IsOpen(), Global.LogManager.Setting.showMenuButton, Clock.TimeScale));
    }
}
