using System.Collections;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>How much the machine's battery holds, how the machine is connected, and the servers' time.</summary>
public sealed partial class DeviceSigns : Component
{
    private const int Level = 200080;

    /// <summary>Only where the machine has one.</summary>
    [Authored] private SceneObject _battery = null!;
    [Authored] private Image imgBattery = null!;
    [Authored] private TextGraphic? batteryText;

    /// <summary>One for each kind of connection that is worth a sign.</summary>
    [Authored] private SceneObject[] goConnectionImg = [];

    /// <summary>Two for the hour, and two for the minute.</summary>
    [Authored] private Image[] imgTimeValues = [];

    /// <summary>The time can be read from afar.</summary>
    [Authored] private bool _isTimeLarge;

    protected override void OnEnabled()
    {
        StartRoutine(Repeat(ShowBattery, seconds: 120));
        StartRoutine(Repeat(ShowTime, seconds: 1));
        StartRoutine(Repeat(ShowConnection, seconds: 10));
    }

    protected override void OnDisabled() => StopAllRoutines();

    private static IEnumerator Repeat(Action check, float seconds)
    {
        var pause = Wait.RealSeconds(seconds);
        while (true)
        {
            check();
            yield return pause;
        }
    }

    private void ShowBattery()
    {
        var battery = Device.Battery;
        _battery.SetActive(battery is not null);
        imgBattery.FillAmount = battery ?? 0;
        batteryText.Live()?.Text = TextExtension.GetText(Level, (int)((battery ?? 0) * 100));
    }

    private void ShowTime()
    {
        var now = NetworkDevice.Now;
        var digits = now.Hour * 100 + now.Minute;
        for (var i = imgTimeValues.Length - 1; i >= 0; i--, digits /= 10)
        {
            if (_isTimeLarge) imgTimeValues[i].ShowLargeDigit(digits % 10);
            else imgTimeValues[i].ShowSign((char)('0' + digits % 10));
        }
    }

    private void ShowConnection()
    {
        var kind = (int)Device.Reachability;
        for (var i = 0; i < goConnectionImg.Length; i++) goConnectionImg[i].SetActive(i == kind);
    }
}
