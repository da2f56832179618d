/*
 * Checks that an errand's price is judged when the player answers, not when the question appears.
 * The test sets the clock, opens the lobby, asks to enter, moves the clock while the question is
 * open and then presses the pay button.
 */
using DB.game;
using Game.Tests.Features.Shop;
using Shared;

namespace Game.Tests.Features.Challenge;

public sealed class ErrandLobbyTests : ShopHost
{
    /// <summary>At midnight the day's entries come back by themselves.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void Nobody_pays_for_entries_that_he_has_again_by_his_answer(int minutes, int paid)
    {
        var evening = new DateTime(2031, 5, 14, 23, 59, 0);
        NetworkDevice.SetNow(evening);
        // A count of 99 stands for used-up entries, and it is valid until midnight, one minute
        // after the evening set above.
        Player.reset_date_list.Add(new t_reset_date { type = eResetDateType.PvePlayCount, id = (int)ePveType.DailyDungeon, count = 99, reset_date = evening.Date.AddDays(1) });
        var lobby = Global.UIManager.OpenUI<UIDailyDungeonLobbyScene>(true)!;
        Frames(5);
        lobby.OnEnterDailyDungeon();
        Frames(5);
        // With 0 minutes one entry is bought; with 1 minute it is midnight, the count has lapsed
        // and nothing may be bought.
        NetworkDevice.SetNow(evening.AddMinutes(minutes));
        Press(Scenes.FindComponent<UIMsgPopupWithCost>()!, "BtnPay");
        Frames(5);
        Assert.Equal(paid, Counter.ErrandsBought);
    }
}
