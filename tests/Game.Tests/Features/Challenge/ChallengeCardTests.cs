/*
 * Checks when the mark for something new leaves the tower's card on the challenge page. Opening
 * the page is not enough, because a lobby may cover it at once; the card must have been in view.
 * The test reads the badge from whichever screen is current, so the page has to be on top whenever
 * IsTowerNew is asked.
 */
using Game.Tests.Features.Shop;

namespace Game.Tests.Features.Challenge;

public sealed class ChallengeCardTests : ShopHost
{
    /// <summary>Whoever comes home from an errand finds its lobby open, and behind it the cards.</summary>
    [Fact]
    public void A_new_challenge_is_new_until_somebody_has_seen_its_card()
    {
        Player.character.level = 15;
        Open("UIChallengeModePage");
        // No frame passes between the two screens, so nobody could have seen the cards yet.
        Open("UIDailyDungeonLobbyScene");
        Frames(30);
        Global.UIManager.CloseScene(true, true);
        Frames(30);
        // The badge shows now that the page is uncovered, and these frames count as seeing it; it
        // is gone at the next opening.
        Assert.True(IsTowerNew);
        Global.UIManager.CloseScene(true, true);
        Open("UIChallengeModePage");
        Frames(30);
        Assert.False(IsTowerNew);
    }

    /// <summary>
    /// Single makes the test fail if the current screen has no card named Tower, or several.
    /// </summary>
    private static bool IsTowerNew => Global.UIManager.GetCurScene()!.Owner.GetComponentsInChildren<ContentLock>()
        .Single(static door => door.Name == "Tower").Transform.Find("Picture/Badge")!.Owner.Active;

    private static void Open(string screen) => Assert.NotNull(Global.UIManager.OpenUIScene(screen));
}
