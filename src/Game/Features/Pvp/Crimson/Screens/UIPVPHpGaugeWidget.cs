using Engine.UI;
using MultiGame;
using UIExtension;

namespace Game;

/// <summary>The health of a duellist, with his name and strength.</summary>
public sealed partial class UIPVPHpGaugeWidget : PlayerHpGaugeWidget
{
    private const int VictoryText = 922000073;

    /// <summary>The first three, by their place in the line-up.</summary>
    private static readonly int[] s_orders = [922000081, 922000082, 922000083];

    /// <summary>Marks the own character.</summary>
    [Authored] private SceneObject playerCommander = null!;
    [Authored] private TextGraphic displayBattlePowerLabel = null!;

    /// <summary>When he fights, where several follow each other.</summary>
    [Authored] private TextGraphic displayBattleOrderLabel = null!;
    [Authored] private TextGraphic displayWinLabel = null!;

    /// <summary>This one has won.</summary>
    public void ShowVictory() => displayWinLabel.Text = TextExtension.GetText(VictoryText);

    protected override void InitTargetCharacterInfo()
    {
        base.InitTargetCharacterInfo();
        if (TargetCharacter.Live() is not { } target) return;
        var peer = target._peerInfo as NetPlayer;
        Write(displayNameLabel, Engine.Text.Markup.Plain(target.DisplayName ?? ""));
        OnChanageLevel(target.Stat.level);
        playerCommander.SetActive(target == OwnPlayer.Current);
        displayBattlePowerLabel.Text = $"{peer?.CharacterInfo?.BattlePower ?? 0:n0}";
        displayBattleOrderLabel.Text = peer?.battle_order is > 0 and var order && order <= s_orders.Length ? TextExtension.GetText(s_orders[order - 1]) : "";
        displayWinLabel.Text = "";
    }
}
