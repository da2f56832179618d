/*
 * Shows one clear-time limit in minutes and seconds, with as many point marks lit as that time
 * earns.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>How many points a time earns.</summary>
public sealed partial class DailyDungeonClearSlot : UIComponent
{
    internal const int MinutesAndSeconds = 68300205;

    [Authored] private TextGraphic textClearDetail = null!;
    [Authored] private SceneObject[] clearPointArray = [];

    public void Set(int limitTime, int pointCount)
    {
        // A limit of 150 seconds is written with "02" and "30".
        textClearDetail.SetText(MinutesAndSeconds, (limitTime / 60).ToString("d2"), (limitTime % 60).ToString("d2"));
        foreach (var (i, mark) in clearPointArray.Index()) mark.SetActive(i < pointCount);
    }
}
