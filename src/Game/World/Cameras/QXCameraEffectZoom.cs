namespace Game;

/// <summary>Narrows or widens the view for a while: a ramp, a pause and a ramp back.</summary>
public sealed class QXCameraEffectZoom
{
    public float zoomFov;

    /// <summary>The degrees to add in the present frame.</summary>
    public float zoomFovResult;
    public float zoomTime;
    public float zoomKeepTime;
    public float zoomEndTime;
    public ZoomDirection zoomState = ZoomDirection.ZoomEnd;

    /// <summary>Seconds spent in the present state.</summary>
    public float remainZoomTime;

    public enum ZoomDirection
    {
        ZoomStart = 0,
        ZoomKeep = 1,
        ZoomEnding = 2,
        ZoomEnd = 3,
    }

    public bool IsZoomEnd => zoomState == ZoomDirection.ZoomEnd;

    public void StartZoom()
    {
        Enter(ZoomDirection.ZoomStart);
        if (zoomTime > 0) return;
        zoomFovResult = zoomFov;
        if (zoomKeepTime > 0) Enter(ZoomDirection.ZoomKeep);
        else Return();
    }

    /// <summary>False when the effect adds nothing in this frame.</summary>
    public bool Update(float deltaTime)
    {
        remainZoomTime += deltaTime;
        switch (zoomState)
        {
            case ZoomDirection.ZoomStart:
                zoomFovResult = Numbers.Lerp(0, zoomFov, remainZoomTime / zoomTime);
                if (remainZoomTime <= zoomTime) return true;
                if (zoomKeepTime > 0) Enter(ZoomDirection.ZoomKeep);
                else Return();
                return true;
            case ZoomDirection.ZoomKeep:
                if (remainZoomTime > zoomKeepTime) Return();
                return true;
            case ZoomDirection.ZoomEnding:
                zoomFovResult = Numbers.Lerp(zoomFov, 0, remainZoomTime / zoomEndTime);
                if (remainZoomTime <= zoomEndTime) return true;
                Enter(ZoomDirection.ZoomEnd);
                return false;
            default:
                return false;
        }
    }

    private void Return() => Enter(zoomEndTime > 0 ? ZoomDirection.ZoomEnding : ZoomDirection.ZoomEnd);

    private void Enter(ZoomDirection state) => (zoomState, remainZoomTime) = (state, 0);
}
