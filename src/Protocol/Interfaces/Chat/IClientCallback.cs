/*
 * Carries what is said in a chat channel to a member, who gets it after handing this callback to
 * RegistClientCallbackAsync of IServer. Both messages are one-way and return nothing, so the
 * channel gets no result from them.
 */
namespace Chat;

/// <summary>What a chat channel tells its members.</summary>
[Interface(0x5C0896CA)]
interface IClientCallback
{
    [OneWay]
    void OnChat(eChatType chatType, CharacterUid character_uid, string name, eCharacterClassType classType, short character_level,
        string msg);
    [OneWay]
    void OnInviteLink(eChatType chatType, CharacterUid character_uid, string name, eCharacterClassType classType, short character_level,
        string msg);
}
