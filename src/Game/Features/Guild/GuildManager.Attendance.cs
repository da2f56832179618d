using DB;
using MultiGame;
using TBL.GuildTable;

namespace Game;

// Elites of the guild are greeted once a day.
public static partial class GuildManager
{
    private const float GiftTime = 5;

    /// <summary>Shows who can still be greeted today; called each frame in the guild's territory.</summary>
    public static void UpdateGuildEliteMonsterAttendance()
    {
        if (GetGuildMemberInfo(RecordHost.Player.character_uid) is not { } member) return;
        State.IsAttendance = member.activitie_attendance_date.Date < NetworkDevice.Now.Date;
        SetGuildEliteMonsterAttendance(Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD).Live(), IsAttendance);
    }

    /// <summary>Greets an elite, and tells the player what he has of it.</summary>
    public static void GreetElite(int elite)
    {
        // The greeting may bring it to its next grade, but what that gives comes only with another one.
        var grade = Tables?.guild_elite_list?.Find(won => won.elite_id == elite)?.elite_grade ?? 1;
        GuildEliteAttendance(elite, isDone =>
        {
            if (!isDone || EliteInfo.LevelOf(elite, grade) is not { } level) return;
            foreach (var gift in UIGuildEliteListSlot.GiftsOf(level))
                Global.GameManager.IngameSetting.IngamePage.Live()?.AddScreenMessageText(InGameTextMsgType.Game, gift, GiftTime, 0, clearPrevTexts: false);
        });
    }

    public static void SetGuildEliteMonsterAttendance(IngameHudManagerWidget? ingameHudMgr, bool isActive)
    {
        if (ingameHudMgr == null || Level.Instance.Live()?.BaseNetworkMgr.Live()?.Peers is not { } peers) return;
        foreach (var peer in peers)
        {
            if (!IsElite(peer.tblID) || Global.ObjectManager.FindByNID<Commander>(peer.networkSceneID.Value).Live() is not { } character) continue;
            if (character is { _objectType: eObjectType.NPC, isQuestTraget: false }) ingameHudMgr.GetWidget(character)?.SetEliteBuffIcon(isActive);
        }
    }

    private static bool IsElite(int character)
    {
        foreach (var row in EliteLevel.Array_)
            if (row.NPCID == character) return true;
        return false;
    }
}
