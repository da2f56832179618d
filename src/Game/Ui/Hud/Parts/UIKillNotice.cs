/*
 * Shows a victor and a victim for noticeTime seconds, then hides itself. SetCharacterDeath fills
 * both sides, sets the timer and switches the object on; OnFrame counts down and switches it off.
 * A later death overwrites the one on show and starts the time anew, as nothing is queued.
 */
using Engine.UI;
using TBL.PlayerTable;

namespace Game;

/// <summary>Tells who has beaten whom.</summary>
public partial class UIKillNotice : Component
{
    [Authored] private TextGraphic? attackerName;
    [Authored] private TextGraphic? targetName;
    [Authored] private Image? attackerClassIcon;
    [Authored] private Image? targetClassIcon;
    [Authored] private Color ourColor = Color.White;
    [Authored] private Color enemyColor = Color.White;

    /// <summary>Seconds to show it.</summary>
    [Authored] private float noticeTime = 2;
    private float noticeTimer;

    public void SetCharacterDeath(Player? targetPlayer, Player? attackerPlayer, eTeamType playerTeam)
    {
        // Unless both are players, nothing changes, and a notice on show runs on.
        if (targetPlayer == null || attackerPlayer == null) return;
        noticeTimer = noticeTime;
        Show(attackerPlayer, playerTeam, attackerName, attackerClassIcon);
        Show(targetPlayer, playerTeam, targetName, targetClassIcon);
        Owner.SetActive(true);
    }

    protected override void OnFrame()
    {
        noticeTimer -= Clock.Delta;
        if (noticeTimer >= 0) return;
        noticeTimer = 0;
        Owner.SetActive(false);
    }

    private void Show(Player player, eTeamType playerTeam, TextGraphic? name, Image? classIcon)
    {
        if (name)
        {
            name.Text = Engine.Text.Markup.Plain(player.DisplayName ?? "");
            // The colour follows the team, not the outcome: a victim of playerTeam's side gets
            // ourColor too.
            name.Color = player.characterTeam == playerTeam ? ourColor : enemyColor;
        }
        // A class without a row keeps the icon that was there.
        if (classIcon && Array.Find(Character.Array_, row => row.ClassType == player.characterClass) is { } row)
            classIcon.Sprite = Global.UIManager.GetIconSprite(row.ClassSmallIcon, pooling: true);
    }
}
