using UIExtension;

namespace Game;

// What the screen shows of a character. Without a page over the world there is nothing to tell.
public partial class Commander
{
    private const float SecondsOfReason = 1.5f;

    /// <summary>In the picture; the plate above the head follows.</summary>
    public bool IsRender
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            ShowHUD(value);
        }
    }

    protected static IngameHudManagerWidget? Plates => Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD).Live();

    /// <summary>The stick and buttons with which the player plays.</summary>
    protected static AtpControlWidget? Controls => Global.UIManager.FindChildHUD<AtpControlWidget>(eHUDName.Controller).Live();

    private static UIBaseBattlePage? BattlePage => Global.GameManager.IngameSetting.IngamePage.Live();

    public void CreateIngameHudUI() => Plates?.CreateIngameHud(this);

    public void ShowHUD(bool show) => Plates?.ShowHUD(this, show);

    public void ShowDisplayName(bool show) => Plates?.ShowDisplayName(this, show);

    public void ShowHpGaugeUI(bool show) => Plates?.ShowHpGauge(this, show);

    public void ShowRecoveryGauge(bool show) => Plates?.ShowRecoveryGauge(this, show);

    public void UpdateHudUI()
    {
        Plates?.UpdateInfo(this);
        Global.UIManager.FindChildHUD<UIMinimapWidget>(eHUDName.Minimap).Live()?.UpdateIconSprite(this);
    }

    /// <summary>Takes the plate above the head away, with the name and all gauges.</summary>
    public void DestroyHpGaugeUI() => Plates?.DestroyHpGauge(this);

    public void DestroyUI() => DestroyHpGaugeUI();

    public void AddScreenMessageText(InGameTextMsgType type, string text, float sustainTime, float blinkCycleTime, bool clearPrevTexts) =>
        BattlePage?.AddScreenMessageText(type, text, sustainTime, blinkCycleTime, clearPrevTexts);

    /// <summary>Tells the player in passing why the character does not do what was asked of it.</summary>
    /// <param name="message">One of those that <see cref="CharacterBattle"/> answers with.</param>
    public void TellWhyNot(int message, params object[] values)
    {
        // How the fallen get up again covers the lower line.
        var line = Battle.IsDeathState ? InGameTextMsgType.State : InGameTextMsgType.Game;
        AddScreenMessageText(line, TextExtension.GetMessageText(message, values), SecondsOfReason, 0, clearPrevTexts: true);
    }

    public void AddProgressBar(float sustainTime) => BattlePage?.AddProgressBar(sustainTime);

    /// <summary>Save points show no progress.</summary>
    public void SavePointProgress(eTeamType teamType, float sustainTime) { }
}
