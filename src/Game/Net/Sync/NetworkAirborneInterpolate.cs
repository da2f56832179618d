namespace Game;

/// <summary>Lifts the body of a character that was thrown into the air.</summary>
public class NetworkAirborneInterpolate
{
    /// <summary>Seconds in which the body reaches a new height.</summary>
    public const float timeGab = 0.1f;

    private float startY, targetY, deltaTime;
    private bool isInterpolate;

    public float PositionY { get; private set; }

    public void ProcessAirborne(float positionY) => (startY, targetY, deltaTime, isInterpolate) = (PositionY, positionY, 0, true);

    /// <summary>False when the character is on the ground.</summary>
    public bool Interpolate()
    {
        if (!isInterpolate) return false;
        if (deltaTime < timeGab)
        {
            PositionY = float.Lerp(startY, targetY, deltaTime / timeGab);
        }
        else
        {
            PositionY = targetY;
            isInterpolate = targetY != 0;
        }
        deltaTime += Clock.Delta;
        return true;
    }

    public void ResetData() => (PositionY, startY, targetY, isInterpolate) = (0, 0, 0, false);
}
