using Chat;
using DB.game.chat;

namespace Service;

/// <summary>A chat channel as one player in it sees it.</summary>
internal sealed class ChatSession : IServerOverride_
{
    private readonly ObjectPrxHelperBase _offered;
    private readonly t_chat_use_count _uses;
    private IClientCallbackPrx? _client;

    public ChatSession(Player player, ChannelUid channel)
    {
        (Player, Channel) = (player, channel);
        _uses = new t_chat_use_count { character_uid = player.Character.Uid, chat_type = eChatType.Public };
        _offered = player.Offer(this);
        Proxy = IServerPrxHelper.Cast(_offered)!;
    }

    public Player Player { get; }

    public ChannelUid Channel { get; }

    public IServerPrx Proxy { get; }

    public override void RegistClientCallbackAsync(IClientCallbackPrx room_client_callback, Delegate_RegistClientCallbackAsync__out__ return_action__, Current current__)
    {
        if (_client == null) Player.Service.Chat.Enter(this);
        _client = room_client_callback;
        return_action__(eSERVER_ERROR.SUCCESS, "");
    }

    public override void Chat(string msg, Delegate_Chat__out__ return_action__, Current current__)
    {
        var (text, speaker) = (ChatRooms.Trim(msg), Player.Character.Tables);
        if (text.Length == 0 || _client == null)
        {
            return_action__(eSERVER_ERROR.FAILURE_IGNORE, _uses.Sent());
            return;
        }
        _uses.count++;
        _uses.recent_send_date = DateTime.UtcNow;
        foreach (var member in Player.Service.Chat.In(Channel))
            member._client!.OnChat(eChatType.Public, speaker.character_uid, speaker.name, speaker.class_type, speaker.character.level, text);
        return_action__(eSERVER_ERROR.SUCCESS, _uses.Sent());
    }

    public override void LeaveAsync(Delegate_LeaveAsync__out__ return_action__, Current current__)
    {
        Leave();
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public void Leave()
    {
        Player.Service.Chat.Leave(this);
        Player.Withdraw(_offered);
    }

    protected override void Unwritten(string operation, Action answer, Current current) => Requests.Refuse(operation, answer);
}
