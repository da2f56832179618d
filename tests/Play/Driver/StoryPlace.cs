using System.Globalization;

namespace Play.Driver;

/// <summary>How far a character has come in the story, and how well it is in hundredths of its health.</summary>
internal readonly record struct StoryPlace(int Quest, int Task, int Done, int Goal, int Level, int Health, bool IsBusy)
{
    public bool IsTaskDone => Done >= Goal;

    /// <summary>None when there is nothing more to do in it.</summary>
    public static StoryPlace? Read(string answer)
    {
        if (answer.Split(' ') is not [var quest, var task, var done, var goal, var level, var health, var state]) return null;
        return new StoryPlace(Number(quest), Number(task), Number(done), Number(goal), Number(level), Number(health), state == "busy");

        static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }
}
