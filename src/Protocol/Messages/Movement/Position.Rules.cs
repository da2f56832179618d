using System.Numerics;

namespace MultiGame;

public partial struct Position
{
    /// <summary>No place: whoever asks for a zone with it leaves the place to the server.</summary>
    public static readonly Position MinValue = new(new Vector3(float.MinValue), float.MinValue);
}
