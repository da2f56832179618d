using System.Numerics;

namespace Engine.UI;

public partial class Selectable
{
    private static readonly List<SceneObject> s_hits = [];

    /// <summary>Whether a tap on its middle would reach it now, so that a key may do the same.</summary>
    public bool IsInReach
    {
        get
        {
            if (!Host.Current.Pointer.Enabled || !ActiveAndEnabled || !IsInteractable) return false;
            var rect = (Rect)Transform;
            var middle = Rect.ToScreen(rect.ToWorld(new Vector3(rect.Center, 0)), GetComponentInParent<Canvas>()!.Root.Camera);
            // What waits beside the picture to slide in lies under no window there.
            if (!Screen.SafeArea.Contains(middle.X, middle.Y)) return false;
            s_hits.Clear();
            Host.Current.Pointer.FindHits(middle, s_hits);
            return s_hits is [var top, ..] && top.Transform.IsChildOf(Transform);
        }
    }
}
