/*
 * Checks that the refresh button of the server list is barred right after a click and free again
 * 240 frames later.
 */
namespace Game.Tests.Login;

/// <summary>Whoever plays for the first time chooses a server.</summary>
public sealed class ServerChoiceTests : RoadHost
{
    [Fact]
    public void The_list_can_be_refreshed_again_after_some_seconds()
    {
        GoOnUntil(() => Global.UIManager.GetUI<UIServerSelectPopup>() && Offers("BtnRefresh"));
        Click("BtnRefresh");
        var refresh = FindButton("BtnRefresh")!;
        Assert.False(refresh.Interactable);
        Frames(240);
        Assert.True(refresh.Interactable);
    }
}
