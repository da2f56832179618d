namespace Game;

/// <summary>Shows and hides parts; one that is missing or gone is left alone.</summary>
public static class Showing
{
    public static void Show(this SceneObject? part, bool isShown)
    {
        if (part) part.SetActive(isShown);
    }

    public static void Show(this IReadOnlyList<SceneObject?>? parts, bool isShown)
    {
        for (var i = 0; i < parts.SafeCount(); i++) parts![i].Show(isShown);
    }

    public static void Show(this Component? part, bool isShown)
    {
        if (part) part.Owner.SetActive(isShown);
    }
}
