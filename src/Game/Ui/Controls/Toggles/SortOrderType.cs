namespace Game;

/// <summary>What a list is sorted by.</summary>
public enum SortOrderType
{
    None = 0,
    Level = 1,
    Grade = 2,
    Quality = 3,
}
