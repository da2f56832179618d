/*
 * Holds the names and paths by which display objects are found; some are plain names with a
 * leading "#", others are paths with a parent before the slash.
 */
namespace Const;

/// <summary>Objects and effects of the display over a world.</summary>
public static class UI
{
    public const string HUD_DEBUG_LABEL = "#DebugLabel";
    public const string HUD_HP = "#HP";
    public const string HUD_RP = "#RP";
    public const string HUD_REVERSAL_CHARGE1 = "group2/UIFX_Ingame_Text_Reversal01";
    public const string HUD_REVERSAL_CHARGE2 = "group2/UIFX_Ingame_Text_Reversal02";
    public const string HUD_REVERSAL_CHARGE3 = "group2/UIFX_Ingame_Text_Reversal03";
    /// <summary>
    /// Charge 0 breaks the numbering: its object ends in "_End", not in "00", so the path cannot be
    /// built from the count.
    /// </summary>
    public const string HUD_REVERSAL_CHARGE0 = "group2/UIFX_Ingame_Text_Reversal_End";
}
