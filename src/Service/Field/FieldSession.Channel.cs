/*
 * Brings a player into the channel, carries his chat and dice to the others there, and lets him
 * leave. The session takes part once `LoadingCompletedAsync` has stored its `Client` and entered
 * the channel. Chat and dice skip the sender when they are pushed.
 */
using LevelDesign;
using MultiGame;

namespace Service;

internal sealed partial class FieldSession
{
    private const int DiceSides = 6;

    public override void GetMyNetPlayer(Delegate_GetMyNetPlayer__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, NetPlayer());

    public override void LoadingCompletedAsync(ClientCallbackPrx roomClientCallback, Delegate_LoadingCompletedAsync__out__ return_action__, Current current__)
    {
        // A stored client means that loading was completed before, so a repeated call gets the
        // owner and an empty list and enters nobody twice.
        if (Client != null)
        {
            return_action__(eSERVER_ERROR.ALREADY_SEND_LOADINGCOMPLETED, _channel.Owner, [], "", eChatType.Local, Service.Now);
            return;
        }
        if (roomClientCallback.IsNull) throw new InvalidOperationException("The client gave nobody to call back.");
        // The old field is left before this one takes its place in `_player.Field`; afterwards the
        // reference to the old one would be gone.
        _player.Field?.Leave();
        _player.Field = this;
        _player.Enter(this);
        if (Zone != null) _player.ZoneChannel = _channel.Uid;
        // This has to come before `Enter`, because `Tell` calls the `Client` of every member
        // without checking for null.
        Client = roomClientCallback;
        _channel.Enter(this);
        // Answered after entering, so that the owner is right even when the newcomer is the first
        // member and thus the owner himself.
        return_action__(eSERVER_ERROR.SUCCESS, _channel.Owner, _channel.Objects(), "", eChatType.Local, Service.Now);
        Hero.TellEvadePoints();
        SettleStakes();
        TellListings();
        if (_channel.HasMonsters) Hero.Protect(eConstValue.CHANNEL_ENTER_INVINCIBLE_TIME);
        // A client makes what is listed when it has loaded a scene. In one that stands already it makes what joins.
        if (_isJourney) _player.Do(deed => deed.Mine.Tally(eAchievementType.Entrance_GameMode_Count, 1, _channel.Stage.GameModeID, Zone?.ZoneID ?? 0));
        if (_channel.Stage.IsStory) Client.OnJoinList([.. _channel.Objects().Where(item => item.networkSceneID != SceneId)]);
        // Whoever is back among people has left his party.
        if (Zone != null) _player.Party?.Leave();
        if (_channel.Match != null) _player.Party?.CallBack();
        // Without a match nobody else is waited for.
        else _channel.Script.Raise<LDConditionAllMemberLoadingCompleted>();
    }

    public override void LeaveAsync(Delegate_LeaveAsync__out__ return_action__, Current current__)
    {
        Leave();
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void ChatAsync(bool toParty, string msg, Delegate_ChatAsync__out__ return_action__, Current current__)
    {
        // What is sent on is the text that `Say` returns. If that is empty nobody hears anything
        // and the answer is `FAILURE_IGNORE`.
        var (text, kind) = (_player.Say(msg), toParty ? eChatType.Party : eChatType.Local);
        if (text.Length > 0)
        {
            _channel.Tell(
                client => client.OnChat(kind, _channel.Uid, Tables.character_uid, Tables.name, Tables.class_type, Tables.character.level, text), except: this);
        }
        return_action__(text.Length > 0 ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.FAILURE_IGNORE);
    }

    public override void RandomDice(Delegate_RandomDice__out__ return_action__, Current current__)
    {
        // The upper bound of `Next` is exclusive, so the 1 added makes the range 1 to 6.
        var dice = (byte)Random.Shared.Next(1, DiceSides + 1);
        _channel.Tell(client => client.OnRandomDice(Tables.character_uid, Tables.name, dice), except: this);
        return_action__(eSERVER_ERROR.SUCCESS, dice);
    }
}
