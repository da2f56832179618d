/*
 * Writes one player of a past battle into its texts and icon; UIPVPHonorWarRecordSlot chooses the
 * player and calls SetPlayerStat.
 */
using Engine.UI;
using TBL.PlayerTable;

namespace Game;

/// <summary>A player in the list of the last honor battles.</summary>
public sealed partial class UIPVPHonorRecordPlayer : Component
{
    [Authored] private TextGraphic linkName = null!;
    [Authored] private TextGraphic linkLevel = null!;
    [Authored] private TextGraphic linkBattlePower = null!;
    [Authored] private Image linkClassIcon = null!;

    public void SetPlayerStat(string playerName, int level, int battlePower, eCharacterClassType classType)
    {
        linkName.Text = Engine.Text.Markup.Plain(playerName);
        (linkLevel.Text, linkBattlePower.Text) = (level.ToString(), $"{battlePower:n0}");
        // The icon is found through the first row with this class type; without one, the slot
        // keeps the icon it had before.
        if (Array.Find(Character.Array_, row => row.ClassType == classType) is { } row) linkClassIcon.Sprite = Global.UIManager.GetIconSprite(row.ClassSmallIcon, pooling: true);
    }
}
