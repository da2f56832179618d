using Game.Tests.World;
using MultiGame;
using Shared;

namespace Game.Tests.Features.Challenge;

public sealed class ErrandResultTests : PlayHost
{
    /// <summary>A moment after a death the page offers to get up, where one can; that closes all other screens.</summary>
    [Fact]
    public void The_result_stays_open_for_who_has_fallen()
    {
        Begin(eWorldType.DailyDungeon, 0);
        Global.UIManager.OpenHUD<UIDailyDungeonHUD>();
        var page = (UIDailyDungeonHUD)Global.UIManager.hud!;
        page.Init();
        page.RewardResult(new PVEDailyDungeonGameEnd { result = eGameResult.GameResult_Lose, RewardInfoList = [] });
        FramesUntil(() => Global.UIManager.GetCurScene() is UIDailyDungeonResultPage);
        page.SetActiveReviveWidget(true);
        Frames(60);
        Assert.IsType<UIDailyDungeonResultPage>(Global.UIManager.GetCurScene());
    }
}
