using DB;
using MultiGame;
using TBL.GuildTable;

namespace Game;

// Elites of the guild are greeted once a day.
public static partial class GuildManager
{
    /// <summary>Shows who can still be greeted today; called each frame in the guild's territory.</summary>
    public static void UpdateGuildEliteMonsterAttendance()
    {
        if (GetGuildMemberInfo(RecordHost.Player.character_uid) is not { } member) return;
        State.IsAttendance = member.activitie_attendance_date.Date < NetworkDevice.Now.Date;
        SetGuildEliteMonsterAttendance(Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD).Live(), IsAttendance);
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
