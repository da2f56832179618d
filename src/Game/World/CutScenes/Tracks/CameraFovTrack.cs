/*
 * Remembers the camera's field of view when the timeline is built, blends the playing clips into
 * it by weight every frame, and puts it back when the timeline stops.
 */
using Engine.Timeline;

namespace QXTimeline;

/// <summary>Narrows and widens what its target camera sees.</summary>
[Waiting("For cut scenes; none needs it yet.")]
public sealed partial class CameraFovTrack : TimelineTrack<CameraFovTrack.CameraFovAsset>
{
    private Camera? _targetCamera;
    private float _defaultCameraFOV;

    [Authored]
    public sealed partial class CameraFovAsset : TimelineClip
    {
        /// <summary>Degrees from the lower edge to the upper one.</summary>
        public float CameraFov = 60;
    }

    protected override void OnBuilt(TimelineDirector director)
    {
        _targetCamera = Find<Camera>();
        if (_targetCamera != null) _defaultCameraFOV = _targetCamera.FieldOfView;
    }

    protected override void OnFrame(TimelineDirector director)
    {
        if (!_targetCamera) return;
        var (sum, weights) = (0f, 0f);
        foreach (var clip in Clips)
        {
            if (!clip.IsPlaying) continue;
            sum += clip.Weight * clip.CameraFov;
            weights += clip.Weight;
        }
        // The default fills whatever weight the clips leave. One clip of 30 degrees at weight 0.5
        // over a default of 60 gives 15 + 0.5 * 60 = 45; with no clip playing, the default
        // remains.
        _targetCamera.FieldOfView = sum + (1 - weights) * _defaultCameraFOV;
    }

    protected override void OnTimelineStopped(TimelineDirector director)
    {
        if (_targetCamera) _targetCamera.FieldOfView = _defaultCameraFOV;
    }
}
