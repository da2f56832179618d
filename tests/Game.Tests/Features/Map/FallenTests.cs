/*
 * Checks that a touch on the map of a hunting field is let through while the player lives, and is
 * stopped with a message once he has died.
 */
using Game.Tests.World;

namespace Game.Tests.Features.Map;

public sealed class FallenTests : PlayHost
{
    private const int SaltFlats = 1101;

    [Fact]
    public void Who_lies_there_is_sent_nowhere_from_the_map_and_told_why()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        var map = Global.UIManager.OpenUI<UIExpandMap>(false)!;
        map.SetMapInfo(eWorldType.HuntingField, SaltFlats, -1, openFromMinimap: true);
        Assert.False(map.OnMapTouchCheckChaseInfo(default));
        Player.Battle.Die(-1);
        Frames(2);
        // Death alone opens no message, so the one found below comes from the touch.
        Assert.False(Global.UIManager.HasMsgPopup);
        Assert.True(map.OnMapTouchCheckChaseInfo(default));
        Assert.True(Global.UIManager.HasMsgPopup, "The map covers the answer.");
    }
}
