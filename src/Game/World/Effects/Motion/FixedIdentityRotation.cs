/*
 * Sets the world rotation to identity at the start, in each frame and again late, which undoes
 * turns that a parent made in between.
 */
using System.Numerics;

namespace Game;

/// <summary>Never turns, whatever it hangs on.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class FixedIdentityRotation : Component
{
    protected override void OnStarted() => Straighten();

    protected override void OnFrame() => Straighten();

    protected override void OnLateFrame() => Straighten();

    private void Straighten() => Transform.WorldRotation = Quaternion.Identity;
}
