/*
 * Connects the lobby's two mail callbacks to DataManager, or disconnects them when told so. A full
 * list replaces the stored letters silently, while a partial change is merged and may tell of a
 * failed reward.
 */
using DB.game.mail;
using OutGame;
using ZozivuVIR;

namespace Game;

internal sealed class MailPushes : FeaturePushes
{
    public override void HearLobby(ClientCallbackOverride_ lobby, bool on)
    {
        Pushes.Hear(on, ref lobby.InitMailTables_Callback__, OnMail);
        Pushes.Hear(on, ref lobby.UpdateMailTables_Callback__, OnMailChanged);
    }

    private static void OnMail(MailTables mail, Current _) => Global.DataManager.SetMailTables(mail);

    private static void OnMailChanged(bool isRefresh, MailTables mail, Current _)
    {
        if (isRefresh) Global.DataManager.SetMailTables(mail);
        else Global.DataManager.UpdateMailTables(mail, showRewardFailMsg: true);
    }
}
