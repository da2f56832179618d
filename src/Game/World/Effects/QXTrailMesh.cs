using System.Numerics;

namespace Game;

/// <summary>Draws the ribbon that a moving edge leaves behind in the world.</summary>
public sealed partial class QXTrailMesh : Component
{
    /// <summary>What the edge is taken from.</summary>
    public enum PositionType
    {
        TwoTransform = 0,
        OneTransform = 1,
    }

    private static readonly Curve s_taper = new((0, 1), (1, 0));

    public PositionType Position;
    public Transform? StartTransform;
    public Transform? EndTransform;
    [Waiting("Blades have two ends.")]
    public Transform? PositionTransform;

    /// <summary>Above the one transform, and below it.</summary>
    public float StartOffset = 1, EndOffset = 1;
    public Material? TrailMaterial;

    /// <summary>Along the ribbon, 0 at the edge.</summary>
    public Gradient ColorGradient = Gradient.White;

    /// <summary>The share of the edge's length, along the ribbon; it narrows to nothing unless set.</summary>
    public Curve? WidthCurve;

    /// <summary>Longer steps are filled in along a smooth curve; 0 leaves them straight.</summary>
    public float MinDistance = 0.1f;

    /// <summary>Seconds that a piece of the ribbon stays.</summary>
    public float LifeTime = 1;

    /// <summary>The edges so far, newest first.</summary>
    private readonly List<TrailPosition> mTrailPosition = [];

    private readonly TrailRibbon _ribbon = new();
    private MeshRenderer? mMeshRenderer;
    private float mLastTime;
    private Vector3 mLastStartPosition;
    private Vector3 mLastEndPosition;

    /// <summary>The edge of the frame before the last one: with few frames it alone tells how the way bends.</summary>
    private Vector3 _earlierStart, _earlierEnd;

    /// <summary>How many edges make the ribbon now.</summary>
    public int EdgeCount => mTrailPosition.Count;

    /// <summary>The point at a share of the way from the second to the third of four points that a curve runs through.</summary>
    public static Vector3 CatMullRomPosition(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
        0.5f * (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * (t * t) + (3 * p1 - p0 - 3 * p2 + p3) * (t * t * t));

    /// <summary>The edge as it is now; false while it cannot be told.</summary>
    public bool GetStartEndPosition(out Vector3 start, out Vector3 end)
    {
        start = end = Vector3.Zero;
        switch (Position)
        {
            case PositionType.TwoTransform:
                if (StartTransform == null || EndTransform == null) return false;
                (start, end) = (StartTransform.Position, EndTransform.Position);
                return true;
            case PositionType.OneTransform:
                if (PositionTransform == null) return false;
                var (place, up) = (PositionTransform.Position, PositionTransform.Up);
                (start, end) = (place + up * StartOffset, place - up * EndOffset);
                return true;
            default: return true;
        }
    }

    protected override void OnCreated()
    {
        if (WidthCurve is not { Keys.Count: > 0 }) WidthCurve = s_taper;
        mMeshRenderer = new SceneObject("_TrailMesh_").AddComponent<MeshRenderer>();
        mMeshRenderer.Mesh = _ribbon.Mesh;
        mMeshRenderer.SharedMaterial = TrailMaterial;
        (mMeshRenderer.CastsShadows, mMeshRenderer.ReceivesShadows) = (false, false);
        Utility.SetLayerRecursive(mMeshRenderer.Transform, Owner.Layer);
    }

    /// <summary>Nothing joins this place to where the ribbon ended.</summary>
    protected override void OnEnabled()
    {
        if (GetStartEndPosition(out var start, out var end)) (mLastStartPosition, mLastEndPosition) = (start, end);
    }

    protected override void OnLateFrame()
    {
        if (mMeshRenderer == null) return;
        if (mMeshRenderer.Owner.Layer != Owner.Layer) Utility.SetLayerRecursive(mMeshRenderer.Transform, Owner.Layer);
        var before = mLastTime;
        mLastTime += Clock.Delta;
        if (!GetStartEndPosition(out var start, out var end)) return;
        if (start != mLastStartPosition || end != mLastEndPosition)
        {
            var isFirst = mTrailPosition.Count == 0;
            if (MinDistance > 0 && !isFirst) FillIn(start, end, before);
            mTrailPosition.Insert(0, new TrailPosition(mLastTime, start, end));
            (_earlierStart, _earlierEnd) = isFirst ? (start, end) : (mLastStartPosition, mLastEndPosition);
            (mLastStartPosition, mLastEndPosition) = (start, end);
        }
        DropOld();
        _ribbon.Build(mTrailPosition, WidthCurve!, ColorGradient);
        if (mMeshRenderer.SharedMaterial != TrailMaterial) mMeshRenderer.SharedMaterial = TrailMaterial;
    }

    protected override void OnDisabled()
    {
        mTrailPosition.Clear();
        _ribbon.Clear();
        mLastTime = 0;
    }

    protected override void OnDestroyed()
    {
        if (mMeshRenderer) EngineObject.Destroy(mMeshRenderer.Owner);
        EngineObject.Destroy(_ribbon.Mesh);
    }

    private void FillIn(Vector3 start, Vector3 end, float time)
    {
        var newest = mTrailPosition[0];
        var (nextStart, nextEnd) = (Onwards(_earlierStart, newest.Start, start), Onwards(_earlierEnd, newest.End, end));
        var way = MathF.Max(Vector3.Distance(start, newest.Start), Vector3.Distance(end, newest.End));
        for (var done = MinDistance; done < way; done += MinDistance)
        {
            var share = done / way;
            mTrailPosition.Insert(0, new TrailPosition(
                time + share * Clock.Delta,
                CatMullRomPosition(_earlierStart, newest.Start, start, nextStart, share),
                CatMullRomPosition(_earlierEnd, newest.End, end, nextEnd, share)));
        }
    }

    /// <summary>Where the way goes on that bends as it did.</summary>
    private static Vector3 Onwards(Vector3 earlier, Vector3 last, Vector3 now) => earlier + 3 * (now - last);

    private void DropOld()
    {
        var last = mTrailPosition.Count - 1;
        while (last >= 0 && mLastTime - mTrailPosition[last].Time > LifeTime) last--;
        mTrailPosition.RemoveRange(last + 1, mTrailPosition.Count - last - 1);
    }
}
