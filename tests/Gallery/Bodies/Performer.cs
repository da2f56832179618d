using System.Numerics;
using Engine;

namespace Gallery.Bodies;

/// <summary>Plays one state after another, each to its end and loops for a while, and comes back to its place in between.</summary>
internal sealed partial class Performer : Component
{
    private const float Patience = 2.2f;

    private Animator? _animator;
    private Vector3 _place;
    private float _since;
    private int _next;

    protected override void OnStarted()
    {
        _animator = GetComponent<Animator>();
        _place = Transform.Position;
    }

    protected override void OnFrame()
    {
        if (_animator is not { Controller: { } controller } animator) return;
        _since += Clock.Delta;
        var state = animator.CurrentState();
        if (_since < Patience && (state.Loop || state.NormalizedTime < 1 || animator.InFade())) return;
        var states = controller.Layers[0].States;
        animator.FadeInSeconds(states[_next++ % states.Count].PathHash, 0.12f);
        Transform.Position = _place;
        _since = 0;
    }
}
