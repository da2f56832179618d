/*
 * Calls the score panel's Show once when the popup is initialised and then only ShowTimeLeft on
 * each late update; OnClick_Close and OnTapClose both end in OnClose(false).
 */
using Engine.UI;

namespace Game;

/// <summary>How a mine war stands, as it was when the player looked.</summary>
public sealed partial class UIGuildMineWarScore : UIPopup
{
    [Authored] private MineWarScorePanel _panel = null!;
    [Authored] private Button _closeBtn = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _closeBtn.OnClick.Set(OnClick_Close);
        _panel.Show();
    }

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        _panel.ShowTimeLeft();
    }

    public void OnClick_Close() => OnClose(false);

    public void OnTapClose() => OnClose(false);
}
