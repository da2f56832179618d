namespace Game;

/// <summary>Keeps players from locking and unlocking faster than the servers like, before anything is sent.</summary>
public sealed partial class LocalCoolTimeManager : GlobalManager
{
    private readonly ChangeLockCoolTime lockCoolTime = new();

    public bool IsValidLockStack => lockCoolTime.HasStack;

    /// <summary>Seconds until one more lock may be changed.</summary>
    public float changeLockRemainTime => lockCoolTime.RemainTime;

    /// <summary>Spends a charge; false when none is left.</summary>
    public bool UseLock() => lockCoolTime.Use();

    public override void OnUpdate(float deltaTime) => UpdateCoolTime(deltaTime);

    public void UpdateCoolTime(float deltaTime) => lockCoolTime.Update(deltaTime);
}
