/*
 * Listens to the lobby's chat callback and, for GuardianGradeUp messages alone, calls
 * GuardianAwakenManager.OpenPopupAwaken and adds the text it hands back as a system line.
 */
using OutGame;
using ZozivuVIR;

namespace Game;

internal sealed class GuardianPushes : FeaturePushes
{
    public override void HearLobby(ClientCallbackOverride_ lobby, bool on) => Pushes.Hear(on, ref lobby.OnChatFromServer_Callback__, OnNews);

    private static void OnNews(eChatType type, CharacterUid uid, string name, eCharacterClassType classType, short level, string text, Current _)
    {
        if (type != eChatType.GuardianGradeUp) return;
        GuardianAwakenManager.OpenPopupAwaken(uid, name, text, out var announcement);
        Global.ChatManager.AddSystemLine(announcement);
    }
}
