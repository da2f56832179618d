using DB;
using TBL.ContentsTable;

namespace Game;

public sealed partial class QXQuestManager
{
    /// <summary>Whoever opens a screen by himself has done what a quest asks for, as if the quest had opened it.</summary>
    public void OnOpened(string screen)
    {
        if (!Global.IsInGame || OwnPlayer.Current is not { } player) return;
        foreach (var quest in RecordHost.Player.quest)
        {
            if (quest is not { IsTaskComplete: false, tbl_questTask: { } task } || !task.IsContentsUIOpenQuestComplete()
                || Contents.Map_.GetValueOrDefault(task.TargetID)?.UIMainClassName != screen) continue;
            Requests.Ask(server => server.RequestActionAsync(task.ScreenTarget(), task.ActionType, player.GetPosition()), quiet: true).LeaveRunning();
            return;
        }
    }
}
