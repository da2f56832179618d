/*
 * Writes one runner's outcome in one race into a row of texts, from values that the caller has
 * already worked out.
 */
using Engine.UI;

namespace Game;

/// <summary>What one runner brought in one race.</summary>
public sealed partial class RaceResultRow : UIComponent
{
    [Authored] private TextGraphic _playIndex = null!;
    [Authored] private TextGraphic _runnerEntryNumber = null!;
    [Authored] private TextGraphic _guardianName = null!;
    [Authored] private TextGraphic _encourageCount = null!;
    [Authored] private TextGraphic _rewardCount = null!;

    public void Show(int race, int entry, string name, int units, long reward)
    {
        (_playIndex.Text, _runnerEntryNumber.Text, _guardianName.Text) = (race.ToString("N0"), entry.ToString("N0"), name);
        (_encourageCount.Text, _rewardCount.Text) = (units.ToString("N0"), reward.ToString("N0"));
        // A reward of 0 is still written, but in the quiet colour; only more than 0 turns gold.
        _rewardCount.Color = reward > 0 ? Palette.Gold : Palette.Quiet;
    }
}
