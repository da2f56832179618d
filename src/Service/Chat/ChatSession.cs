using Chat;
using DB.game.chat;

namespace Service;

/// <summary>A chat channel as one player in it sees it. Clients show their own lines themselves.</summary>
internal sealed class ChatSession : IServerOverride_, ISession
{
    private readonly ObjectPrxHelperBase _offered;
    private readonly t_chat_use_count _uses;
    private IClientCallbackPrx? _client;

    public ChatSession(Player player, eChatType kind, ChannelUid channel)
    {
        (Player, Kind, Channel) = (player, kind, channel);
        _uses = new t_chat_use_count { character_uid = player.Character.Uid, chat_type = kind };
        _offered = player.OfferSession(this);
        Proxy = IServerPrxHelper.Cast(_offered)!;
    }

    private delegate void Push(
        IClientCallbackPrx client, eChatType kind, CharacterUid speaker, string name, eCharacterClassType classType, short level, string text);

    public Player Player { get; }

    public eChatType Kind { get; }

    public ChannelUid Channel { get; }

    public IServerPrx Proxy { get; }

    public override void RegistClientCallbackAsync(IClientCallbackPrx room_client_callback, Delegate_RegistClientCallbackAsync__out__ return_action__, Current current__)
    {
        if (_client == null) Player.Service.Chat.Enter(this);
        Player.Enter(this);
        _client = room_client_callback;
        return_action__(eSERVER_ERROR.SUCCESS, "");
    }

    public override void Chat(string msg, Delegate_Chat__out__ return_action__, Current current__) =>
        return_action__(Tell(msg, static (client, kind, speaker, name, classType, level, text) =>
            client.OnChat(kind, speaker, name, classType, level, text)), _uses.Sent());

    public override void InviteLink(string msg, Delegate_InviteLink__out__ return_action__, Current current__) =>
        return_action__(Tell(msg, static (client, kind, speaker, name, classType, level, text) =>
            client.OnInviteLink(kind, speaker, name, classType, level, text)), _uses.Sent());

    public override void LeaveAsync(Delegate_LeaveAsync__out__ return_action__, Current current__)
    {
        Leave();
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public void Leave()
    {
        Player.Service.Chat.Leave(this);
        Player.Close(this, _offered);
    }

    protected override void Unwritten(string operation, Action answer, Current current) => Requests.Refuse(operation, answer, current);

    private eSERVER_ERROR Tell(string msg, Push push)
    {
        var (text, speaker) = (ChatRooms.Trim(msg), Player.Character.Tables);
        if (text.Length == 0 || _client == null) return eSERVER_ERROR.FAILURE_IGNORE;
        _uses.count++;
        _uses.recent_send_date = Player.Service.Now;
        foreach (var listener in Player.Service.Chat.Listeners(this))
            push(listener._client!, Kind, speaker.character_uid, speaker.name, speaker.class_type, speaker.character.level, text);
        return eSERVER_ERROR.SUCCESS;
    }
}
