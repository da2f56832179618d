using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>
/// Keeps the game running while nobody looks: neither the world nor the interface is drawn, nothing is heard, and a small board tells how the
/// character fares. Pulling the slider all the way brings everything back.
/// </summary>
public partial class UIPowerSaverPage : Component
{
    private const float SavingBrightness = 0.2f, FollowsSystem = -1;

    /// <summary>Two for the hour, and two for the minute.</summary>
    [Authored] private Image[] imgTimeValues = [];
    [Authored] private UICustomSlider _slider = null!;

    private bool _isSaving;

    public void Close() => Owner.SetActive(false);

    public void OnSlideToUnlock(float value)
    {
        if (value == 1) Close();
    }

    protected override void OnStarted()
    {
        _slider.OnValueChanged.Add(OnSlideToUnlock);
        potionConditionBtn.OnClick.Set(OnClickAutoUse);
        potionBtn.OnClick.Set(OnClickPotion);
    }

    protected override void OnEnabled()
    {
        PowerSavingOn();
        Global.EventTriggerManager.AddListener(OnPlayeAutoMoveChanged, QXEventTriggerType.PlayerAutoChanged);
        OnPlayeAutoMoveChanged([]);
    }

    protected override void OnDisabled()
    {
        PowerSavingOff();
        Global.EventTriggerManager?.DetachListener(OnPlayeAutoMoveChanged, QXEventTriggerType.PlayerAutoChanged);
    }

    public void PowerSavingOn()
    {
        Global.SoundManager.Mute(true);
        if (_isSaving) return;
        PowerSaving.PowerSavingMode = _isSaving = true;
        _slider.Value = 0;
        Device.Brightness = Math.Min(SavingBrightness, Device.Brightness);
        FadeInOut.SetFadeInOutDisable(true);
        // The character may go on its way: each place has a camera of its own, and pages close.
        StartRoutine(DeviceSigns.Repeat(static () => Global.UIManager.ShowNothingElse(true), seconds: 1));
        StartRoutine(DeviceSigns.Repeat(TimeCheck, seconds: 1));
        OnLocationCheck();
        OnChangeExp();
        OnChangeHP();
        OnConditionChange();
        OnPotionChange();
        OnInvenCountChange();
        OnCheckDeath();
        Global.UIManager.GetUI<UIWebViewPopup>().Live()?.OnClose(true);
    }

    public void PowerSavingOff()
    {
        Global.SoundManager.Mute(false);
        if (!_isSaving) return;
        PowerSaving.PowerSavingMode = _isSaving = false;
        Device.Brightness = FollowsSystem;
        FadeInOut.SetFadeInOutDisable(false);
        Global.UIManager.ShowNothingElse(false);
        StopAllRoutines();
    }

    private void TimeCheck()
    {
        var now = NetworkDevice.Now;
        ReadOnlySpan<int> digits = [now.Hour / 10, now.Hour % 10, now.Minute / 10, now.Minute % 10];
        for (var i = 0; i < imgTimeValues.Length; i++) imgTimeValues[i].ShowSign((char)('0' + digits[i]));
    }
}
