/*
 * Brings a player into town and clicks through the channel popup twice, moving the time of his
 * last change in between so that nobody has to wait for it.
 */
using Game.Tests.World.Towns;

namespace Game.Tests.Login;

public sealed class ChannelChoiceTests : RoadHost
{
    [Fact]
    public void A_player_changes_to_another_channel_once_he_has_been_long_enough_in_his()
    {
        GoOnUntil(() => OfflineLogin.IsInTown);
        var ingame = Global.GameManager.IngameSetting;
        var first = ingame.ChannelUid;

        // A last change that lies ahead is too recent: the click must leave popup, town and button
        // as they were.
        ingame.LastChangeZoneChannelTime = NetworkDevice.Now.AddHours(1);
        var popup = Global.UIManager.OpenUI<UIChannelSelectPopup>(false);
        Click("BtnRight");
        Assert.True(popup && OfflineLogin.IsInTown && Offers("BtnRight"));

        ingame.LastChangeZoneChannelTime = NetworkDevice.Now.AddHours(-1);
        Click("BtnRight");
        FramesUntil(() => ingame.ChannelUid != first && OfflineLogin.IsInTown && !Offers("BtnRight"));
        Assert.NotNull(OwnPlayer.Current);
        Assert.Empty(Messages);
    }
}
