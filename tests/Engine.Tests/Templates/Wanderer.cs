/*
 * Moves its object towards random goals. The Walk routine sets the goal and raises Arrived, and
 * OnFrame eases the place towards it.
 */
using System.Collections;
using System.Numerics;
using Maths;

namespace Engine.Tests.Templates;

/// <summary>Walks by chance, pauses, and leaves marks that vanish after a while.</summary>
public partial class Wanderer : Component
{
    [Authored] private float _speed = 1;
    [Authored] private Curve _gait = Curve.Linear;
    [Authored] private SceneObject? _mark;
    private Vector3 _goal, _velocity;

    public Callbacks Arrived { get; } = new();

    /// <summary>
    /// The copy is switched on because the mark's template is inactive.
    /// </summary>
    public void LeaveMark() => _mark.Live()?.Copy(Transform.Position, Quaternion.Identity).SetActive(true);

    protected override void OnStarted() => StartRoutine(Walk());

    protected override void OnFrame()
    {
        // Speed shortens the smoothing time: 4 gives 0.1, 0.5 gives 0.8.
        Transform.LocalPosition = Damp.To(Transform.LocalPosition, _goal, ref _velocity, 0.4f / _speed, Clock.Delta);
        Transform.LocalRotation *= Rotation.FromEuler(0, 90 * Clock.Delta * _gait.At((float)(Clock.GameTime % 1)), 0);
    }

    private IEnumerator Walk()
    {
        while (true)
        {
            _goal = Dice.InsideSphere() * 5;
            yield return Wait.Seconds(Dice.Range(0.2f, 0.8f));
            // Raised when the wait is over, however far the goal still is.
            Arrived.Invoke();
        }
    }
}
