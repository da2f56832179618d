namespace Game;

/// <summary>Lets phones vibrate; a computer has nothing that could.</summary>
public static class QXVibrationManager
{
    public static bool HapticsSupported() => false;

    public static void Haptic(HapticTypes type, bool defaultToRegularVibrate)
    {
        if (type != HapticTypes.None) Vibrate();
    }

    public static void Vibrate() => Device.Vibrate();
}
