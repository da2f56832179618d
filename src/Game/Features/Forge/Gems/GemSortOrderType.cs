/*
 * Picks the leading sort key of UIGemItemList, where anything but SocketType sorts by grade.
 */
namespace Game;

public enum GemSortOrderType
{
    None = 0,
    Grade = 1,
    SocketType = 2,
}
