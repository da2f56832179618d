namespace Game;

/// <summary>Moves a character that another client or the server drives; one of the receivers does at a time.</summary>
public class NetworkTransformInterpolate
{
    /// <summary>How long a character takes to turn into a new course.</summary>
    public static readonly TimeSpan LerpsTime = TimeSpan.FromMilliseconds(100);

    public const float LerpsTimeSecond = 0.1f;
}
