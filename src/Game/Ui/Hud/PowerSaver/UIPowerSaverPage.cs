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

    /// <summary>The character may go on its way: each place has a camera of its own, and pages close.</summary>
    protected override void OnFrame() => Global.UIManager.ShowNothingElse(true);

    public void PowerSavingOn()
    {
        Global.SoundManager.Mute(true);
        if (_isSaving) return;
        PowerSaving.PowerSavingMode = _isSaving = true;
        _slider.Value = 0;
        // Whoever comes back presses something first, which must not go on with what he was writing.
        Host.Current.Pointer.Selected = null;
        Device.Brightness = Math.Min(SavingBrightness, Device.Brightness);
        FadeInOut.SetFadeInOutDisable(true);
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
    }
}
