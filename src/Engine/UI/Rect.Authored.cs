using System.Numerics;

namespace Engine.UI;

public sealed partial class Rect
{
    /// <summary>
    /// Templates write "anchors" (the parent's fractions: left, bottom, right, top), "pivot", "pos" relative to the anchors, and
    /// "size", which is added to the anchors' distance.
    /// </summary>
    public override bool SetAuthored(string name, in AuthoredValue value)
    {
        switch (name)
        {
            case "anchors":
                var anchors = new Vector4(_anchorMin, _anchorMax.X, _anchorMax.Y);
                value.Read(ref anchors);
                (_anchorMin, _anchorMax) = (new Vector2(anchors.X, anchors.Y), new Vector2(anchors.Z, anchors.W));
                break;
            case "pivot":
                value.Read(ref _pivot);
                PlaceChildren();
                break;
            case "pos": value.Read(ref _anchoredPosition); break;
            case "size": value.Read(ref _sizeDelta); break;
            default: return base.SetAuthored(name, value);
        }
        Place();
        return true;
    }

    public override void CopyAuthored(IAuthored from, Copying copying)
    {
        base.CopyAuthored(from, copying);
        var original = (Rect)from;
        (_anchorMin, _anchorMax, _pivot) = (original._anchorMin, original._anchorMax, original._pivot);
        (_anchoredPosition, _sizeDelta, _size) = (original._anchoredPosition, original._sizeDelta, original._size);
    }
}
