namespace Game;

public static class FxPlayerExtentions
{
    /// <summary>Plays one of several effects, if there is such a one.</summary>
    public static void Play(this IReadOnlyList<FxPlay?> list, int index)
    {
        if (index >= 0 && index < list.Count) list[index].Live()?.Play();
    }
}
