/*
 * Writes the experience within a level as a percentage with both amounts and fills a gauge to the
 * same share, or shows a fixed text and a full gauge at the highest level.
 */
using System.Globalization;
using DB.game;
using Engine.UI;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>Writes how far a guardian has come within its level.</summary>
internal static class GuardianExperience
{
    private const int Most = 700640, PartOfLevel = 700777;

    public static void Show(t_guardian guardian, TextGraphic text, Image gauge)
    {
        // A guardian without a growth row is shown as full too.
        if (guardian.IsMaxLevel || guardian.tblBaseGrowth is not { } level) ShowMost(text, gauge);
        else Show(level, guardian.exp, text, gauge);
    }

    /// <param name="experience">Gathered within the level.</param>
    public static void Show(BaseGrowth level, int experience, TextGraphic text, Image gauge)
    {
        // 150 of 400 gives 0.375, written as 37.5. A level that needs nothing counts as full,
        // which also avoids dividing by zero.
        var part = level.NeedExp > 0 ? Math.Clamp((float)experience / level.NeedExp, 0, 1) : 1;
        text.SetText(PartOfLevel, (part * 100).ToString("0.##", CultureInfo.InvariantCulture), experience, level.NeedExp);
        gauge.FillAmount = part;
    }

    public static void ShowMost(TextGraphic text, Image gauge)
    {
        text.SetText(Most);
        gauge.FillAmount = 1;
    }
}
