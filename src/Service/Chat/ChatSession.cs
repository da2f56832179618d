/*
 * Holds one player's seat in one chat channel and passes his lines to the others there. The
 * constructor only offers the session and makes its proxy; the seat joins ChatRooms when the
 * client registers its callback, and speaking is refused before that. Chat and InviteLink share
 * Tell and differ only in the callback they push to. Leave undoes both the seat and the offer.
 */
using Chat;
using DB.game.chat;

namespace Service;

/// <summary>A chat channel as one player in it sees it. Clients show their own lines themselves.</summary>
internal sealed class ChatSession : IServerOverride_, ISession
{
    private readonly ObjectPrxHelperBase _offered;
    /// <summary>
    /// Null until the client registers. Sessions enter ChatRooms only while registering, which is
    /// what listener._client! in Tell rests on.
    /// </summary>
    private IClientCallbackPrx? _client;

    public ChatSession(Player player, eChatType kind, ChannelUid channel)
    {
        (Player, Kind, Channel) = (player, kind, channel);
        _offered = player.OfferSession(this);
        Proxy = IServerPrxHelper.Cast(_offered)!;
    }

    private delegate void Push(
        IClientCallbackPrx client, eChatType kind, CharacterUid speaker, string name, eCharacterClassType classType, short level, string text);

    public Player Player { get; }

    public eChatType Kind { get; }

    public ChannelUid Channel { get; }

    public IServerPrx Proxy { get; }

    /// <summary>Who has left a guild hears it no more.</summary>
    public bool IsWelcome => Kind != eChatType.Guild || Player.Character.Guild.guild_info.guild_uid.Value == Channel.Value;

    public override void RegistClientCallbackAsync(IClientCallbackPrx room_client_callback, Delegate_RegistClientCallbackAsync__out__ return_action__, Current current__)
    {
        // Registering again only replaces the callback; a second Enter would list the session
        // twice, and each line would reach it twice.
        if (_client == null) Player.Service.Chat.Enter(this);
        Player.Enter(this);
        _client = room_client_callback;
        return_action__(eSERVER_ERROR.SUCCESS, "");
    }

    public override void Chat(string msg, Delegate_Chat__out__ return_action__, Current current__) =>
        Tell(msg, static (client, kind, speaker, name, classType, level, text) => client.OnChat(kind, speaker, name, classType, level, text), return_action__.Invoke);

    public override void InviteLink(string msg, Delegate_InviteLink__out__ return_action__, Current current__) =>
        Tell(msg, static (client, kind, speaker, name, classType, level, text) => client.OnInviteLink(kind, speaker, name, classType, level, text), return_action__.Invoke);

    public override void LeaveAsync(Delegate_LeaveAsync__out__ return_action__, Current current__)
    {
        Leave();
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    /// <summary>
    /// Called by the client's request and also by ChatRooms.Enter, when the same player opens his
    /// guild channel anew.
    /// </summary>
    public void Leave()
    {
        Player.Service.Chat.Leave(this);
        Player.Close(this, _offered);
    }

    protected override void Unwritten(string operation, Action answer, Current current) => Requests.Refuse(operation, answer, current);

    private void Tell(string msg, Push push, Action<eSERVER_ERROR, t_chat_use_count> answer) => Player.Do(deed =>
    {
        var speaker = Player.Character.Tables;
        Need(_client != null && IsWelcome, eSERVER_ERROR.FAILURE_IGNORE);
        // Guild lines have no limit and no wait: the client gets a fresh row that is stored
        // nowhere, while other kinds are counted by CountLine.
        var uses = Kind == eChatType.Guild ? new t_chat_use_count { character_uid = speaker.character_uid, chat_type = Kind } : deed.Mine.CountLine(Kind);
        var text = Player.Say(msg);
        // Say gives empty text for a blank line and for one that comes too fast, and both are
        // refused here.
        Need(text.Length > 0, eSERVER_ERROR.FAILURE_IGNORE);
        deed.Then(() =>
        {
            foreach (var listener in Player.Service.Chat.Listeners(this))
                push(listener._client!, Kind, speaker.character_uid, speaker.name, speaker.class_type, speaker.character.level, text);
        });
        return uses;
    }, answer);
}
