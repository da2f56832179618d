/*
 * Settles how finely the game draws. LoadGameSettingInfo takes the limits of a known graphics
 * device and then the quality from the settings file. Assigning GraphicQuality hands it to
 * DrawQuality, applies all options again and picks the shader detail. The limits must come before
 * the quality, because the setter reads DisableHighGraphicQuality.
 */
using System.Globalization;
using TBL.DeviceSpecInfoTable;

namespace Game;

public sealed partial class GameManager
{
    private const string SettingsFile = "GameSettingInfo";

    /// <summary>
    /// Stands in the first line of the settings file; after a change here, files written earlier
    /// are ignored.
    /// </summary>
    private readonly int _gameSettingInfoFileVersion = 16041701;
    private bool _hasLoadedGameSettingInfo;
    private bool _isProfileMode;
    private int _graphicQuality = -1;

    public ShaderLOD shaderLOD { get; private set; }

    /// <summary>0 low, 1 high; −1 until it is chosen. A new one applies all options again.</summary>
    public int GraphicQuality
    {
        get => _graphicQuality;
        set
        {
            if (value == _graphicQuality) return;
            _graphicQuality = Global.DisableHighGraphicQuality ? 0 : value;
            Log.Info($"The graphics have quality {_graphicQuality}.");
            DrawQuality.Index = _graphicQuality;
            // Must follow the new index, since the shadow option multiplies the resolution that
            // belongs to the quality.
            Global.EnvironmentSettingManager.ForceApplyAll();
            UpdateShaderLOD();
        }
    }

    /// <summary>Draws with the simplest shaders, to find out what costs time.</summary>
    public bool IsProfileMode
    {
        get => _isProfileMode;
        set
        {
            if (value == _isProfileMode) return;
            _isProfileMode = value;
            UpdateShaderLOD();
        }
    }

    /// <summary>Chooses the quality by what is known of the graphics device and by the player's settings file.</summary>
    public void LoadGameSettingInfo()
    {
        if (_hasLoadedGameSettingInfo) return;
        // The messages of the tables are not there yet.
        if (!Global.DataManager.ReadDeviceSpecTable()) SystemMessage.Show(typeof(TBL.DeviceSpecInfoTable.Loader).FullName!, Host.Current.Quit);
        ApplyDeviceSpec();
        ReadQuality();
        _hasLoadedGameSettingInfo = true;
    }

    public void SaveGameSettingInfo()
    {
        // Loading first takes up the quality in the file before the file is overwritten.
        LoadGameSettingInfo();
        File.WriteAllLines(SettingsPath, [Text(_gameSettingInfoFileVersion), Text(_graphicQuality)]);

        static string Text(int value) => value.ToString(CultureInfo.InvariantCulture);
    }

    public void UpdateShaderLOD()
    {
        // Profiling outranks the quality. While that is still −1, the shader detail stays as it
        // is.
        if (_isProfileMode) SetShaderLOD(ShaderLOD.Profiler);
        else if (_graphicQuality == 0) SetShaderLOD(ShaderLOD.Low);
        else if (_graphicQuality == 1) SetShaderLOD(ShaderLOD.High);
    }

    public void SetShaderLOD(ShaderLOD lod)
    {
        shaderLOD = lod;
        DrawQuality.ShaderDetail = lod switch
        {
            ShaderLOD.Profiler => 100,
            ShaderLOD.Low => 200,
            _ => 2000,
        };
    }

    /// <summary>Draws fewer pixels than the window has: 2 for the most, 1, or 0.</summary>
    public void SetResoultion(int quality)
    {
        var window = Host.Current.Settings.Window;
        // The first matching arm wins, so the wider limit stands before the narrower. A 2560 by
        // 1440 window at quality 1 gets 0.8, that is 2048 by 1152.
        var scale = (window.Width, quality) switch
        {
            (_, 2) => 1,
            ( >= 3120, 1) => 0.7f,
            ( >= 3120, _) => 0.4f,
            ( >= 2560, 1) => 0.8f,
            ( >= 2560, _) => 0.6f,
            (_, 1) => 0.9f,
            _ => 0.8f,
        };
        Screen.SetResolution((int)(window.Width * scale), (int)(window.Height * scale));
    }

    private static string SettingsPath => Path.Combine(Device.DataFolder, SettingsFile);

    private static void ApplyDeviceSpec()
    {
        // The first row whose name occurs within the device's name counts; for an unknown device
        // the flags keep their values.
        if (Array.Find(DeviceSpecInfo.Array_, static spec => Device.GraphicsDevice.Contains(spec.GraphicsDeviceName)) is not { } known) return;
        Global.IsDeviceSpecInfoTableRegistered = true;
        Global.DisableHighGraphicQuality = known.DisableHighGraphicQuality;
        Global.DisableImageEffect = known.DisableImageEffect;
    }

    /// <summary>A file of another version says nothing: the quality stays as it is.</summary>
    private void ReadQuality()
    {
        string[] lines;
        try
        {
            lines = File.ReadAllLines(SettingsPath);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A missing file is expected before the first save, so it is not logged. Either way
            // the high quality is asked for.
            if (error is not FileNotFoundException) Log.Exception(error, SettingsPath);
            GraphicQuality = 1;
            return;
        }
        if (Number(0) == _gameSettingInfoFileVersion) GraphicQuality = Number(1);

        // A missing or unreadable line reads as 0. An empty file thus fails the version check,
        // while a matching version without a second line gives low quality.
        int Number(int line) => line < lines.Length && int.TryParse(lines[line], CultureInfo.InvariantCulture, out var number) ? number : 0;
    }
}
