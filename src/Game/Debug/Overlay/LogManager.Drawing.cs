/*
 * Draws the parts of the overlay that are switched on, one after the other. Texts are kept between
 * draws: _basicInfo is renewed every half second, and _shownLines only after the lists or the
 * chosen type have changed. Both are drawn by DrawShadowed.
 */
using System.Drawing;
using Color = Maths.Color;

namespace Game;

// What stands on the screen.
public sealed partial class LogManager
{
    private const double SpeedCycle = 0.5;

    /// <summary>
    /// With _framesBefore it marks the start of the current measurement; both must be renewed
    /// together.
    /// </summary>
    private double _speedSince;
    private long _framesBefore;
    private string _basicInfo = "";

    public bool IsSkillTestButton { get; set; }

    public void DrawGUI()
    {
        if (Setting.showBasicInfo) DrawBasicInfo();
        if (Setting.showLogInfo && LogDisplayType is > LOG_TYPE.HIDE and < LOG_TYPE.MAX_INDEX) DrawLines();
        if (Setting.showMenuButton) DrawMenuButtonGUI();
        if (IsSkillTestButton) DrawSkillTestButtonGUI();
    }

    private void DrawBasicInfo()
    {
        var passed = Clock.UnscaledTime - _speedSince;
        if (passed >= SpeedCycle)
        {
            var frames = Clock.FrameNumber - _framesBefore;
            // 30 frames in 0.5 seconds give 60 FPS and 16.67 ms. The lower limit of 1 avoids a
            // division by zero when no frame has passed.
            _basicInfo = Describe((int)Math.Round(frames / passed), passed * 1000 / Math.Max(frames, 1));
            (_speedSince, _framesBefore) = (Clock.UnscaledTime, Clock.FrameNumber);
        }
        DrawShadowed(5, _basicInfo, Color.White);
    }

    private static string Describe(int fps, double milliseconds)
    {
        var build = Global.GameManager.Setting;
        var text = $"{fps:D4} FPS({milliseconds:F2} ms), {Screen.Width} x {Screen.Height}, {build.buildStage} {build.buildConfig}";
        if (Global.PlexaSdkVersion.Length > 0) text += $", PlexaSdk[{Global.PlexaSdkVersion}]";
        if (Global.IsDeviceSpecInfoTableRegistered)
            text += $", <{(Global.DisableHighGraphicQuality ? "DisableHighGraphicQuality" : "")}{(Global.DisableImageEffect ? ", DisableImageEffect" : "")}>";
        return text;
    }

    /// <summary>The newest line first.</summary>
    private void DrawLines() => DrawShadowed(25, _shownLines ??= string.Concat(_typeLogs[(int)LogDisplayType].Reverse()), ColorOf(LogDisplayType));

    private void DrawShadowed(float top, string text, Color color)
    {
        // The black copy, one pixel further right and down, has to come first so that the coloured
        // text lies over it.
        _logTextStyle.Color = Color.Black;
        Gui.Label(new RectangleF(11, top + 1, Screen.Width - 9, Screen.Height - 9), text, _logTextStyle);
        _logTextStyle.Color = color;
        Gui.Label(new RectangleF(10, top, Screen.Width - 10, Screen.Height - 10), text, _logTextStyle);
    }

    /// <summary>
    /// The table ends at PROFILE, 15, so PATH, 16, comes out white.
    /// </summary>
    private static Color ColorOf(LOG_TYPE type) => (int)type < _typelogColorSettings.Length ? _typelogColorSettings[(int)type] : Color.White;
}
