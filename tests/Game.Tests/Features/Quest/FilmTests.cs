using System.Numerics;
using Game.Tests.Features.Map;
using Game.Tests.Ui;
using Game.Tests.World.Stage;
using TBL.PathInfoTable;

namespace Game.Tests.Features.Quest;

public sealed class FilmTests : MapHost
{
    [Fact]
    public void A_film_ends_the_walk_on_which_a_quest_leads()
    {
        var tracker = Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;
        tracker.QuestAction(tracker.questList[0]);
        Assert.True(Walk.IsAutoMove);
        var film = Global.StartRoutine(Main.Instance._PlayCutScene(CutScenePath.Map_[1001], false, null))!;
        Frames(2);
        Main.Instance.StopCutScene(0);
        FramesUntil(() => film.Done);
        Assert.False(Walk.IsAutoMove);
    }

    /// <summary>Who fells a boss while others still see it come has to read what the last film says.</summary>
    [Theory]
    [InlineData(300, typeof(UISkipScene))]
    [InlineData(540, typeof(UIBossAppear))]
    public void A_film_that_follows_too_soon_keeps_its_page(int frame, Type before)
    {
        CutSceneTimeline.GetCutSceneTimeline("CutScenes/Sexton")!.StartCutScene(2010, null);
        Frames(frame);
        Assert.IsType(before, Global.UIManager.GetCurScene());
        CutSceneTimeline.GetCutSceneTimeline("CutScenes/LastHour")!.StartCutScene(2010, null);
        Frames(120);
        Assert.IsType<UISkipScene>(Global.UIManager.GetCurScene());
        Main.Instance.StopCutScene(0);
        Frames(4);
        Assert.Equal((false, null, true), (CutSceneTimeline.IsInFilm, Global.UIManager.GetCurScene(), Global.UIManager.hud!.IsSeen));
    }

    /// <summary>The key asked whether to leave the game, and the film ran behind the question.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(50)]
    public void Escape_ends_the_film_of_a_boss_while_the_screen_is_still_dark(int frame)
    {
        Global.StartRoutine(CutSceneTimeline.DefaultCutScene(2013, OwnPlayer.Current!.Transform.Position, Quaternion.Identity, null));
        Frames(frame);
        Hand.Press(Key.Escape);
        Frames(90 - frame);
        Hand.Press(Key.Escape);
        Frames(2);
        Assert.Equal((false, null), (Global.UIManager.IsAsking, Global.UIManager.GetCurScene()));
    }

    /// <summary>Who lacks gold is asked whether to go to the shop, and may answer during a film. The film's page lay below the shop, and nothing closed it any more.</summary>
    [Theory]
    [InlineData(1001, 60)]
    [InlineData(2010, 400)]
    [InlineData(2013, 90)]
    [InlineData(2013, 190)]
    public void Who_goes_from_a_film_to_the_shop_comes_back_to_the_world(int film, int frame)
    {
        ShopUtility.ShowBuyCostPopup(eCostType.Gold);
        Films.Begin(film);
        Frames(frame);
        Click(Scenes.FindComponent<UIMsgPopupSimple>()!, "BtnRight");
        Main.Instance.StopCutScene(0);
        FramesUntil(static () => !CutSceneTimeline.IsInFilm);
        Frames(2);
        Assert.IsType<UIShopScene>(Global.UIManager.GetCurScene());
        Hand.Press(Key.Escape);
        Frames(60);
        Assert.Equal((null, true), (Global.UIManager.GetCurScene(), Global.UIManager.hud!.IsSeen));
    }

    /// <summary>The key ended the film below it, and had to be pressed once more.</summary>
    [Fact]
    public void Escape_closes_the_shop_over_the_film_of_a_boss()
    {
        ShopUtility.ShowBuyCostPopup(eCostType.Gold);
        Films.Begin(2013);
        Frames(90);
        Click(Scenes.FindComponent<UIMsgPopupSimple>()!, "BtnRight");
        Hand.Press(Key.Escape);
        Frames(30);
        Assert.IsType<UISkipScene>(Global.UIManager.GetCurScene());
    }
}
