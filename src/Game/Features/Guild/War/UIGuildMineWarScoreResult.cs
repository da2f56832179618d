/*
 * Stands between the result picture and the player's own takings: UIGuildMineWarResultImageHUD
 * opens it, and its button opens UIGuildMineWarMyResult. Play time and rankers are written once on
 * initialising; only the exit message is refreshed on each late update.
 */
using Engine.UI;

namespace Game;

/// <summary>What everybody did in a mine war that is over.</summary>
public sealed partial class UIGuildMineWarScoreResult : UIScene
{
    private const int LeavesIn = 62000410;

    [Authored] private MineWarScorePanel _panel = null!;
    [Authored] private TextGraphic _autoExitMessage = null!;
    [Authored] private Button _nextBtn = null!;

    private MineWarExit _exit = new(LeavesIn);

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _nextBtn.OnClick.Set(GotoNext);
        _panel.ShowPlayTime();
        _panel.UpdateRankerInfo();
    }

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        _exit.Show(_autoExitMessage);
    }

    public void GotoNext() => Global.UIManager.OpenUIScene<UIGuildMineWarMyResult>();
}
