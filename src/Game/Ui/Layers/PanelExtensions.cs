using System.Numerics;
using Engine.UI;

namespace Game;

internal static class PanelExtensions
{
    /// <summary>Puts a rectangle on top of a panel's others, over its whole size.</summary>
    public static void AddStretched(this Rect panel, Rect child)
    {
        child.SetParent(panel, keepWorld: false);
        child.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
        child.Owner.Layer = panel.Owner.Layer;
        child.Stretch();
    }
}
