using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using TBL.PveChallengeTower;

namespace Game.Tests.Features.Challenge;

public sealed class TowerLobbyTests : UiHost
{
    [Fact]
    public void At_midnight_the_lobby_offers_the_climbs_of_the_new_day()
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
        var used = new t_reset_date { type = eResetDateType.PvePlayCount, id = (int)ePveType.ChallengeTower, count = 1, reset_date = NetworkDevice.Now.AddDays(1) };
        RecordHost.Player.reset_date_list.Add(used);
        var lobby = Manager.OpenUI<UIChallengeTowerLobbyScene>(false)!;
        var today = ReadAll();
        used.reset_date = NetworkDevice.Now;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.DateChanged);
        Assert.NotEqual(today, ReadAll());

        string ReadAll() => string.Join(' ', lobby.Owner.GetComponentsInChildren<TextGraphic>().Select(static text => text.Text));
    }

    [Fact]
    public void Whoever_goes_up_sees_before_everybody_who_may_wait_there()
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
        var lobby = Manager.OpenUI<UIChallengeTowerLobbyScene>(false)!;
        Frames(2);
        var monsters = RandomEntry.Array_.SelectMany(static entry => entry.MonsterID).Where(static id => id > 0).Distinct();
        Assert.Equal(monsters.Count(), lobby.Transform.FindBelow("Monsters")!.Owner.GetComponentsInChildren<Image>().Count);
    }
}
