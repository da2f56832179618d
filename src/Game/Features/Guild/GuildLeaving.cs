namespace Game;

/// <summary>Leaves the guild, if the player means it.</summary>
internal static class GuildLeaving
{
    private const int AsMaster = 5000250, AsMember = 5000260, Left = 5000110;

    public static void Ask() => Global.UIManager.OpenMsgPopup(GuildManager.IsGuildMaster() ? AsMaster : AsMember, null, () => GuildManager.GuildQuit(isDone =>
    {
        if (!isDone) return;
        GuildManager.OnGuildMemberQuit();
        Global.UIManager.OpenMsgPopup(Left);
        Global.UIManager.CloseUI<UIGuildManagePopup>(false);
        if (Global.UIManager.GetCurScene() is UIGuildPage) Global.UIManager.CloseScene(false, false);
    }));
}
