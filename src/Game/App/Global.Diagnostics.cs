namespace Game;

public sealed partial class Global
{
    /// <summary>Subscribed to <see cref="Log.Message"/>, it stops the game under a popup with each error.</summary>
    public static void OnLogCallback(LogKind type, string logString, string stackTrace)
    {
        if (type is not (LogKind.Error or LogKind.Exception) || Scenes.FindComponent<UIMsgPopupSystem>() != null) return;
        Clock.TimeScale = 0;
        UIManager.OpenMsgPopup(9900000, () => Clock.TimeScale = 1, null, logString);
    }
}
