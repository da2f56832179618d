/*
 * Holds the limits of the orbit and keeps the player's choices for each character. TakePreset sets
 * limits and a starting pose from the level's setting or the constant table; LoadOrbit then lays
 * the stored orbit over them and clamps it. The order matters, because the clamp needs the limits
 * of the same preset. Keys are made of the character's uid, and for an orbit also of the preset's
 * name, so _targetCommanderUid has to be set before anything is loaded or saved. While _isCustom
 * is set nothing is saved, until a preset is taken again.
 */
using static eConstValue;

namespace Game;

public sealed partial class QXFollowCamera
{
    private const string FreesetKey = "CameraFreesetType";
    private const string AutoTargetKey = "AutoTargetType";

    /// <summary>
    /// In ascending order of their values; stepping to the next preset relies on that.
    /// </summary>
    private static readonly CameraFreesetType[] s_presets = Enum.GetValues<CameraFreesetType>();

    private ulong _targetCommanderUid;
    private float _minXAngle;
    private float _maxXAngle;
    private float _minDistance;
    private float _maxDistance;
    private float _defaultFov = 45;
    private float _minFov = 30;
    private float _maxFov = 60;

    /// <summary>What is seen now is not the player's own view, and not kept for him.</summary>
    private bool _isCustom;

    /// <summary>Called after the player has chosen another preset.</summary>
    public event Action? onFreesetChange;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>Stands as the preset has it, and keeps to its limits from now on.</summary>
    public void SetDefaultSetting()
    {
        TakePreset(Ingame.CameraFreesetType);
        ResetCamera();
    }

    /// <summary>Keeps to other limits and stands in their middle.</summary>
    public void SetCustomSetting(float minXAngle, float maxXAngle, float minDistance, float maxDistance)
    {
        (_isCustom, _minXAngle, _maxXAngle, _minDistance, _maxDistance) = (true, minXAngle, maxXAngle, minDistance, maxDistance);
        (_xAngle, _distance) = ((minXAngle + maxXAngle) / 2, (minDistance + maxDistance) / 2);
        // From limits of 10 and 50 degrees it stands at 30. The heading is not touched here.
        ResetCamera();
    }

    /// <summary>Goes on to the next preset, as the player left it.</summary>
    public void ChangeCameraFreesetMode()
    {
        // Has to come before the preset changes, as the orbit's keys are made from the present
        // one; otherwise the old orbit would land under the new preset.
        SaveCameraSetting();
        // The remainder leads from the last preset back to the first. The value serves as an
        // index, so the presets have to be numbered from 0 without gaps. An undefined value stays
        // as it is.
        if (IsPreset(Ingame.CameraFreesetType)) Ingame.CameraFreesetType = s_presets[((int)Ingame.CameraFreesetType + 1) % s_presets.Length];
        SetDefaultSetting();
        // The heading stored for the new preset is not read, and the save below replaces it with
        // the present one.
        LoadOrbit(loadYaw: false);
        onFreesetChange?.Invoke();
        SaveCameraSetting();
        ResetCamera();
    }

    /// <summary>Takes over what the player chose for this character before.</summary>
    public void LoadCameraSetting()
    {
        Ingame.AutoTargetType = eHudAutoTargetType.CameraFreeTarget;
        var preset = (CameraFreesetType)Preferences.GetInt(KeyOf(FreesetKey));
        // The stored orbit has to keep to the limits of its own preset.
        if (_isCustom || preset != Ingame.CameraFreesetType) TakePreset(preset);
        // Set after the comparison above, which needs the old value, and before LoadOrbit, which
        // picks its keys by the new one.
        Ingame.CameraFreesetType = preset;
        LoadOrbit(loadYaw: true);
    }

    public void SaveCameraSetting()
    {
        if (_isCustom) return;
        Preferences.SetInt(KeyOf(AutoTargetKey), (int)Ingame.AutoTargetType);
        Preferences.SetInt(KeyOf(FreesetKey), (int)Ingame.CameraFreesetType);
        // An undefined preset has no orbit of its own to store; its number is kept all the same.
        if (IsPreset(Ingame.CameraFreesetType))
        {
            var (pitch, yaw, distance) = OrbitKeys(Ingame.CameraFreesetType);
            Preferences.SetFloat(KeyOf(pitch), _xAngle);
            Preferences.SetFloat(KeyOf(yaw), _yAngle);
            Preferences.SetFloat(KeyOf(distance), _distance);
        }
        Preferences.Flush();
    }

    /// <summary>Forgets the stored choices of a character.</summary>
    public static void DeleteCameraSetting(ulong deleteUid)
    {
        // Goes by the uid passed in, not by the character being followed, and clears the orbits of
        // all presets, not just the chosen one.
        Preferences.Delete(GetPlayerIDString(deleteUid, AutoTargetKey));
        Preferences.Delete(GetPlayerIDString(deleteUid, FreesetKey));
        foreach (var preset in s_presets)
        {
            var (pitch, yaw, distance) = OrbitKeys(preset);
            Preferences.Delete(GetPlayerIDString(deleteUid, pitch));
            Preferences.Delete(GetPlayerIDString(deleteUid, yaw));
            Preferences.Delete(GetPlayerIDString(deleteUid, distance));
        }
    }

    /// <summary>The key under which something is stored for a character.</summary>
    public static string GetPlayerIDString(ulong uid, string addString)
    {
        // A uid of 0 is only logged; the key is still made and starts with "0_".
        if (uid == 0) Log.Error("Character Not Setting");
        return $"{uid}_{addString}";
    }

    private string KeyOf(string name) => GetPlayerIDString(_targetCommanderUid, name);

    /// <summary>
    /// The preset's name becomes part of the stored key: for uid 7, Free gives
    /// "7_Camera_Free_XAngle". Renaming a preset would therefore lose the orbits that players have
    /// stored.
    /// </summary>
    private static (string Pitch, string Yaw, string Distance) OrbitKeys(CameraFreesetType preset) =>
        ($"Camera_{preset}_XAngle", $"Camera_{preset}_YAngle", $"Camera_{preset}_Distance");

    private static bool IsPreset(CameraFreesetType preset) => Enum.IsDefined(preset);

    private void LoadOrbit(bool loadYaw)
    {
        if (IsPreset(Ingame.CameraFreesetType))
        {
            var (pitch, yaw, distance) = OrbitKeys(Ingame.CameraFreesetType);
            // Where nothing is stored the present value stays, which is the preset's own if
            // TakePreset ran just before.
            _xAngle = Preferences.GetFloat(KeyOf(pitch), _xAngle);
            if (loadYaw) _yAngle = Preferences.GetFloat(KeyOf(yaw), _yAngle);
            _distance = Preferences.GetFloat(KeyOf(distance), _distance);
        }
        // A stored orbit may lie outside the present limits, as these can differ by level: 50
        // degrees under a limit of 40 becomes 40.
        _xAngle = Math.Clamp(_xAngle, _minXAngle, _maxXAngle);
        _distance = Math.Clamp(_distance, _minDistance, _maxDistance);
    }

    private void TakeFov(QXCameraSettingFov fov) => (_defaultFov, _minFov, _maxFov) = (fov.defaultFovValue, fov.minFov, fov.maxFov);

    /// <summary>
    /// Sets limits, pitch and distance but leaves the heading alone. An undefined preset matches no
    /// case and keeps the values there were.
    /// </summary>
    private void TakePreset(CameraFreesetType preset)
    {
        _isCustom = false;
        switch (preset)
        {
            case CameraFreesetType.Free:
                var orbit = SettingOf<QXCameraSettingOrbit>();
                (_xAngle, _minXAngle, _maxXAngle) = (orbit.defaultLatitude, orbit.minLatitude, orbit.maxLatitude);
                (_minDistance, _maxDistance) = (orbit.orbitMinDistance, orbit.orbitMaxDistance);
                // The orbit setting has no distance to start from, so the middle is taken: 12.5
                // between 10 and 15.
                _distance = (_minDistance + _maxDistance) / 2;
                break;
            case CameraFreesetType.Quater:
                Take(Quarter_Camera_Distance, ref _distance);
                Take(Quarter_Camera_Distance_Min, ref _minDistance);
                Take(Quarter_Camera_Distance_Max, ref _maxDistance);
                Take(Quarter_Camera_Latitude, ref _xAngle);
                Take(Quarter_Camera_Latitude_Min, ref _minXAngle);
                Take(Quarter_Camera_Latitude_Max, ref _maxXAngle);
                break;
            case CameraFreesetType.Wide:
                Take(Wide_Camera_Distance, ref _distance);
                Take(Wide_Camera_Distance_Min, ref _minDistance);
                Take(Wide_Camera_Distance_Max, ref _maxDistance);
                Take(Wide_Camera_Latitude, ref _xAngle);
                Take(Wide_Camera_Latitude_Min, ref _minXAngle);
                Take(Wide_Camera_Latitude_Max, ref _maxXAngle);
                break;
        }
        // A table that lacks some rows must not leave limits that nothing can keep.
        (_maxDistance, _maxXAngle) = (MathF.Max(_minDistance, _maxDistance), MathF.Max(_minXAngle, _maxXAngle));

        static void Take(eConstValue key, ref float value)
        {
            // A missing row leaves the value as it was, possibly from the preset before.
            if (TBL.ConstTable.Const.Map_.TryGetValue(key, out var row)) value = (float)row.Value;
        }
    }
}
