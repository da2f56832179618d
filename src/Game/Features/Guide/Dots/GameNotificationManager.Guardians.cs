using DB;
using DB.game;
using TBL.ContentsTable;
using ZozivuVIR;
using static Game.QXEventTriggerType;

namespace Game;

// Guardians of a kind that the character did not have before.
public static partial class GameNotificationManager
{
    /// <param name="changeGuardianList">What the server has changed; the records hold it already.</param>
    public static void UpdateGuardianInfo(List<t_guardian> changeGuardianList)
    {
        var owned = RecordHost.Player.guardianList;
        var isChanged = New.Guardians.RemoveWhere(kind => !owned.Exists(guardian => guardian.id == kind)) > 0;
        foreach (var guardian in changeGuardianList)
        {
            if (guardian is not { eflag: eDirtyFlag.INSERT, tblGuardian: not null } || New.Guardians.Contains(guardian.id)) continue;
            var inserted = changeGuardianList.Count(other => other.eflag == eDirtyFlag.INSERT && other.id == guardian.id);
            if (inserted == owned.Count(other => other.id == guardian.id)) isChanged |= New.Guardians.Add(guardian.id);
        }
        if (isChanged) Tell(GuardianNotificationUpdate);
    }

    /// <summary>The player has seen all guardians.</summary>
    public static void RemoveGuardianInfo()
    {
        if (New.Guardians.Count == 0) return;
        New.Guardians.Clear();
        Tell(GuardianNotificationUpdate);
    }

    public static void RemoveGuardianInfo(int guardianTableId)
    {
        if (New.Guardians.Remove(guardianTableId)) Tell(GuardianNotificationUpdate);
    }

    /// <summary>Guardians can be sent exploring since just now, or have come back with something.</summary>
    public static bool ShowGuardianExplorationNotification()
    {
        const string Exploration = "UIGuardianExplorationWidget";
        foreach (var row in Contents.Array_)
        {
            if (row.UIMainClassName != "UIGuardianScene" || row.UISubClassName != Exploration) continue;
            if (ContentsOpenManager.GetContentsOpenStatus(Exploration, false) == ContentsOpenStatus.NewOpen) return true;
            break;
        }
        return Global.GuardianExplorationInfoManager.HasExplorationReward();
    }
}
