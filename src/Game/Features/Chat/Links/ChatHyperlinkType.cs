/*
 * Tells kinds of link apart; the numbers travel in the JSON, so keep them unchanged.
 */
namespace Game;

public enum ChatHyperlinkType
{
    None = 0,
    DungeonInvite = 1,
}
