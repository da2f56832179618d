/*
 * Writes one player's state into a ranking row, or blanks the row. SetPlayerState writes marks and
 * texts anew and shows again what ResetPlayerState has hidden, so a row can pass from one player
 * to another without a reset in between.
 */
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>One player in the ranking of a mine war.</summary>
public sealed partial class UIGuildMineWarPlayerStateSlot : UIComponent
{
    [Authored] private SceneObject _myMark = null!;
    [Authored] private SceneObject? _rank;
    [Authored] private TextGraphic _rankText = null!;
    [Authored] private SceneObject? _mvp;
    [Authored] private TextGraphic _userName = null!;
    [Authored] private TextGraphic _killCount = null!;
    [Authored] private TextGraphic _mineral = null!;

    private TextGraphic[] Texts => [_rankText, _userName, _killCount, _mineral];

    public void SetPlayerState(GuildManager.MineWarPlayerState state, int rank)
    {
        // Matched by scene id, not by name; without an own player no row is marked.
        var isOwn = OwnPlayer.Current is { } own && own.NetworkSceneId == state._networkSceneId;
        _myMark.SetActive(isOwn);
        _rank.Show(true);
        _mvp.Show(state._isMvp);
        _rankText.Text = $"{rank}";
        _userName.Text = Markup.Plain(state._name);
        _killCount.Text = $"{state._killCount}";
        _mineral.Text = $"{state._mineral + state._gameRewardMineral}";
        // White is written back too, since the row may have held the own player before. The rank
        // keeps its colour.
        foreach (var text in (ReadOnlySpan<TextGraphic>)[_userName, _killCount, _mineral]) text.Color = isOwn ? MineWarColors.Own : Color.White;
        foreach (var text in Texts) text.Show(true);
    }

    public void ResetPlayerState()
    {
        _myMark.SetActive(false);
        _rank.Show(false);
        _mvp.Show(false);
        foreach (var text in Texts) text.Show(false);
    }
}
