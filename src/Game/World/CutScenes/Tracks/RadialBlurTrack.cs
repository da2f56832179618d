/*
 * While a clip plays, it writes its own two values into the HDROutput below the director every
 * frame, regardless of its weight, and switches the blur off when it stops.
 */
using Engine.Timeline;
using Game;

namespace QXTimeline;

/// <summary>Blurs the picture of the cut scene's camera towards its edges.</summary>
public sealed partial class RadialBlurTrack : TimelineTrack<RadialBlurTrack.RadialBlurAsset>
{
    [Authored]
    public sealed partial class RadialBlurAsset : TimelineClip
    {
        public float SampleDist = 1;
        public float SampleStrength = 2.2f;

        protected override void OnFrame(TimelineDirector director)
        {
            if (EffectsOf(director) is not { } effects) return;
            effects.UseRadialBlur = true;
            (effects.RadialBlurSampleDist, effects.RadialBlurSampleStrength) = (SampleDist, SampleStrength);
        }

        protected override void OnStopped(TimelineDirector director)
        {
            if (EffectsOf(director) is { } effects) effects.UseRadialBlur = false;
        }

        /// <summary>
        /// Inactive objects are searched too, so the blur can be switched off even after its camera
        /// was.
        /// </summary>
        private static HDROutput? EffectsOf(TimelineDirector director) => director.GetComponentInChildren<HDROutput>(includeInactive: true);
    }
}
