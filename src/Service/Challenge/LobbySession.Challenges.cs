/*
 * Takes the client's requests to start the three solo challenges. Each handler asks Entries
 * whether the character may go in, turns the chosen table row into a Stage, and passes it to Enter
 * with a factory for the match that runs the channel. A refused check passes null as the stage.
 */
using DB.game;
using MultiGame;
using TBL.PveChallengeTower;
using TBL.PveDailyDungeon;

namespace Service;

// Challenges that one plays alone. Entries are counted when they begin.
internal sealed partial class LobbySession
{
    public override void CreateDailyDungeonChannelAsync(eDailyDungeonType type, int id, Delegate_CreateDailyDungeonChannelAsync__out__ return_action__, Current current__)
    {
        // ID and type must both match, so an id sent with the wrong type finds no row and ends as
        // a null stage.
        var play = Array.Find(DungeonPlayInfo.Array_, play => play.ID == id && play.DailyDungeonType == type);
        var stage = play != null && Entries.MayVisit(player.Character.Tables, play, Service.Now)
            ? new Stage(play.ScenePathID, play.MonsterLevel, GameModeID: BaseValue.Array_[0].GameModeID) : null;
        // Without a row the stage is null as well, so play! relies on Enter not calling the
        // factory when there is no stage.
        Enter(stage, (code, _, proxy) => return_action__(code, PCTables.Create(), proxy), play: channel => new DailyDungeonMatch(channel, play!));
    }

    public override void CreateChallengeTowerChannelAsync(Delegate_CreateChallengeTowerChannelAsync__out__ return_action__, Current current__) =>
        Enter(Entries.MayEnterTower(player.Character.Tables) ? Stage.OfMode(EntryInfo.Array_.FirstOrDefault()?.GameModeTableID ?? 0) : null,
            (code, _, proxy) => return_action__(code, PCTables.Create(), proxy), play: static channel => new TowerMatch(channel));

    /// <summary>
    /// The floor that MayClimb has checked is the one the match starts on.
    /// </summary>
    public override void CreateVelmarchChannelAsync(short startFloor, Delegate_CreateVelmarchChannelAsync__out__ return_action__, Current current__) =>
        Enter(Entries.MayClimb(player.Character.Tables, startFloor, Service.Now) ? Stage.OfMode(TBL.PveVelmarch.BaseValue.Array_[0].GameModeID) : null,
            (code, _, proxy) => return_action__(code, PCTables.Create(), proxy), play: channel => new VelmarchMatch(channel, startFloor));
}
