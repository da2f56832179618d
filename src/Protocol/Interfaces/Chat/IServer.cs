using DB.game.chat;
using Shared;

namespace Chat;

/// <summary>A chat channel.</summary>
[Interface(0x9969C453)]
interface IServer
{
    eSERVER_ERROR Chat(string msg, out t_chat_use_count outChatUseCount);

    /// <summary>The channel pushes to <paramref name="room_client_callback"/> from now on.</summary>
    eSERVER_ERROR RegistClientCallbackAsync(IClientCallback room_client_callback, out string outGuidForVoiceChat);

    eSERVER_ERROR InviteLink(string msg, out t_chat_use_count outChatUseCount);
    eSERVER_ERROR LeaveAsync();
}
