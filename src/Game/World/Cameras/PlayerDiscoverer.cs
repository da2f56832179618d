using System.Numerics;

namespace Game;

/// <summary>
/// Makes things transparent that stand between the camera and the player, and solid again a while after they no longer do. Walls do so
/// only where they leave the camera no room before them.
/// </summary>
[StepOrder(101)]
public partial class PlayerDiscoverer : Component
{
    private const int Things = 1 << (int)eObjectLayer.Prop | 1 << (int)eObjectLayer.Obstacle, Walls = 1 << (int)eObjectLayer.Wall;
    private const QueryOptions Everything = QueryOptions.StartOverlaps | QueryOptions.Triggers;
    private const float SecondsBetweenLooks = 0.1f;

    /// <summary>Metres above the player's feet.</summary>
    private const float Chest = 1.1f;

    /// <summary>The way from the camera to the player must be free so far to each side.</summary>
    private const float Breadth = 0.25f;

    /// <summary>Close to the camera, also what stands beside the way fills half the picture.</summary>
    private const float BreadthAtCamera = 0.9f, Close = 2.5f;

    /// <summary>The camera may touch a wall without looking through it.</summary>
    private const float BreadthAtWalls = 0.05f;

    /// <summary>In a fight the camera stands far behind a wall, and what is beside the gap must not cover the ground.</summary>
    private const float BreadthOfGap = 3;

    /// <summary>A camera that is so far away from where it was has not got there by flying, and nobody saw what is in its way solid.</summary>
    private const float Leap = 5;

    private static readonly PropertyId s_alpha = "_Alpha";

    /// <summary>How transparent things become.</summary>
    public float TransparentValue = 0.2f;

    // Seconds from solid to transparent, and back.
    public float TransparentTime = 0.35f;
    public float RestoreTime = 0.35f;

    /// <summary>Seconds that a thing stays transparent after it was last in the way.</summary>
    public float WaitToRestore = 1;

    private readonly List<Transform> _blockerList = [];

    /// <summary>What was in the way, and is not solid yet.</summary>
    private readonly List<Transform> _removingList = [];
    private readonly Dictionary<Transform, double> _addedTimeDict = [];
    private readonly List<Renderer> _renderers = [];
    private readonly RayHit[] _hits = new RayHit[32];
    private float _untilLook;
    private Vector3 _place = new(float.PositiveInfinity);

    /// <summary>Takes what is in the way from now on.</summary>
    public void updateBlockerList(ReadOnlySpan<RayHit> hits)
    {
        foreach (var blocker in _blockerList)
            if (!_removingList.Contains(blocker)) _removingList.Add(blocker);
        _blockerList.Clear();
        foreach (var hit in hits)
        {
            if (!CameraWalls.IsSeen(hit.Collider)) continue;
            var thing = hit.Collider.Transform;
            if (_blockerList.Contains(thing)) continue;
            _addedTimeDict[thing] = Clock.GameTime;
            _blockerList.Add(thing);
            _removingList.Remove(thing);
        }
    }

    /// <summary>One step of fading.</summary>
    public void updateBlockerAlpha()
    {
        var range = 1 - TransparentValue;
        foreach (var blocker in _blockerList)
            if (AlphaOf(blocker) is { } alpha && alpha > TransparentValue)
                SetAlpha(MathF.Max(TransparentValue, alpha - Clock.Delta * range / TransparentTime));

        for (var i = _removingList.Count - 1; i >= 0; i--)
        {
            var thing = _removingList[i];
            if (thing && Clock.GameTime < _addedTimeDict[thing] + WaitToRestore) continue;
            var alpha = AlphaOf(thing);
            if (alpha < 1)
            {
                SetAlpha(MathF.Min(1, alpha.Value + Clock.Delta * range / RestoreTime));
                continue;
            }
            if (alpha is not null) MakeSolid();
            _removingList.RemoveAt(i);
            _addedTimeDict.Remove(thing);
        }
    }

    protected override void OnDisabled() => ShowBodies();

    protected override void OnLateFrame()
    {
        if ((_untilLook -= Clock.UnscaledDelta) <= 0)
        {
            _untilLook = SecondsBetweenLooks;
            LookForBlockers();
            if (Vector3.Distance(_place, Transform.Position) > Leap) FadeAtOnce();
            _place = Transform.Position;
        }
        updateBlockerAlpha();
        FadeBodies();
    }

    private void FadeAtOnce()
    {
        foreach (var blocker in _blockerList)
            if (AlphaOf(blocker) > TransparentValue) SetAlpha(TransparentValue);
    }

    private void LookForBlockers()
    {
        var count = 0;
        if (OwnPlayer.Current is { } player)
        {
            var from = Transform.Position;
            var chest = player.TF.Position + Vector3.UnitY * Chest;
            var way = chest - from;
            LookForBodies(from, chest);
            var length = way.Length();
            count = Physics.SphereCast(from, Breadth, way, length, Things, _hits, Everything);
            count += Physics.SphereCast(from, BreadthAtCamera, way, MathF.Min(Close, length / 2), Things, _hits.AsSpan(count), Everything);
            var walls = Physics.SphereCast(from, BreadthAtWalls, way, length, Walls, _hits.AsSpan(count), Everything);
            float? behindWalls = null;
            foreach (var wall in _hits.AsSpan(count, walls)) behindWalls = MathF.Max(behindWalls ?? 0, wall.Distance);
            count += walls;
            if (QXFollowCamera.OpponentOf(player) is { } opponent) count += LookForCoverOf(opponent, from, count);
            if (behindWalls is { } behind && QXFollowCamera.FoeOf(player) is not null)
                count += Physics.SphereCast(from, BreadthOfGap, way, behind, Things | Walls, _hits.AsSpan(count), Everything);
        }
        updateBlockerList(_hits.AsSpan(0, count));
    }

    /// <summary>What hides a boss and the ground between him and the player.</summary>
    private int LookForCoverOf(Monster opponent, Vector3 from, int count)
    {
        var way = opponent.GetPosition() + Vector3.UnitY * Chest - from;
        return Physics.SphereCast(from, Breadth, way, way.Length(), Things | Walls, _hits.AsSpan(count), Everything);
    }

    /// <summary>Gathers the thing's renderers; the first one speaks for all. None where nothing can fade.</summary>
    private float? AlphaOf(Transform thing)
    {
        _renderers.Clear();
        if (!thing) return null;
        thing.Owner.GetComponentsInChildren(_renderers);
        return _renderers is [{ SharedMaterial: { } material } first, ..] && material.Has(s_alpha) ? first.Material!.GetFloat(s_alpha) : null;
    }

    private void SetAlpha(float alpha)
    {
        foreach (var renderer in _renderers)
            foreach (var material in renderer.Materials)
                if (material.Has(s_alpha)) material.Set(s_alpha, alpha);
    }

    /// <summary>Solid things share their materials again, which is cheaper to draw.</summary>
    private void MakeSolid()
    {
        foreach (var renderer in _renderers)
        {
            foreach (var own in renderer.Materials) EngineObject.Destroy(own);
            renderer.SharedMaterials = renderer.SharedMaterials;
        }
    }
}
