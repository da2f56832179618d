using Game.Tests.World;

namespace Game.Tests.Features.Map;

public sealed class FallenTests : PlayHost
{
    private const int SaltFlats = 1101;

    [Fact]
    public void Who_lies_there_is_sent_nowhere_from_the_map()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        var map = Global.UIManager.OpenUI<UIExpandMap>(false)!;
        map.SetMapInfo(eWorldType.HuntingField, SaltFlats, -1, openFromMinimap: true);
        Assert.False(map.OnMapTouchCheckChaseInfo(default));
        Player.Battle.Die(-1);
        Frames(2);
        Assert.True(map.OnMapTouchCheckChaseInfo(default));
    }
}
