/*
 * Takes the lobby's guild messages into GuildManager. First and replaced records go to the Init
 * methods, changed ones to the Update methods, and news of a member coming or going to his online
 * state. A new invitation is also shown to the player as a notice.
 */
using DB.game.guild;
using DB.game.pc.guild;
using Engine.Text;
using OutGame;
using UIExtension;
using ZozivuVIR;

namespace Game;

internal sealed class GuildPushes : FeaturePushes
{
    private const int Invites = 917000068;
    private const float SecondsToRead = 5;

    /// <summary>
    /// Called with on for both starting and ending to listen, so a callback added here is covered
    /// both ways. The ref lets Hear change the lobby's callback field itself.
    /// </summary>
    public override void HearLobby(ClientCallbackOverride_ lobby, bool on)
    {
        Pushes.Hear(on, ref lobby.InitGuildInfo_Callback__, OnInfo);
        Pushes.Hear(on, ref lobby.SetPcGuildInfo_Callback__, OnInfoReplaced);
        Pushes.Hear(on, ref lobby.UpdatePcGuildInfo_Callback__, OnInfoChanged);
        Pushes.Hear(on, ref lobby.InitGuildTables_Callback__, OnTables);
        Pushes.Hear(on, ref lobby.SetGuildTables_Callback__, OnTablesReplaced);
        Pushes.Hear(on, ref lobby.UpdateGuildTables_Callback__, OnTablesChanged);
        Pushes.Hear(on, ref lobby.OnNotifier_Callback__, OnNotifier);
    }

    private static void OnInfo(GuildInfo info, Current _) => GuildManager.InitGuildInfo(info, eGuildUpdateType.None);

    private static void OnInfoReplaced(eGuildUpdateType updateType, GuildInfo info, Current _) => GuildManager.InitGuildInfo(info, updateType);

    private static void OnInfoChanged(eGuildUpdateType updateType, GuildInfo info, Current _)
    {
        // The records come first, so that they already hold the invitation when its notice
        // appears.
        GuildManager.UpdateGuildInfo(info, updateType);
        // The notice names the last invitation in the list: of three, the third. A null or empty
        // list doesn't fit the pattern and ends here too.
        if (updateType != eGuildUpdateType.InviteRequest || info.guild_invited_list is not [.., var invitation]) return;
        // It waits behind a door that is still closed.
        if (ContentsOpenManager.GetContentsOpenStatus(nameof(UIGuildPage), saveInfo: false) == ContentsOpenStatus.NotOpen) return;
        BaseNetworkManager.Notice(TextExtension.GetText(Invites, Markup.Plain(invitation.guild_name)), SecondsToRead);
    }

    private static void OnTables(GuildTables tables, Current _) => GuildManager.InitGuildTables(tables, eGuildUpdateType.None);

    private static void OnTablesReplaced(eGuildUpdateType updateType, GuildTables tables, Current _) => GuildManager.InitGuildTables(tables, updateType);

    private static void OnTablesChanged(eGuildUpdateType updateType, GuildTables tables, Current _) => GuildManager.UpdateGuildTables(tables, updateType);

    private static void OnNotifier(eNotifierType type, NotifierInfo info, Current _)
    {
        // Notices of other types are passed over. Each state but Offline counts as online.
        if (type == eNotifierType.Guild) GuildManager.UpdateGuildMemberOnlineState(info.character_uid, info.state != eOnlineState.OnlineState_Offline);
    }
}
