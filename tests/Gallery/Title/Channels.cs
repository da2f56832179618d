/*
 * Opens the channel popup with four made-up channels, one for each state that the list can show.
 */
using Gallery.Widgets;
using Game;
using OutGame;

namespace Gallery.Title;

[Exhibit("channels", "The channels of a zone: the own one, an open one, a busy one for those with a title, and a full one")]
internal static class Channels
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        Client.Read<TBL.Title.Loader>();
        Client.Read<TBL.ConstTable.Loader>();
        // Matches the first channel below, which makes it the player's own.
        Global.GameManager.IngameSetting.ChannelUid = 1;
        manager.OpenUI<UIChannelSelectPopup>(false)!.ShowChannels(
        [
            new ZoneChannelInfo { channelUid = 1, status = 3 },
            new ZoneChannelInfo { channelUid = 2, status = 3 },
            new ZoneChannelInfo { channelUid = 3, status = 2, need_title_id = TBL.Title.TitleTable.Map_.Keys.First() },
            new ZoneChannelInfo { channelUid = 4, status = 1 },
        ]);
    }
}
