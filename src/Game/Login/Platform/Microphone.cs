namespace Game;

/// <summary>The shape of a microphone. The game has none, so whoever asks for one is refused; nothing does.</summary>
[Waiting("Players write to each other.")]
public sealed partial class Microphone : Component
{
    /// <summary>None.</summary>
    public static string[]? devices { get; set; }

    public static AudioClip Start(string deviceName, bool loop, int lengthSec, int frequency) => throw new NotImplementedException();

    public static void End(string deviceName) => throw new NotImplementedException();

    public static int GetPosition(string deviceName) => throw new NotImplementedException();
}
