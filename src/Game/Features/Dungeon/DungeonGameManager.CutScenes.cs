using System.Numerics;
using MultiGame;
using TBL.PathInfoTable;

namespace Game;

// How a boss comes.
public partial class DungeonGameManager
{
    /// <summary>Who is so near and has a hold of the player is fought.</summary>
    private const float InFight = 15;

    /// <summary>A field is never over, also when a story that was told there is.</summary>
    private bool IsOver => Ingame.WorldType != eWorldType.HuntingField && !IsInBattle;

    /// <summary>Meanwhile the own character does nothing by itself.</summary>
    public void PlayCutScene(CutScenePath tblCutscene, bool isHidePlayer)
    {
        if (LocalPlayer is not { } player || !IsNews(tblCutscene)) return;
        var body = player.GetActorObject().Live();
        player.AiController.Live()?.SetAutoControl(eAutoModeType.None);
        if (isHidePlayer && body) body.Owner.SetActive(false);

        var (boss, position, rotation) = FindBoss(tblCutscene.ID);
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
            if (isHidePlayer && body) body.Owner.SetActive(true);
            // Whoever has left the world meanwhile does not go on, nor does he whose run is over.
            if (player && !IsOver) player.AiController.Live()?.SetAutoControl(Ingame.AutoBattleMode);
        }
    }

    /// <summary>
    /// In a field a boss lives near the way, and its cut scene is only worth it once, and only while the boss is there. Who is in a fight has
    /// to mind that, and sees it the next time he comes by. In a run that is over there is nobody left to come.
    /// </summary>
    private bool IsNews(CutScenePath scene)
    {
        if (Ingame.WorldType != eWorldType.HuntingField) return !IsOver;
        if (!BossEntrance.IsThere(scene.ID) || IsFightingOthers(scene.ID)) return false;
        var seen = $"CutScene_{scene.ID}_{DB.RecordHost.Player.character_uid}";
        if (Preferences.GetInt(seen, 0) != 0) return false;
        Preferences.SetInt(seen, 1);
        return true;
    }

    /// <summary>Small ones at one's heels are no fight.</summary>
    private static bool IsFightingOthers(int boss) => OwnPlayer.Current is { } player
        && (player.IsOnState(QXComponent.AttackState | QXComponent.SkillState | QXComponent.SkillChargingState)
            || player.Battle.FindHunter(InFight, foe => foe is Monster { IsGreat: true } great && great.tableIDX != boss) is not null);

    /// <summary>Where the boss of a level lives: the level's own, or in a field the one that a cut scene is about.</summary>
    private static (int Monster, Vector3 Position, Quaternion Rotation) FindBoss(int monster)
    {
        var levels = Global.DataManager.LevelDesignData;
        if (levels.GetDungeonBossSpawnInfo(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType, out var boss, out var position, out var rotation))
            return (boss, position, rotation);
        var place = levels.GetSpawnerList(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType, eObjectType.MONSTER).Find(one => one._tblID == monster);
        return place is null ? (monster, Vector3.Zero, Quaternion.Identity) : (monster, place._position, Rotation.FromEuler(0, place._radY * Rotation.Degrees));
    }
}
