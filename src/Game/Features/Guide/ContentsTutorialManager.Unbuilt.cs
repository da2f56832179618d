namespace Game;

/// <summary>Explains each screen when it is first seen.</summary>
public static partial class ContentsTutorialManager
{
    /// <summary>True when there was something to explain.</summary>
    public static bool StartTutoral(string widgetName, int subTabIndex) => Unbuilt.Answer(false);

    public static void Initialize() => Unbuilt.Tell();
}
