using Game.Tests.Features.Map;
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
    [Fact]
    public void A_film_that_follows_too_soon_keeps_its_page()
    {
        CutSceneTimeline.GetCutSceneTimeline("CutScenes/Sexton")!.StartCutScene(2010, null);
        Frames(540);
        Assert.IsType<UIBossAppear>(Global.UIManager.GetCurScene());
        CutSceneTimeline.GetCutSceneTimeline("CutScenes/LastHour")!.StartCutScene(2010, null);
        Frames(120);
        Assert.IsType<UISkipScene>(Global.UIManager.GetCurScene());
        Main.Instance.StopCutScene(0);
        Frames(4);
        Assert.Equal((false, null), (CutSceneTimeline.IsInFilm, Global.UIManager.GetCurScene()));
    }
}
