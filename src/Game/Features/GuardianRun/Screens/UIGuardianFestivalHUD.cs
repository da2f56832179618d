using System.Collections;
using MultiGame.GuardianRun;

namespace Game;

/// <summary>The page over the guardians' race. It counts down to the start.</summary>
public sealed partial class UIGuardianFestivalHUD : UIBaseBattlePage
{
    [Authored] private SceneObject? _startCountEffect;

    private float _startCountEffectLength;

    /// <summary>Seconds that were left at the last frame; a great many while nobody waits for a start.</summary>
    private double _prevStartCountCheckTime = double.MaxValue;

    private static double? SecondsToStart => UIGuardianFestival.Race.Live()?.ChannelState is { State: eGuardianRunChannelState.ENCOURAGEMENT } state
        ? (state.NextStepTime - NetworkDevice.Now).TotalSeconds : null;

    public override void Init()
    {
        base.Init();
        InitStartEffect();
        ShowLinkHUD(eHUDName.ZoneSign, false);
    }

    public void InitStartEffect()
    {
        _startCountEffect.Show(false);
        _startCountEffectLength = _startCountEffect.Live()?.GetComponentInChildren<ClipPlayer>(true)?.Clip.Live()?.Length ?? 0;
        _prevStartCountCheckTime = SecondsToStart ?? double.MaxValue;
    }

    /// <summary>So that it ends as the race begins. Who comes later than that sees none.</summary>
    public void UpdateStartEffect()
    {
        var left = SecondsToStart;
        if (left <= _startCountEffectLength && _startCountEffectLength < _prevStartCountCheckTime) StartRoutine(ShowStartEffect());
        _prevStartCountCheckTime = left ?? double.MaxValue;
    }

    public IEnumerator ShowStartEffect()
    {
        _startCountEffect.Show(true);
        yield return Wait.Seconds(_startCountEffectLength);
        _startCountEffect.Show(false);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        UpdateStartEffect();
    }

    public override void OnGameStart()
    {
        Owner.SetActive(true);
        ShowIngameUIs(true);
    }

    public override void OnBackButton() => GetChildHUD<UIShortcutWidget>(eHUDName.Shortcut)?.SetReturnTownPopup();
}
