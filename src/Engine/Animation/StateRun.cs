namespace Engine;

/// <summary>A state that plays on a layer, with its time in passes, now and in the frame before.</summary>
internal struct StateRun
{
    public AnimationState? State;
    public double Time;
    public double Before;

    /// <summary>Seconds that one pass takes at speed 1.</summary>
    public float Length;

    public float SpeedMultiplier;

    /// <summary>The clips in use: two neighbours while a parameter stands between them.</summary>
    public int FirstClip;
    public int ClipCount;

    /// <summary>The weight of the second clip.</summary>
    public float Blend;

    public readonly ReadOnlySpan<AnimationClip> Clips => State is null ? [] : State.Clips.AsSpan(FirstClip, ClipCount);

    public readonly bool Loops => ClipCount > 0 && State!.Clips[FirstClip].Loop;

    public readonly float Speed => State!.Speed * SpeedMultiplier;

    /// <summary>Seconds that one pass takes.</summary>
    public readonly float Duration => Speed == 0 ? Length : Length / MathF.Abs(Speed);

    /// <summary>The time within the clip, 0 to 1.</summary>
    public readonly float ClipTime(double time) => (float)(Loops ? time - Math.Floor(time) : Math.Clamp(time, 0, 1));

    public readonly float WeightOf(int clip) => ClipCount == 1 ? 1 : clip == 0 ? 1 - Blend : Blend;

    public readonly StateInfo Info() => State is null ? default : new StateInfo(
        State.PathHash, State.NameHash, State.TagHash, Duration, State.Speed, SpeedMultiplier, Loops, (float)Time);
}
