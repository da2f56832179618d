/*
 * Runs an attack that lingers in the world on its own routines. PlayCycleHit places it and starts
 * UpdateCycle, which moves or scales it each frame until its lifetime is over. StopCycle then ends
 * the hitting, and DelayedDestroy waits for the particles before it calls Destroy. The handle
 * cycleUpdate doubles as the switch for hits: while it is null, OnTriggerEnter ignores whatever
 * enters.
 */
using System.Collections;
using System.Numerics;
using TBL.Skill;

namespace Game;

/// <summary>An attack that stays for a while, and meanwhile stands, grows or travels. It hits whoever it meets, once each time.</summary>
public sealed partial class CycleHitObject : AttackCollider, ITriggerListener
{
    private const float SecondsToGrow = 0.5f;
    private const float Farthest = 100;

    private readonly List<Particles> _particles = [];
    private Routine? cycleUpdate;
    private Routine? _growth;
    private int _scaleCount;
    private float _scaleFactor = 1;
    private float _scaleElapsed;
    private Vector3 _moveTarget;

    public CycleHit? cycleInfo => CurrentAttack?.Info._tblCycleHit;

    public void PlayCycleHit(Attack attack, Commander owner)
    {
        OwnerCharacter = owner;
        Initialize();
        Serve(attack, owner);
        // Without a cycle row no routine is started, and the object is left where it was placed.
        if (cycleInfo is not { } row) return;
        (_scaleCount, _scaleFactor, _scaleElapsed) = (0, 1, 0);
        // The offset is turned together with the object, so a moving hit with a rotation of its
        // own also starts on the side it flies towards.
        var turn = owner.TF.WorldRotation * Rotation.FromEuler(0, row.CycleType == eCycleType.Moving ? row.MovingRotation : 0);
        Transform.LocalScale = Vector3.One;
        Transform.SetPositionAndRotation(owner.TF.Position + Vector3.Transform(new Vector3(row.OffsetWidthRatio, 0, row.OffsetDepthRatio), turn), turn);
        _moveTarget = Transform.Position + Transform.Forward * Farthest;
        cycleUpdate = StartRoutine(UpdateCycle(row));
    }

    /// <summary>Hits nobody more and ends when its particles have died out.</summary>
    public void StopCycle()
    {
        cycleUpdate?.Stop();
        _growth?.Stop();
        cycleUpdate = _growth = null;
        StartRoutine(DelayedDestroy());
    }

    public override void Destroy()
    {
        (_scaleCount, _scaleFactor, _scaleElapsed) = (0, 1, 0);
        base.Destroy();
    }

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        // The layer is tested as one bit of the mask: for layer 3, mask 8 shifted right by 3
        // leaves 1 and passes.
        if (cycleUpdate is null || (AttackTargetLayerMask >> other.Owner.Layer & 1) == 0 || other.GetComponent<IBodyCollider>() is not { } body) return;
        var point = other.ClosestPoint(Transform.Position);
        body.ProcessHit(this, point, (Transform.Position - point).Unit());
        OwnerCharacter.Live()?.Battle.TellHit();
    }

    private IEnumerator UpdateCycle(CycleHit row)
    {
        // The first pass comes before any time is counted, so even a lifetime of 0 gives one frame
        // of hitting.
        for (var elapsed = 0f; elapsed <= row.ColliderLifeTime; elapsed += Clock.Delta)
        {
            if (row.CycleType == eCycleType.Moving) UpdateMoving(row.MovingSpeed * Clock.Delta);
            else if (row.CycleType == eCycleType.Scale) UpdateScale(row, Clock.Delta);
            yield return null;
        }
        StopCycle();
    }

    private void UpdateMoving(float step)
    {
        var way = _moveTarget - Transform.Position;
        // The share is capped at 1 so that a long frame cannot overshoot: with 10 to go, a step of
        // 0.5 covers 5 percent. The length check avoids dividing by zero on arrival.
        if (way.Length() is > 0 and var length) Transform.Position += way * MathF.Min(step / length, 1);
    }

    private void UpdateScale(CycleHit row, float deltaTime)
    {
        if (_scaleElapsed < row.ScaleTime)
        {
            _scaleElapsed += deltaTime;
            return;
        }
        _scaleElapsed = 0;
        _scaleCount++;
        var before = _scaleFactor;
        // Size grows by equal amounts, not by multiplying: ScaleRatio 1 and WidthRatio 2 give 1.5,
        // 2, 2.5 in turn. A width of 0 or less keeps the factor at 1.
        _scaleFactor = (row.WidthRatio > 0 ? row.ScaleRatio / row.WidthRatio : 0) * _scaleCount + 1;
        // The last step decides the size, also when steps follow each other fast.
        _growth?.Stop();
        _growth = StartRoutine(LerpScale(before, _scaleFactor));
    }

    private IEnumerator LerpScale(float start, float end)
    {
        for (var elapsed = 0f; elapsed <= SecondsToGrow; elapsed += Clock.Delta)
        {
            Transform.LocalScale = new Vector3(start + (end - start) * (elapsed / SecondsToGrow));
            yield return null;
        }
        // The loop can end short of the full time, so the exact end size is set here.
        Transform.LocalScale = new Vector3(end);
    }

    private IEnumerator DelayedDestroy()
    {
        _particles.Clear();
        Owner.GetComponentsInChildren(_particles);
        // All are stopped before any is waited for, so they die out side by side. One that is
        // destroyed meanwhile counts as finished.
        foreach (var particles in _particles) particles.Stop();
        foreach (var particles in _particles)
            while (particles.Live() is { Alive: true }) yield return null;
        Destroy();
    }
}
