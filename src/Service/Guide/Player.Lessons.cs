namespace Service;

internal sealed partial class Player
{
    /// <summary>Lessons go on wherever the character is.</summary>
    public void KeepLesson(int lesson, bool isCompleted, Action<eSERVER_ERROR> answer) => this.Do(deed =>
    {
        var kept = deed.Mine.Tables.tutorial_force;
        (kept.tutorial_id, kept.is_completed) = (lesson, isCompleted);
    }, answer);
}
