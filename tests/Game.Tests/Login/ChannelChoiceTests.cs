using Game.Tests.World.Towns;

namespace Game.Tests.Login;

public sealed class ChannelChoiceTests : RoadHost
{
    [Fact]
    public void A_player_changes_to_another_channel_and_has_to_wait_before_the_next_change()
    {
        StartGame();
        GoOnUntil(() => OfflineLogin.IsInTown);
        var first = Global.GameManager.IngameSetting.ChannelUid;

        Global.UIManager.OpenUI<UIChannelSelectPopup>(false);
        Click("BtnRight");
        FramesUntil(() => Global.GameManager.IngameSetting.ChannelUid != first && OfflineLogin.IsInTown && !Scenes.FindComponent<UIChannelSelectPopup>());
        Assert.NotNull(OwnPlayer.Current);

        var popup = Global.UIManager.OpenUI<UIChannelSelectPopup>(false)!;
        FramesUntil(() => Offers("BtnRight"));
        Assert.False(popup.Transform.Find("Box/Buttons/BtnRight")!.Owner.GetComponent<Engine.UI.Button>()!.Interactable);
        Assert.Empty(Messages);
    }
}
