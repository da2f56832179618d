namespace Game;

/// <summary>Ten charges, of which one comes back each second of real time.</summary>
public sealed class ChangeLockCoolTime
{
    public const int MaxStack = 10;
    public const float Cooltime = 1;

    private int stack = MaxStack;

    /// <summary>The real time at which the next charge is there; 0 when none is on its way.</summary>
    private float exfireTime;

    public bool HasStack => stack > 0;

    public bool IsMaxStack => stack >= MaxStack;

    /// <summary>Seconds until the next charge.</summary>
    public float RemainTime => Math.Max(0, exfireTime - Clock.RealTime);

    /// <summary>Takes a charge; false when there is none.</summary>
    public bool Use()
    {
        if (!HasStack) return false;
        stack--;
        StartCoolTime();
        return true;
    }

    public void StartCoolTime()
    {
        if (exfireTime <= 0) exfireTime = Clock.RealTime + Cooltime;
    }

    public void Update(float deltaTime)
    {
        if (IsMaxStack) return;
        if (exfireTime == 0)
        {
            StartCoolTime();
        }
        else if (exfireTime <= Clock.RealTime)
        {
            stack++;
            exfireTime = 0;
        }
    }
}
