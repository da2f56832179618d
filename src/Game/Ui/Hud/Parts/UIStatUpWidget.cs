using System.Globalization;
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Tells for a moment by how much the character has become stronger or weaker.</summary>
public partial class UIStatUpWidget : UIPopup
{
    private const float SecondsShown = 2;

    /// <summary>So much higher it lies above windows. In the world a target's health stands there.</summary>
    private const float AboveWindows = 58;

    /// <summary>So much lower it lies while a new level is celebrated.</summary>
    private const float BelowLevel = 112;

    [Authored] private Color increaseColor = new(0, 1, 0);
    [Authored] private Color decreaseColor = new(1, 0, 0);
    [Authored] private TextGraphic battlePowerDelta = null!;

    /// <summary>In the world it fades towards its sides.</summary>
    [Authored] private SceneObject band = null!;

    /// <summary>Nothing shines through it.</summary>
    [Authored] private SceneObject ground = null!;

    public void SetUp(int deltaBattlePower)
    {
        if (deltaBattlePower == 0)
        {
            OnClose(true);
            return;
        }
        SetBattlePowerChanged(deltaBattlePower);
        var isOverWindow = !Global.UIManager.IsWorldInFront;
        ground.Show(isOverWindow);
        band.Show(!isOverWindow);
        if (isOverWindow) Rect.AnchoredPosition = new Vector2(0, AboveWindows);
        else MakeRoomForLevel();
        CallLater(nameof(CloseNow), SecondsShown);
    }

    /// <summary>What a new level brings is often told before the level itself.</summary>
    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (!ground.ActiveSelf) MakeRoomForLevel();
    }

    public void SetBattlePowerChanged(float deltaValue)
    {
        if (battlePowerDelta == null) return;
        var sign = deltaValue > 0 ? "+" : "-";
        battlePowerDelta.Text = string.Create(CultureInfo.InvariantCulture, $"{sign}{MathF.Abs(deltaValue):n0}");
        battlePowerDelta.Color = deltaValue > 0 ? increaseColor : decreaseColor;
    }

    public void CloseNow() => OnClose(true);

    private void MakeRoomForLevel()
    {
        if (UILevelUpWidget.Shown is not null) Rect.AnchoredPosition = new Vector2(0, -BelowLevel);
    }
}
