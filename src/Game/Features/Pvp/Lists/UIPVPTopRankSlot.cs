/*
 * Fills one row of a ranking with the player, his points and how far he moved since the earlier
 * rank.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A line of a list of the best: who he is, his points, and whether he rises.</summary>
public sealed partial class UIPVPTopRankSlot : Component
{
    private const int PointText = 40000074, NewText = 40000134;

    [Authored] private PlayerRow linkPlayer = null!;
    [Authored] private TextGraphic linkScore = null!;
    [Authored] private TextGraphic linkRankChange = null!;
    [Authored] private SceneObject linkRankUp = null!;
    [Authored] private SceneObject linkRankDown = null!;
    [Authored] private SceneObject linkRankStay = null!;

    public void Init(PvpRanked ranked)
    {
        linkPlayer.Show(ranked.Player);
        linkScore.Text = TextExtension.GetText(PointText, $"{ranked.Points:n0}");
        // A smaller rank is better, so old minus new is the gain: from 7 to 3 gives 4, from 3 to 7
        // gives -4. No present rank, or an earlier one of null or 0, gives 0.
        var rise = ranked.Before is > 0 and var before ? before - (ranked.Player.Rank ?? before) : 0;
        linkRankChange.Show(ranked.Before is not null);
        linkRankChange.Text = ranked.Before == 0 ? TextExtension.GetText(NewText) : rise == 0 ? "" : Math.Abs(rise).ToString();
        linkRankUp.SetActive(rise > 0);
        linkRankDown.SetActive(rise < 0);
        // An earlier rank of 0 lights none of the three marks; the label then says NewText.
        linkRankStay.SetActive(ranked.Before > 0 && rise == 0);
    }
}
