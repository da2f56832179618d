/*
 * Checks three decisions of IngameSetting: whether a timed game mode is open, whether a weekly
 * window makes enchanting easier, and which screens open again after a battle. Rows go straight
 * into its list or into the item table before it is asked. The answers depend on
 * NetworkDevice.Now, so the constructor sets that clock before a test reads it.
 */
using DB.account;
using Protocol.Tests.Tables;
using TBL.ItemTable;

namespace Game.Tests.Frame;

public class IngameSettingTests
{
    private readonly IngameSetting _ingame = new();

    public IngameSettingTests() => NetworkDevice.SetNow(DateTime.UtcNow);

    [Theory]
    [InlineData(true, -1, 1, true, 0, 24)]
    [InlineData(true, -1, 1, true, -1, 24, 0, 24)]
    [InlineData(false, -1, 1, true, -1, 24)]
    [InlineData(false, -1, 1, true, 0, 0)]
    [InlineData(false, -1, 1, false, 0, 24)]
    [InlineData(false, 1, 2, true, 0, 24)]
    [InlineData(false, -2, -1, true, 0, 24)]
    public void A_timed_mode_is_open_on_its_days_within_its_hours(bool open, int firstDay, int lastDay, bool active, params int[] hours)
    {
        // The hours alternate between start and end: -1, 24, 0, 24 gives starts [-1, 0] and ends
        // [24, 24]. A pair that starts at -1 opens nothing, but a later pair still can.
        _ingame.GameModeActivate.Add(new t_game_mode
        {
            game_mode_id = 5,
            is_active = active,
            start_date = NetworkDevice.Now.AddDays(firstDay),
            end_date = NetworkDevice.Now.AddDays(lastDay),
            start_hours = [.. hours.Where((_, index) => index % 2 == 0).Select(hour => (short)hour)],
            end_hours = [.. hours.Where((_, index) => index % 2 == 1).Select(hour => (short)hour)],
        });
        Assert.Equal(open, _ingame.IsGameModeActivate(5));
        Assert.False(_ingame.IsGameModeActivate(6));
    }

    [Theory]
    [InlineData(true, 0, "00:00:00", "1.00:00:00")]
    [InlineData(false, 0, "00:00:00", "00:00:00")]
    [InlineData(false, 1, "00:00:00", "1.00:00:00")]
    public void Enchanting_is_easier_within_the_weeks_windows(bool expected, int daysFromNow, string start, string end)
    {
        // DayOfWeek counts Sunday as 0 and eDayOfWeek is one higher, so Sunday becomes 1.
        var day = (eDayOfWeek)((int)NetworkDevice.Now.AddDays(daysFromNow).DayOfWeek + 1);
        // The None entry spans a whole day and must not match, or the empty window from 00:00 to
        // 00:00 would come out true.
        Rows.Set<EnchantProbUpItem>($"ID=1 SpecialProbUpDay=None|{day} StartTime=00:00:00|{start} EndTime=1.00:00:00|{end}");
        Assert.Equal(expected, _ingame.IsForgeEnchantProbUpEventTime(false));
    }

    [Fact]
    public void The_lobby_of_a_battle_opens_again_unless_another_screen_waits()
    {
        _ingame.WorldType = eWorldType.Velmarch;
        _ingame.SaveRecentUIData();
        Assert.Equal(["UIChallengeModePage", "UIVelmarchLobbyScene"], _ingame.OpenUISceneList.Select(screen => screen.TypeName));

        _ingame.WorldType = eWorldType.Preview;
        _ingame.SaveRecentUIData();
        // Two screens still wait from the first battle, so Preview adds none, though it does
        // become the recent world.
        Assert.Equal((2, eWorldType.Preview), (_ingame.OpenUISceneList.Count, _ingame.RecentWorldType));

        // The connection was lost on the way out, and another character comes in.
        _ingame.Initialize();
        Assert.Empty(_ingame.OpenUISceneList);
    }
}
