using DB.game;
using MultiGame;
using TBL.PveChallengeTower;
using TBL.PveDailyDungeon;

namespace Service;

// Battles that a player enters alone. Each gets a channel of its own.
internal sealed partial class LobbySession
{
    public override void CreateStoryDungeonChannel(int DungeonID, short level, Delegate_CreateStoryDungeonChannel__out__ return_action__, Current current__) =>
        Enter(Stage.OfDungeon(DungeonID, level) is { } stage ? stage with { IsStory = true } : null, return_action__.Invoke, player.Field?.Place);

    public override void CreateDailyDungeonChannelAsync(eDailyDungeonType type, int id, Delegate_CreateDailyDungeonChannelAsync__out__ return_action__, Current current__)
    {
        var play = Array.Find(DungeonPlayInfo.Array_, play => play.ID == id && play.DailyDungeonType == type);
        Enter(play == null ? null : new Stage(play.ScenePathID, play.MonsterLevel), (code, _, proxy) => return_action__(code, PCTables.Create(), proxy));
    }

    public override void CreateChallengeTowerChannelAsync(Delegate_CreateChallengeTowerChannelAsync__out__ return_action__, Current current__) =>
        Enter(Stage.OfMode(EntryInfo.Array_.FirstOrDefault()?.GameModeTableID ?? 0), (code, _, proxy) => return_action__(code, PCTables.Create(), proxy));

    public override void CreateVelmarchChannelAsync(short startFloor, Delegate_CreateVelmarchChannelAsync__out__ return_action__, Current current__) =>
        Enter(Stage.OfMode(TBL.PveVelmarch.BaseValue.Array_.FirstOrDefault()?.GameModeID ?? 0), (code, _, proxy) => return_action__(code, PCTables.Create(), proxy));

    public override void CreatePreviewChannelAsync(Delegate_CreatePreviewChannelAsync__out__ return_action__, Current current__) =>
        Enter(Stage.OfMode(eWorldType.Preview), (code, _, proxy) => return_action__(code, proxy));

    public override void CreateBattleTestChannelAsync(Delegate_CreateBattleTestChannelAsync__out__ return_action__, Current current__) =>
        Enter(Stage.OfMode(eWorldType.BattleTest), return_action__.Invoke);

    /// <param name="play">Makes the match that is played there.</param>
    private void Enter(Stage? stage, Action<eSERVER_ERROR, ChannelUid, ServerPrx> answer, Position? place = null, Func<FieldChannel, Match>? play = null)
    {
        if (stage == null)
        {
            answer(eSERVER_ERROR.FAILURE, 0, new ServerPrx());
            return;
        }
        var channel = Service.World.Open(stage, play);
        answer(eSERVER_ERROR.SUCCESS, channel.Uid, new FieldSession(player, channel, place ?? Service.World.Levels.Arrival(stage, 0)).Proxy);
    }
}
