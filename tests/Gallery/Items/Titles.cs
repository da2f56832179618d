/*
 * Gives the player three titles and opens the popup at its title tab.
 */
using DB;
using DB.game;
using Gallery.Widgets;
using Game;

namespace Gallery.Items;

[Exhibit("titles", "The titles of a character, one of them worn")]
internal static class Titles
{
    public static void Build(Stage stage)
    {
        Client.Start(stage);
        Client.Read<TBL.Title.Loader>();
        var player = RecordHost.Player;
        // The arrays run in step: title 2, the worn one, gets no expiry here, title 3 ends in five
        // hours, and title 4 at midnight three days on.
        var held = new t_title();
        (held.title_id[0], held.title_id[1], held.expire_date[1], held.title_id[2], held.expire_date[2]) = (2, 3, NetworkDevice.Now.AddHours(5), 4, NetworkDevice.Now.Date.AddDays(3));
        (player.title, player.character.title_id) = ([held], 2);
        Global.UIManager.OpenUI<UICharacterStatInfoPopup>(false)!.SetTab(UICharacterStatInfoPopup.CharacterInfoTabType.Title);
    }
}
