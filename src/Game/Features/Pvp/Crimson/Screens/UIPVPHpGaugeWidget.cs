using Engine.UI;
using MultiGame;

namespace Game;

/// <summary>The health of a duellist, with his name and strength.</summary>
public sealed partial class UIPVPHpGaugeWidget : PlayerHpGaugeWidget
{
    /// <summary>Marks the own character.</summary>
    [Authored] private SceneObject playerCommander = null!;
    [Authored] private TextGraphic displayBattlePowerLabel = null!;

    protected override void InitTargetCharacterInfo()
    {
        base.InitTargetCharacterInfo();
        if (TargetCharacter.Live() is not { } target) return;
        Write(displayNameLabel, Engine.Text.Markup.Plain(target.DisplayName ?? ""));
        OnChanageLevel(target.Stat.level);
        playerCommander.SetActive(target == OwnPlayer.Current);
        displayBattlePowerLabel.Text = $"{(target._peerInfo as NetPlayer)?.CharacterInfo?.BattlePower ?? 0:n0}";
    }
}
