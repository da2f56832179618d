using System.Numerics;

namespace Game;

// What animation events do to the picture: the camera, light and blur. Most show for the own character only.
public partial class Commander
{
    private const float ShakeFriction = 4;

    private static bool IsCameraEffectOn => Global.EnvironmentSettingManager.GetGamePlay(EnvironmentSettingManager.GamePlay.CameraEffect) == 1;

    protected static QXCameraMan? CameraMan => Game<BaseGameManager>()?.CameraMan.Live();

    private static bool IsRaid => Global.GameManager.IngameSetting.WorldType == eWorldType.Raid;

    /// <summary>Slows the whole battle down: how much, and for how long.</summary>
    public void OnSlowTime(string argument)
    {
        var values = new EventArguments(argument);
        var (scale, seconds) = (values.Float(0, 1), values.Float(1, 0));
        if (values is { Count: >= 2, IsReadable: true }) Game<BattleGameManager>()?.SlowTime(scale, seconds);
    }

    /// <summary>Axis, seconds, power, swings a second, and who may shake: 0 the own character, 1 it when it is hit, else anybody.</summary>
    public void OnCameraShakeTimePower(string argument)
    {
        if (IsRaid && this is not Monster) return;
        var isOwn = IsMyPlayerCommander();
        if (isOwn && !IsCameraEffectOn || CameraMan is not { } camera) return;
        var values = new EventArguments(argument);
        var (seconds, power, pulse, mode) = (values.Float(1, 0.5f), values.Float(2, 0.1f), values.Float(3, 0), values.Int(4, 0));
        if (!values.IsReadable) return;

        var swing = values.Axis(0) * power;
        var kind = pulse != 0 ? QXCameraEffectShake.RandomType.SinPerSec : QXCameraEffectShake.RandomType.Random;
        if (mode == 1)
        {
            if (isOwn) FindQXComponent<AttackUpdateProcess>()?.DamagedShakeCamera(seconds, swing, ShakeFriction, kind, pulse);
        }
        else if (mode != 0 || isOwn)
        {
            camera.AddShake(0, seconds, swing, ShakeFriction, kind, pulse);
        }
    }

    /// <summary>Degrees, and the seconds to zoom, to stay and to return.</summary>
    public void OnCameraZoomTimeAndKeep(string argument)
    {
        if (!IsMyPlayerCommander() || !IsCameraEffectOn || CameraMan is not { } camera) return;
        var values = new EventArguments(argument);
        var (degrees, seconds, keep) = (values.Float(0, 0), values.Float(1, 0.5f), values.Float(2, 0));
        var end = values.Float(3, seconds);
        if (values.IsReadable) camera.AddZoom(-degrees, seconds, keep, end);
    }

    /// <summary>How much the camera leans towards the target, and for how long.</summary>
    public void OnCameraFocusTarget(string argument)
    {
        if (!IsMyPlayerCommander() || !IsCameraEffectOn || Game<BaseGameManager>()?.FollowCamera is not { } camera) return;
        var values = new EventArguments(argument);
        var (ratio, seconds) = (values.Float(0, 0.5f), values.Float(1, 0.5f));
        if (values.IsReadable) camera.SetCameraFocusTarget(ratio, seconds);
    }

    /// <summary>The anchor's name, how much it counts, and the seconds to move there and to stay.</summary>
    public void OnFocusAnchor(string argument)
    {
        var values = new EventArguments(argument);
        if (values.Count < 4) return;
        var (ratio, move, focus) = (values.Float(1, 0), values.Float(2, 0), values.Float(3, 0));
        if (values.IsReadable) GetCameraAnchorRoot().Live()?.FocusAnchor(values.Text(0), ratio, move, focus);
    }

    /// <summary>How far the raid's camera steps back, and the seconds to do so and to stay.</summary>
    public void OnBossCameraDistance(string argument)
    {
        if (!IsBoss || !IsRaid || Game<DungeonGameManager>()?.BossTargetCamera is not { } camera) return;
        var values = new EventArguments(argument);
        var (distance, seconds, keep) = (values.Float(0, 0), values.Float(1, 0), values.Float(2, 0));
        if (values is { Count: >= 3, IsReadable: true }) camera.SetBossExtraDistance(distance, seconds, keep);
    }

    /// <summary>Seconds, the strength at the start and at the end, and the kind of blur.</summary>
    public void OnRadialBlurEffect(string argument)
    {
        if (!IsMyPlayerCommander() || CameraMan?.HDROutput.Live() is not { } output) return;
        var values = new EventArguments(argument);
        var (seconds, start, end, kind) = (values.Float(0, 2), values.Float(1, 0), values.Float(2, 2.2f), values.Int(3, 2));
        if (values.IsReadable) output.RadialBlurEffect(seconds, start, end, kind);
    }

    /// <summary>Seconds, the time between two shadows, how long each lasts, and their colour.</summary>
    public void OnMotionBlur(string argument)
    {
        var values = new EventArguments(argument);
        var (seconds, interval, life) = (values.Float(0, 1), values.Float(1, 0.3f), values.Float(2, 0.3f));
        if (values.IsReadable) Part?.StartMotionBlur(seconds, interval, life, values.Color(3, Color.White));
    }

    /// <summary>Seconds to light up, to stay and to fade, then range, colour, intensity and place.</summary>
    public void OnLightEffect(string argument)
    {
        if (!IsMyPlayerCommander() || Part is not { } part) return;
        var values = new EventArguments(argument);
        var (on, keep, off, range, intensity) = (values.Float(0, 1), values.Float(1, 1), values.Float(2, 1), values.Float(3, 5), values.Float(5, 1));
        var place = new Vector3(values.Float(6, 0), values.Float(7, 2), values.Float(8, 0));
        if (values.IsReadable) part.StartLightEffect(on, keep, off, range, values.Color(4, new Color(1, 0, 0)), intensity, place);
    }

    /// <summary>Seconds to darken, to stay and to clear up, and how dark it gets.</summary>
    public void OnDarkEffect(string argument)
    {
        if (!IsMyPlayerCommander() || Part is not { } part) return;
        var values = new EventArguments(argument);
        var (on, keep, off, value) = (values.Float(0, 1), values.Float(1, 1), values.Float(2, 1), values.Float(3, 1));
        if (values.IsReadable) part.StartDarkEffect(on, keep, off, value);
    }
}
