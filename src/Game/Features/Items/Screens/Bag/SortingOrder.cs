/*
 * Names the directions of a sort, with zero for none.
 */
namespace Game;

public enum SortingOrder
{
    _NONE = 0,
    _ASCENDING = 1,
    _DESCENDING = 2,
}
