using Play.Driver;

namespace Play.Walks;

/// <summary>Amid the story, led by the list of quests alone: through a portal into Noonrain, a talk, a reward, and on to the next hunt.</summary>
public sealed class StoryWalk
{
    private const string Own = "wick";
    private const int SideDoor = 112, GoToNoonrain = 1121, TalkToLinnet = 1122, HuntBrollyCrabs = 1131;

    [Fact]
    public void FromTheCinderpinesIntoNoonrain()
    {
        using var service = new RunningService("--test", "--quest", $"{SideDoor}");
        using var game = RunningGame.Begin(service, Own);
        Assert.Equal(GoToNoonrain, game.PlaceInStory?.Task);

        game.FollowStoryTo(TalkToLinnet);
        game.Save("story-1-noonrain");
        game.FollowStoryTo(HuntBrollyCrabs);
        game.Save("story-2-next-quest");
        game.FollowStoryUntil(static place => place.Done > 0);
        game.Save("story-3-hunt");
        game.Close();
    }
}
