using Engine.UI;

namespace Game;

/// <summary>Shows other players.</summary>
public static class OtherCharacterProfileManager
{
    /// <summary>Shows somebody of a list. He goes with it, or he would lie over what comes next.</summary>
    public static void ShowOtherCharacterProfile(CharacterUid character_uid, Component row)
    {
        // The row may be gone before the answer comes.
        var list = (Component?)row.GetComponentInParent<ScrollView>().Live() ?? row.GetComponentInParent<UIWidget>();
        ShowOtherCharacterProfile(character_uid, page => page.GoWith(list), null);
    }

    /// <param name="onOpenCallback">Gets the page once it shows the character.</param>
    public static void ShowOtherCharacterProfile(CharacterUid character_uid, Action<UIOtherCharacterProfilePage>? onOpenCallback, Action? onCloseCallback)
    {
        if (Global.UIManager.GetUI<UIOtherCharacterProfilePage>()?.characterUId != character_uid)
            OpenProfile(character_uid, onOpenCallback, onCloseCallback).LeaveRunning();
    }

    public static Task OpenProfile(CharacterUid character_uid, Action<UIOtherCharacterProfilePage>? onOpenCallback, Action? onCloseCallback) =>
        Requests.AskLobby(lobby => lobby.GetPCDetailInfoAsync(character_uid), reply =>
        {
            if (Global.UIManager.GetOrOpenWidget<UIOtherCharacterProfilePage>() is not { } page) return;
            reply.out_pc_tables.UpdateAvgEquipItemLevel();
            page.ClearSlotDatas();
            page.SetCharacterData(reply.out_pc_tables);
            if (reply.outGuildInfo is { } guild && guild.guild_uid != 0) page.SetGuildData(guild.guild_name, guild.guild_mark);
            else page.SetGuildData("", 0);
            page.SetClose(onCloseCallback);
            page.PVPProfileInit();
            onOpenCallback?.Invoke(page);
        });
}
