using System.Runtime.InteropServices;

namespace Game;

public sealed partial class QXComponentManager
{
    /// <summary>Seconds that are left, by numbers that the states choose.</summary>
    private readonly Dictionary<int, float> _timers = [];

    public void SetTimer(int index, float Timer) => _timers[index] = Timer;

    /// <summary>Seconds that are left; 0 for a timer that nobody set.</summary>
    public float GetTimer(int index) => _timers.GetValueOrDefault(index);

    public bool IsTimer(int index) => GetTimer(index) > 0;

    public void UpdateTimer(float deltaTime)
    {
        foreach (var index in _timers.Keys)
        {
            ref var left = ref CollectionsMarshal.GetValueRefOrNullRef(_timers, index);
            left = Math.Max(0, left - deltaTime);
        }
    }
}
