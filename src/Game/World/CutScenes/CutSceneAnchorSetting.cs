namespace Game;

/// <summary>Where the boss, the players and the cameras stand when a battle is won, and how long they are seen.</summary>
[Authored]
public partial class CutSceneAnchorSetting
{
    public float bossAniTime = 3;
    public float playerAniTime = 3;
    public float fadeInOutTime = 0.3f;
    public SceneObject? resultBoss;
    public SceneObject? resultBossCamera;

    /// <summary>In the order of the result, eight places.</summary>
    public SceneObject?[] resultPlayers = [];
    public SceneObject? resultPlayerCamera;
}
