/*
 * Checks whether the chosen guardian may become the companion, asks the server, then brings stats
 * and page up to date. The player's stats are changed even if the page has closed meanwhile; only
 * the display steps need it open.
 */
using DB;

namespace Game;

// Makes a guardian the one that walks beside the character.
public sealed partial class UIGuardianInfoWidget
{
    private const int IsExploring = 21000040, NotNow = 6000300, NotInThisWorld = 6000270;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    public void TryGuardianEquip()
    {
        if (_guardian is not { } guardian) return;
        // The first obstacle wins: an exploring guardian gives IsExploring even while the player
        // is transformed. The null test must stay ahead of the calls on player.
        var obstacle = guardian.isExploring ? IsExploring
            : OwnPlayer.Current is not { } player || player.GetTransformState() || !player.Battle.IsActionEnableState() ? NotNow
            : !GuardianUtil.IsValidGameMode_ChangeGuardian() ? NotInThisWorld
            : 0;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        else RequestGuardianEquip(guardian.guardian_uid).LeaveRunning();
    }

    private async Task RequestGuardianEquip(GuardianUid uid)
    {
        // Read before the request, since the old companion's stats must be taken off afterwards.
        var (mode, before) = (Ingame.AutoBattleMode, RecordHost.Player.FindEquipGuardian());
        // Who fights by himself would use the skill of a guardian that is just leaving.
        if (mode is eAutoModeType.ManualSkill or eAutoModeType.AutoSkill) Ingame.AutoBattleMode = eAutoModeType.None;
        var isDone = await Requests.Ask(server => server.GuardianChange(uid));
        // Comes before the success check, so that a refused request also gives the battle mode
        // back.
        if (Ingame.AutoBattleMode != mode) Ingame.AutoBattleMode = mode;
        if (!isDone) return;
        if (OwnPlayer.Current is { } player)
        {
            if (before is not null) player.Stat.SetupGuardianStat(before, isUnEquipment: true);
            player.Stat.SetupGuardianStat(RecordHost.Player.FindEquipGuardian(), isUnEquipment: false);
            player.Battle.RefreshHealthPoint();
        }
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.UseGuardian, 0, "");
        // The widget or its page may have gone during the wait.
        if (!this || !IsValidGuardianScene) return;
        ShowGuardianTransform(false);
        // Hiding it first lets an effect that is still showing start again.
        previewScene!.fxGuardianEquip.Show(false);
        previewScene.fxGuardianEquip.Show(true);
        List.SetDirty(true);
        SelectGuardian(uid, force: true);
    }
}
