using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Scales what stands in a slot to the slot's size. It is enabled only while there is something to do.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class SlotScaler : UIComponent
{
    /// <summary>The size for which the contents were drawn.</summary>
    public Vector2 baseSize;
    public Rect? target;
    public List<Transform> soruce = [];

    private float currScale;

    public void SetDirty() => Enabled = true;

    public void UpdateSize()
    {
        var scale = target ? MathF.Min(target.Width / baseSize.X, target.Height / baseSize.Y) : 1;
        if (scale == currScale || !float.IsFinite(scale)) return;
        currScale = scale;
        foreach (var item in soruce)
            if (item) item.LocalScale = new Vector3(scale, scale, 1);
    }

    protected override void OnEnabled()
    {
        Enabled = false;
        UpdateSize();
    }

    protected override void OnSizeChanged() => SetDirty();
}
