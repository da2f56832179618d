namespace Game;

public static class QuestHelper
{
    /// <summary>How many things a task counts: up to the last quantity before the first 0.</summary>
    public static int GetObjectiveCount(int[] objectiveQuantity)
    {
        var end = Array.IndexOf(objectiveQuantity, 0);
        return objectiveQuantity.AsSpan(0, end < 0 ? objectiveQuantity.Length : end).LastIndexOfAnyInRange(1, int.MaxValue) + 1;
    }
}
