/*
 * Passes what a chat channel calls back with on to the chat manager. Ordinary lines and invitation
 * links take the same road, OnChannelChat, and differ there by the normalText flag alone: true for
 * a line, false for a link.
 */
using Chat;
using ZozivuVIR;

namespace Game;

/// <summary>Hears a chat channel.</summary>
public sealed class ChatCallback(ChatManager manager) : IClientCallbackOverride_
{
    public override void OnChat(
        eChatType chatType, CharacterUid character_uid, string name, eCharacterClassType classType, short character_level, string msg, Current current__) =>
        manager.OnChannelChat(chatType, character_uid, name, classType, character_level, msg, normalText: true);

    public override void OnInviteLink(
        eChatType chatType, CharacterUid character_uid, string name, eCharacterClassType classType, short character_level, string msg, Current current__) =>
        manager.OnChannelChat(chatType, character_uid, name, classType, character_level, msg, normalText: false);
}
