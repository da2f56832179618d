using TBL.ContentsTable;

namespace Game;

/// <summary>What the people of the town do for the player beside talk.</summary>
internal static class Services
{
    /// <summary>Whether the screen that a content opens exists.</summary>
    public static bool IsThere(int contentsId) =>
        Contents.Map_.TryGetValue(contentsId, out var contents) && Global.UIManager.IsDrawn(contents.UIMainClassName);
}
