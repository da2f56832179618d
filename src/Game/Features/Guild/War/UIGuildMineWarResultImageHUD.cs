/*
 * Shows one of four pictures for the end of a mine war, then makes way for the score page.
 * SetWinType picks the picture and the side named with it, while enabling the page starts a
 * routine that waits, opens UIGuildMineWarScoreResult and hides this page. Hiding it earlier stops
 * the routine, so the score page is then not opened from here.
 */
using System.Collections;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Says in a word how a mine war ended; the figures follow.</summary>
public sealed partial class UIGuildMineWarResultImageHUD : UIHUD
{
    private const int Attackers = 62000204, Defenders = 62000205;

    [Authored] private SceneObject _winObject = null!;
    [Authored] private SceneObject _loseObject = null!;
    [Authored] private SceneObject _drawObject = null!;
    [Authored] private SceneObject _surrenObject = null!;
    [Authored] private TextGraphic _winTeamText = null!;
    [Authored] private TextGraphic _loseTeamText = null!;
    [Authored] private TextGraphic _surrenTeamText = null!;
    [Authored] private float _waitTime = 5;

    /// <summary>Names the winner to who has won, else who has lost or given up.</summary>
    public void SetWinType(eTeamType winTeam, bool isSurren)
    {
        var haveAttackersWon = winTeam == GuildManager.MineWarInfo._attackTeam;
        var (winner, loser) = haveAttackersWon ? (Attackers, Defenders) : (Defenders, Attackers);
        // Surrender is asked first, so both sides see the same picture, with the side that gave
        // up: if the attackers win that way, the text is Defenders. Without an own player a
        // decided war falls to the last case.
        if (isSurren) Show(_surrenObject, _surrenTeamText, loser);
        else if (winTeam == eTeamType.NONE) Show(_drawObject, null, 0);
        else if (winTeam == OwnPlayer.Current?.characterTeam) Show(_winObject, _winTeamText, winner);
        else Show(_loseObject, _loseTeamText, loser);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        StartRoutine(CloseAfterwards());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopAllRoutines();
    }

    private void Show(SceneObject image, TextGraphic? who, int text)
    {
        foreach (var other in (ReadOnlySpan<SceneObject>)[_winObject, _loseObject, _drawObject, _surrenObject]) other.SetActive(other == image);
        if (who != null) who.SetText(text);
    }

    private IEnumerator CloseAfterwards()
    {
        // The page shows and hides all its parts once before it begins.
        if (!GuildManager.MineWarInfo._isEnd) yield break;
        yield return Wait.Seconds(_waitTime);
        Global.UIManager.OpenUIScene<UIGuildMineWarScoreResult>();
        SetActive(false);
    }
}
