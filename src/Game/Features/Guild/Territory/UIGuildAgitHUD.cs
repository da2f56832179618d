/*
 * Names the guildhall's own revive part for this page and hides the thumbnail conversation box.
 */
namespace Game;

/// <summary>The page over a guildhall.</summary>
public sealed partial class UIGuildAgitHUD : ModeBattlePage
{
    protected override eHUDName RevivePart => eHUDName.ReviveGuildAgit;

    protected override ReadOnlySpan<eHUDName> HiddenParts => [eHUDName.ThumbnailConversationBox];
}
