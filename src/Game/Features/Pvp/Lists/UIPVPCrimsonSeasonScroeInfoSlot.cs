using Engine.UI;
using TBL.PvpCrimsonBattle;
using UIExtension;

namespace Game;

/// <summary>What a place brings each night.</summary>
public sealed partial class UIPVPCrimsonSeasonScroeInfoSlot : Component
{
    private const int PointText = 40000074;

    /// <summary>By rank, the best first; the last one is everybody else's.</summary>
    [Authored] private Color[] uiRankColor = null!;
    [Authored] private TextGraphic linkRanking = null!;
    [Authored] private TextGraphic linkScore = null!;

    public void Init(SeasonPoint seasonPoint)
    {
        // A place brings this to all between it and the one before.
        var above = SeasonPoint.Array_.Where(step => step.Ranking < seasonPoint.Ranking).Select(static step => (int)step.Ranking).DefaultIfEmpty().Max();
        linkRanking.Text = UIPVPCrimsonBattleScene.GetRankRangeText(above + 1, seasonPoint.Ranking);
        linkRanking.Color = uiRankColor[Math.Clamp(seasonPoint.Ranking - 1, 0, uiRankColor.Length - 1)];
        linkScore.Text = TextExtension.GetText(PointText, seasonPoint.PointValue);
    }
}
