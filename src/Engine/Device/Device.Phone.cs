namespace Engine;

/// <summary>What only phones have: asking is harmless and gives what a phone at rest on its charger would say.</summary>
public static partial class Device
{
    /// <summary>The player's own screen is left as it is.</summary>
    public static float Brightness
    {
        get => 1;
        set { }
    }

    public static void Vibrate() { }
}
