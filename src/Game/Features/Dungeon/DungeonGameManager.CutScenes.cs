using TBL.PathInfoTable;

namespace Game;

// How a boss comes.
public partial class DungeonGameManager
{
    /// <summary>Meanwhile the own character does nothing by itself.</summary>
    public void PlayCutScene(CutScenePath tblCutscene, bool isHidePlayer)
    {
        if (LocalPlayer is not { } player) return;
        var body = player.GetActorObject().Live();
        player.AiController.Live()?.SetAutoControl(eAutoModeType.None);
        if (isHidePlayer && body) body.Owner.SetActive(false);

        Global.DataManager.LevelDesignData.GetDungeonBossSpawnInfo(
            Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType, out var boss, out var position, out var rotation);
        if (tblCutscene.GameCutScenePath.Length > 0 && CutSceneTimeline.GetCutSceneTimeline(tblCutscene.GameCutScenePath) is { } timeline)
        {
            timeline.Transform.SetPositionAndRotation(position, rotation);
            timeline.StartCutScene(tblCutscene.ID, PlayOn);
        }
        else
        {
            StartRoutine(CutSceneTimeline.DefaultCutScene(boss, position, rotation, PlayOn));
        }

        void PlayOn()
        {
            if (player) player.AiController.Live()?.SetAutoControl(Ingame.AutoBattleMode);
            if (isHidePlayer && body) body.Owner.SetActive(true);
        }
    }
}
