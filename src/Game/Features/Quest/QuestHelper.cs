namespace Game;

public static class QuestHelper
{
    /// <summary>How many elements of a row count: up to the last one above 0 before the first 0.</summary>
    public static int GetObjectiveCount(int[] objectiveQuantity)
    {
        var end = Array.IndexOf(objectiveQuantity, 0);
        return objectiveQuantity.AsSpan(0, end < 0 ? objectiveQuantity.Length : end).LastIndexOfAnyInRange(1, int.MaxValue) + 1;
    }
}
