using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Opens a panel beside a touched place, towards the middle of the screen so that it stays on it.</summary>
public sealed partial class UIPositionAnchor : UIComponent
{
    /// <param name="position">In the world, whose origin is the middle of the screen.</param>
    public void SetPosition(Vector3 position)
    {
        AnchorPosition(position);
        Rect.Position = position;
    }

    public void AnchorPosition(Vector3 position) => SetPivot(position.X > 0 ? 1 : 0, position.Y > 0 ? 1 : 0);

    public void SetPivot(float x, float y) => Rect.Pivot = new Vector2(x, y);
}
