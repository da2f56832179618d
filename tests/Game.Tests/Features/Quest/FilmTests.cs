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
}
