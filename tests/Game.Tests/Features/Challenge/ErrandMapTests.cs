/*
 * Plays the whole way from signing in to an errand and checks what the map's side panel says
 * before and after the errand begins. DailyDungeonManager is static and still holds the errand
 * before, so the test fills it with a finished one first. The panel must then tell of the errand
 * chosen last, and must show its count only from the manager's new data.
 */
using Engine.UI;
using Game.Tests.Frame;
using TBL.PveDailyDungeon;
using UIExtension;

namespace Game.Tests.Features.Challenge;

public sealed class ErrandMapTests : ProgramHost
{
    public ErrandMapTests() : base("--level", "30") { }

    /// <summary>One looks around in a new place, and the errand begins only when its greeting is over.</summary>
    [Fact]
    public void The_map_tells_of_the_errand_that_one_has_come_for()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        // The last and the first row are used as the old and the new errand, so that their titles
        // can be told apart.
        var (last, next) = (DungeonPlayInfo.Array_[^1], DungeonPlayInfo.Array_[0]);
        DailyDungeonManager.Set(10, DailyDungeonTotalInfo.Map_[last.DailyDungeonType], last, NetworkDevice.Now.AddHours(-1), NetworkDevice.Now);
        DailyDungeonManager.SetObjCurCount(10);
        DailyDungeonManager.SetSelectDungeonId(next.ID);
        var town = Level.Instance;
        Assert.NotNull(Await(Main.Instance.RequestMatchAsync(eWorldType.DailyDungeon, false, next.ID, -1, false, -1)));
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.DailyDungeon, next.ID, 0, 0);
        // The old level turns false once it is destroyed; together with the transition and loading
        // checks this tells that the new place stands.
        FramesUntil(() => !town && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
        Global.GameManager.IngameSetting.World.OpenMap();
        Frames(2);
        var side = Scenes.FindComponent<UIDailyDungeonMapInfo>()!;
        // Reads the panel anew at each call, since its texts change when the errand begins.
        string[] Shown() => [.. side.Owner.GetComponentsInChildren<TextGraphic>().Select(static text => text.Text)];
        Assert.Contains(TextExtension.GetText(next.Title, next.NeedLevel), Shown());
        // The count 10/10 belongs to the errand before, and the map is open while the new one has
        // not begun.
        Assert.DoesNotContain("10/10", Shown());

        // Fresh data with a count of 0 marks the beginning; the 10 set above would not pass.
        FramesUntil(static () => DailyDungeonManager.InfoData is not null && DailyDungeonManager.ObjCurCount == 0);
        Frames(2);
        Assert.Contains($"0/{DailyDungeonManager.ObjMaxCount}", Shown());
        AssertNothingWentWrong();
    }
}
