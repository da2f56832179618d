using System.Collections;

namespace Game;

public sealed partial class UICharacterCreatePlayerSlot
{
    /// <summary>Nearer than this the character poses for its portrait.</summary>
    private const float Middle = 0.5f;

    private Routine? _zooming;

    /// <summary>Seconds of the whole way.</summary>
    private float _zoomAnimTime = 1;

    /// <summary>0 shows the face, 1 the whole body.</summary>
    public float ZoomValue { get; private set; } = 1;

    /// <summary>Moves the camera; the character changes its pose on the way.</summary>
    public void SetZoom(float zoom)
    {
        _zooming?.Stop();
        _zooming = StartRoutine(ZoomTo(Math.Clamp(zoom, 0, 1)));
    }

    public void SetZoomImmediate(float zoom)
    {
        _zooming?.Stop();
        _zooming = null;
        Show(Math.Clamp(zoom, 0, 1));
    }

    private IEnumerator ZoomTo(float target)
    {
        var start = ZoomValue;
        var isPosed = false;
        while (ZoomValue != target)
        {
            var step = Clock.Delta / _zoomAnimTime;
            Show(target > start ? MathF.Min(ZoomValue + step, target) : MathF.Max(ZoomValue - step, target));
            if (!isPosed && start < Middle != ZoomValue < Middle)
            {
                isPosed = true;
                if (ZoomValue < Middle) Pose(CharacterAnimatorHash.CreateZoom, CharacterAnimatorHash.CreateIdle);
                else Pose(CharacterAnimatorHash.CreateIdle, CharacterAnimatorHash.CreateZoom);
            }
            yield return null;
        }
    }

    private void Show(float zoom)
    {
        ZoomValue = zoom;
        _animator.SetFloat(s_playTime, zoom);
    }
}
