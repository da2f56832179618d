/*
 * Looks up the own player's record once, when the page is initialised, and shows the minerals
 * earned and the MVP mark from it. After that only the exit message is refreshed, on each late
 * update. The button asks to join the guild agit.
 */
using Engine.UI;

namespace Game;

/// <summary>What the player takes home from a mine war.</summary>
public sealed partial class UIGuildMineWarMyResult : UIScene
{
    private const int LeavesIn = 62000303;

    [Authored] private TextGraphic _mineral = null!;
    [Authored] private TextGraphic _autoExitMessage = null!;
    [Authored] private SceneObject _mvp = null!;
    [Authored] private Button _exitBtn = null!;

    private MineWarExit _exit = new(LeavesIn);

    /// <summary>Whoever came too late to be counted takes nothing.</summary>
    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _exitBtn.OnClick.Set(Exit);
        var (own, war) = (OwnPlayer.Current, GuildManager.MineWarInfo);
        var result = own == null ? null : war.PlayersOf(own.characterTeam == war._attackTeam).Find(player => player._networkSceneId == own.NetworkSceneId);
        _mvp.SetActive(result is { _isMvp: true });
        // With _mineral 1000, _gameRewardMineral 200 and _mvpRewardMineral 50 this shows 1250,
        // grouped by N0.
        _mineral.Text = $"{(result is null ? 0 : result._mineral + result._gameRewardMineral + result._mvpRewardMineral):N0}";
    }

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        _exit.Show(_autoExitMessage);
    }

    public void Exit() => GuildManager.RequestJoinGuildAgit();
}
