/*
 * Gathers the effect's particles, meshes, clip players, animators, sounds and added passes from
 * its object tree and drives them as one. EnsureComponentList fills the six lists through Gather,
 * and the methods that walk them call it first or, like StopPieces, reach it through
 * StopParticleSystem. Play gets to StartPieces once the level of detail is applied, Stop gets to
 * StopPieces, and OnEnabled takes its play time from CalcDuration unless forceEndLife is set. IsOn
 * decides which parts enter the lists and, for all but meshes, which are started and stopped
 * later.
 */
using Maths;

namespace Game;

// What an effect is made of. The parts are found once and kept for as long as the copy lives.
public sealed partial class FxRoot
{
    private List<Particles>? _particleSystems;
    private List<ParticleMeshObject>? _meshRenderers;
    private List<ClipPlayer>? _animations;
    private List<Animator>? _animators;
    private List<AudioSource>? _audioSources;
    private List<FxAddPassEffect>? _addPassEffects;

    /// <summary>
    /// Only a list that is null is gathered, so an empty one counts as found. A part that was
    /// switched off at that moment stays out until RemapComponentList runs.
    /// </summary>
    public void EnsureComponentList()
    {
        _particleSystems ??= Gather<Particles>();
        _meshRenderers ??= Gather<ParticleMeshObject>();
        _animations ??= Gather<ClipPlayer>();
        _animators ??= Gather<Animator>();
        _audioSources ??= Gather<AudioSource>();
        _addPassEffects ??= Gather<FxAddPassEffect>();
    }

    public void ClearComponentList()
    {
        (_particleSystems, _meshRenderers, _animations) = (null, null, null);
        (_animators, _audioSources, _addPassEffects) = (null, null, null);
    }

    /// <summary>Looks for the parts anew, after some were added or taken away.</summary>
    public void RemapComponentList()
    {
        ClearComponentList();
        EnsureComponentList();
    }

    /// <summary>Seconds until the last part that ends by itself is over.</summary>
    public float CalcDuration()
    {
        EnsureComponentList();
        // Stays 0 when no part ends by itself; OnLateFrame then does not count the age, and time
        // alone does not end the effect.
        var longest = 0f;
        // A particle may be born at the very end of the emission, so its lifetime is added: 2
        // seconds of emission and at most 1.5 of life make 3.5.
        foreach (var particles in _particleSystems!)
            if (particles && !particles.Loops) longest = Math.Max(longest, particles.Duration + LongestOf(particles.StartLifetime));
        foreach (var player in _animations!)
            if (player.Live()?.Clip.Live() is { Loop: false } clip) longest = Math.Max(longest, clip.Length);
        foreach (var animator in _animators!)
            if (animator.Live() is { Initialized: true } && animator.CurrentState() is { Loop: false } state) longest = Math.Max(longest, state.Length);
        foreach (var source in _audioSources!)
            if (source.Live() is { Loop: false } && source.Clip.Live() is { } sound) longest = Math.Max(longest, sound.Length);
        foreach (var pass in _addPassEffects!)
            if (pass.Live() is { _isLoop: false }) longest = Math.Max(longest, pass._duration);
        return longest;
    }

    /// <summary>Ends the particles' rounds; those that live go on unless they are cleared.</summary>
    public void StopParticleSystem(bool clear)
    {
        EnsureComponentList();
        // Nested systems stand in the list themselves, so each is told alone; telling the children
        // too would reach them more than once.
        foreach (var particles in _particleSystems!)
            if (IsOn(particles)) particles.Stop(clear, withChildren: false);
    }

    /// <summary>
    /// True as well when there are no particle systems or the effect's object is switched off,
    /// since IsOn is then false.
    /// </summary>
    public bool IsAllParticleSystemCleared()
    {
        EnsureComponentList();
        foreach (var particles in _particleSystems!)
            if (particles.Live() is { Count: > 0 } && IsOn(particles)) return false;
        return true;
    }

    private void StartPieces()
    {
        EnsureComponentList();
        foreach (var particles in _particleSystems!)
            if (IsOn(particles)) particles.Play(withChildren: false);
        // Meshes are enabled without asking IsOn, just as StopPieces disables them.
        foreach (var mesh in _meshRenderers!)
            if (mesh) mesh.Enabled = true;
        foreach (var player in _animations!)
            if (IsOn(player)) player.Play();
        foreach (var animator in _animators!)
        {
            if (!IsOn(animator)) continue;
            animator.Enabled = true;
            if (animator.CurrentState() is { PathHash: not 0 and var state }) animator.Play(state);
        }
        foreach (var source in _audioSources!)
        {
            if (!IsOn(source)) continue;
            source.Enabled = true;
            source.Play();
        }
        foreach (var pass in _addPassEffects!)
        {
            if (!IsOn(pass)) continue;
            pass.Enabled = true;
            pass.StartRender();
        }
    }

    /// <summary>Everything rests as it was at the beginning.</summary>
    private void StopPieces()
    {
        // Also makes sure that the lists exist, which the loops below rely on.
        StopParticleSystem(true);
        foreach (var mesh in _meshRenderers!)
            if (mesh) mesh.Enabled = false;
        foreach (var player in _animations!)
        {
            if (!IsOn(player)) continue;
            player.Stop();
            player.Sample();
        }
        foreach (var animator in _animators!)
        {
            if (!IsOn(animator)) continue;
            if (animator.CurrentState() is { PathHash: not 0 and var state })
            {
                // The state is played and evaluated with no time passing before the animator is
                // disabled below.
                animator.Play(state);
                if (animator.Enabled) animator.Evaluate(0);
            }
            animator.Enabled = false;
        }
        foreach (var source in _audioSources!)
        {
            if (!IsOn(source)) continue;
            source.Stop();
            source.Enabled = false;
        }
        foreach (var pass in _addPassEffects!)
        {
            if (!IsOn(pass)) continue;
            pass.StopRender();
            pass.Enabled = false;
        }
    }

    private List<T> Gather<T>() where T : Component
    {
        var found = Owner.GetComponentsInChildren<T>(includeInactive: true);
        found.RemoveAll(part => !IsOn(part));
        return found;
    }

    /// <summary>Whether a part is switched on as far as the effect itself goes: the root learns first that it was.</summary>
    private bool IsOn(Component? part)
    {
        if (part == null || !Owner.Active) return false;
        // The walk ends just below the root, whose own state Owner.Active has already answered;
        // one object switched off on the way is enough for false.
        for (var at = part.Transform; at is not null && !ReferenceEquals(at, Transform); at = at.Parent)
            if (!at.Owner.ActiveSelf) return false;
        return true;
    }

    private static float LongestOf(Varying lifetime) => lifetime.MaxCurve is null ? lifetime.Max : lifetime.Factor;
}
