using Engine.UI;

namespace Game;

internal static class CanvasGroupExtension
{
    /// <summary>Makes what the group holds invisible and untouchable, while it stays active.</summary>
    public static void SetVisible(this CanvasGroup group, bool visible)
    {
        group.Alpha = visible ? 1 : 0;
        group.BlocksHits = visible;
        group.Interactable = visible;
    }
}
