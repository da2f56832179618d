using TBL.PathInfoTable;

namespace Game;

/// <summary>Runs dungeons, raids and hunting fields.</summary>
public partial class DungeonGameManager : BattleGameManager
{
    public static void SetAutoRepeatOn(bool isOn, bool save) => Unbuilt.Tell();

    /// <summary>The same dungeon begins again by itself.</summary>
    public static bool AutoRepeatOn => Unbuilt.Answer(false);

    public static void StopAutoRepeat() => Unbuilt.Tell();

    public static void CancelStopAutoRepeat() => Unbuilt.Tell();

    public static void AddAutoRepeatReward(OutGame.RewardInfo rewardInfo) => Unbuilt.Tell();

    public void OnNetPlayerReviveIncrease(int networkSceneId) => Unbuilt.Tell();

    public void OnNetPlayerReviveDecrease(int networkSceneId) => Unbuilt.Tell();

    /// <summary>The room belongs to somebody else now.</summary>
    public void OnChangeOwner(int networkSceneId) => Unbuilt.Tell();

    /// <summary>The room's owner has sent the player away.</summary>
    public void OnBanFromOwner() => Unbuilt.Tell();

    /// <summary>Shows how the boss comes.</summary>
    public void PlayCutScene(CutScenePath tblCutscene, bool isHidePlayer) => Unbuilt.Tell();
}
