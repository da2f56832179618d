using System.Numerics;

namespace Engine;

/// <summary>What only phones have: asking is harmless and gives what a phone at rest on its charger would say.</summary>
public static partial class Device
{
    public static Vector3 Tilt => Vector3.Zero;

    /// <summary>The player's own screen is left as it is.</summary>
    public static float Brightness
    {
        get => 1;
        set { }
    }

    /// <summary>Whether the screen stays on without input; a computer's owner decides that.</summary>
    public static bool StaysAwake { set { } }

    public static string AdvertisingId => "";

    public static bool HasMicrophone => false;

    public static void Vibrate() { }
}
