namespace Game;

/// <summary>Shows the power saver's page when the player of a level has not touched anything for a while.</summary>
public sealed partial class PowerSaving : Component
{
    /// <summary>How many idle seconds it takes.</summary>
    public static float powerSavingTime { get; private set; } = 60;

    /// <summary>True while the page is shown, which says so itself.</summary>
    public static bool PowerSavingMode { get; set; }

    /// <summary>How many seconds the player has been idle.</summary>
    public static float powerSavingCounter { get; private set; }

    protected override void OnStarted()
    {
        OnChangeOption([]);
        Global.EventTriggerManager.AddListener(OnChangeOption, QXEventTriggerType.ChangeEnvironmentOption);
    }

    protected override void OnDestroyed() =>
        Global.EventTriggerManager?.DetachListener(OnChangeOption, QXEventTriggerType.ChangeEnvironmentOption);

    protected override void OnFrame()
    {
        if (Input.AnyHeld || Input.TouchCount > 0 || Main.Instance.Live() is { IsInExceptionTransitionScene: true }) powerSavingCounter = 0;
        else if (!PowerSavingMode) powerSavingCounter += Clock.Delta;
        if (!PowerSavingMode && powerSavingCounter > powerSavingTime) OpenPowerSave();
    }

    public void OnChangeOption(object[] args) =>
        powerSavingTime = Global.EnvironmentSettingManager.GetGamePlay(EnvironmentSettingManager.GamePlay.BatterySavingMode) switch
        {
            0 => 300,
            1 => 600,
            2 => 900,
            3 => float.MaxValue,
            _ => powerSavingTime,
        };

    public void OpenPowerSave()
    {
        // Where the page cannot be shown, the next attempt comes no sooner than the first did.
        powerSavingCounter = 0;
        Global.UIManager.TogglePowerSavingMode(true);
    }
}
