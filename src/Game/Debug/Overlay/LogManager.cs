namespace Game;

/// <summary>The developers' overlay: the last lines of the log by their kinds, how fast the game runs, and a menu of buttons.</summary>
public sealed partial class LogManager : GlobalManager<LogManagerSetting>
{
    private readonly GuiStyle _logTextStyle = new() { Alignment = Engine.UI.Alignment.UpperLeft };
    private LOG_TYPE _logDisplayType;

    /// <summary>The list that is shown; none for <see cref="LOG_TYPE.HIDE"/>.</summary>
    public LOG_TYPE LogDisplayType
    {
        get => _logDisplayType;
        set
        {
            if (value == _logDisplayType) return;
            _logDisplayType = value == LOG_TYPE.MAX_INDEX ? LOG_TYPE.HIDE : value;
            _shownLines = null;
        }
    }

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        _logTextStyle.Font = Setting.logFont;
        if (Setting.showLogInfo) Collect();
        CreateRootObject("LogManager");
        Gui.Draws += DrawGUI;
    }

    public override void OnAppEnd()
    {
        Gui.Draws -= DrawGUI;
        UnregisterLogCallback();
        DestroyRootObject();
    }

    /// <summary>Shows the overlay, or hides it and forgets the lines.</summary>
    public void Show(bool isShown)
    {
        Setting.showBasicInfo = Setting.showMenuButton = Setting.showLogInfo = isShown;
        if (isShown)
        {
            Collect();
            return;
        }
        UnregisterLogCallback();
        FinalizeTypeLogs();
    }

    private void Collect()
    {
        InitializeTypeLogs();
        RegisterLogCallback();
        LogDisplayType = Setting.initialLogType;
    }
}
