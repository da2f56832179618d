namespace Game;

/// <summary>Records sound. No machine offers it to the game.</summary>
[Waiting("Nobody speaks to the others yet.")]
public sealed partial class Microphone : Component
{
    /// <summary>None.</summary>
    public static string[]? devices { get; set; }

    public static AudioClip Start(string deviceName, bool loop, int lengthSec, int frequency) => throw new NotImplementedException();

    public static void End(string deviceName) => throw new NotImplementedException();

    public static int GetPosition(string deviceName) => throw new NotImplementedException();
}
