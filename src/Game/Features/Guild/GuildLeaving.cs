using UIExtension;

namespace Game;

/// <summary>Leaves the guild, if the player means it.</summary>
internal static class GuildLeaving
{
    private const int AsMaster = 5000250, AsMember = 5000260, Left = 5000110, AnyText = 9900000;

    public static void Ask() => Global.UIManager.OpenMsgPopup(GuildManager.IsGuildMaster() ? AsMaster : AsMember, null, Leave);

    private static void Leave()
    {
        // Whoever was removed while he was asked would be told to try again in a moment.
        if (!GuildManager.HasGuild()) Global.UIManager.OpenMsgPopup(AnyText, null, null, TextExtension.GetMessageText(GuildManager.Expelled));
        else GuildManager.GuildQuit(OnAnswered);
    }

    private static void OnAnswered(bool isDone)
    {
        if (!isDone) return;
        GuildManager.OnGuildMemberQuit();
        Global.UIManager.OpenMsgPopup(Left);
        Global.UIManager.CloseUI<UIGuildManagePopup>(false);
        if (Global.UIManager.GetCurScene() is UIGuildPage) Global.UIManager.CloseScene(false, false);
    }
}
