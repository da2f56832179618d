using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>An upright rectangle in the x-y plane that notices bodies.</summary>
public sealed partial class BoxCollider2D : Component
{
    public Vector2 Center { get; set; }

    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Tells of an entered area instead of a collision.</summary>
    public bool IsTrigger { get; set; }

    public RectangleF Bounds
    {
        get
        {
            var middle = Transform.ToWorld(new Vector3(Center, 0));
            var scale = Transform.WorldScale;
            var size = new Vector2(Size.X * scale.X, Size.Y * scale.Y);
            return new RectangleF(middle.X - size.X / 2, middle.Y - size.Y / 2, size.X, size.Y);
        }
    }

    protected override void OnEnabled() => Host.Current.Flat.Add(this);

    protected override void OnDisabled() => Host.Current.Flat.Remove(this);
}
