using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;

namespace Game.Tests.Features.Challenge;

/// <summary>Entries count by the day, also for who waits for the next one.</summary>
public sealed class NewDayTests : UiHost
{
    [Theory]
    [InlineData(nameof(UIChallengeModePage), eResetDateType.PvePlayCount, (int)ePveType.Velmarch)]
    [InlineData(nameof(UIVelmarchLobbyScene), eResetDateType.PvePlayCount, (int)ePveType.Velmarch)]
    [InlineData(nameof(UIChallengeTowerLobbyScene), eResetDateType.PvePlayCount, (int)ePveType.ChallengeTower)]
    [InlineData(nameof(UIPvpModeScene), eResetDateType.PvPPlayCount, (int)ePVPType.CrimsonBattle)]
    [InlineData(nameof(UIPvpHonorScene), eResetDateType.PvPPlayCount, (int)ePVPType.Honor)]
    public void At_midnight_an_open_page_offers_the_entries_of_the_new_day(string screen, eResetDateType type, int id)
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
        new SceneObject("Main").AddComponent<Main>();
        RecordHost.Player.character.level = 60;
        var midnight = NetworkDevice.Now.Date.AddDays(1);
        // What has just opened is marked the first time.
        Read();
        RecordHost.Player.reset_date_list.Add(new t_reset_date { type = type, id = id, count = 99, reset_date = midnight });
        var used = Read(closes: false);
        NetworkDevice.SetNow(midnight.AddSeconds(1));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.DateChanged);
        Frames(2);
        var shown = ReadAll();
        Assert.NotEqual(used, shown);
        Manager.MoveTopUI();
        Assert.Equal(Read(), shown);

        string Read(bool closes = true)
        {
            Assert.NotNull(Manager.OpenUIScene(screen));
            Frames(2);
            var texts = ReadAll();
            if (closes) Manager.MoveTopUI();
            return texts;
        }
    }

    private static string ReadAll() => string.Join(' ', Manager.GetCurScene()!.Owner.GetComponentsInChildren<TextGraphic>().Select(static text => text.Text));
}
