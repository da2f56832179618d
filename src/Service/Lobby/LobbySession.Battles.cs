/*
 * Opens a channel for one player and answers with the proxy of his new session in it. The three
 * operations only work out which stage is meant and leave the rest to Enter, which opens the
 * channel, chooses where the player stands and answers. A null stage is how each of them has Enter
 * refuse.
 */
using MultiGame;

namespace Service;

// Battles that a player enters alone. Each gets a channel of its own.
internal sealed partial class LobbySession
{
    /// <summary>
    /// His place in the field he is in now goes along, so the story begins there; without a field
    /// Enter takes the arrival point of the stage.
    /// </summary>
    public override void CreateStoryDungeonChannel(int DungeonID, short level, Delegate_CreateStoryDungeonChannel__out__ return_action__, Current current__) =>
        Enter(Stage.OfDungeon(DungeonID, level) is { } stage ? stage with { IsStory = true } : null, return_action__.Invoke, player.Field?.Place);

    public override void CreatePreviewChannelAsync(Delegate_CreatePreviewChannelAsync__out__ return_action__, Current current__) =>
        Enter(Stage.OfMode(eWorldType.Preview), (code, _, proxy) => return_action__(code, proxy));

    /// <summary>
    /// Who is no game master gets a null stage, and so FAILURE.
    /// </summary>
    public override void CreateBattleTestChannelAsync(Delegate_CreateBattleTestChannelAsync__out__ return_action__, Current current__) =>
        Enter(player.IsGameMaster ? Stage.OfMode(eWorldType.BattleTest) : null, return_action__.Invoke);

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
