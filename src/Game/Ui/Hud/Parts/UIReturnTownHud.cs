/*
 * Keeps a gauge over the own character and fills it with time. ShowHUD and ShowRecoveryGauge empty
 * it, and OnLateFrame then moves it and adds to it frame by frame.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Stays on the own character and fills while it returns to a town.</summary>
public partial class UIReturnTownHud : UIHUD
{
    /// <summary>Full when the character leaves.</summary>
    private const float FilledInASecond = 1 / QXReturnTownComponent.CastTime;

    [Authored] private SceneObject revivieGaugeObj = null!;
    [Authored] private Image _imgRecoveryGauge = null!;

    public Player? PlayerCharacter { get; private set; }

    public void ShowHUD(bool show)
    {
        SetActive(show);
        if (show) EmptyGauge();
    }

    public void ShowRecoveryGauge(bool showRecoveryGauge)
    {
        EmptyGauge();
        revivieGaugeObj.Show(showRecoveryGauge);
    }

    protected override void OnLateFrame()
    {
        if (!PlayerCharacter) PlayerCharacter = OwnPlayer.Current;
        // Without a character or a live camera the gauge neither moves nor fills.
        if (PlayerCharacter == null || Camera.Main.Live() is not { } world) return;
        var place = world.WorldToScreen(PlayerCharacter.TF.Position);
        // If the point cannot be mapped onto the parent page, the last position stays, yet the
        // gauge goes on filling.
        if (Transform.Parent is Rect page && page.TryToWorld(new Vector2(place.X, place.Y), Global.UIManager.uiCamera, out var point))
            Transform.Position = point;
        _imgRecoveryGauge.FillAmount += FilledInASecond * Clock.Delta;
    }

    private void EmptyGauge()
    {
        _imgRecoveryGauge.FillAmount = 0;
    }
}
