namespace Game;

/// <summary>Base of the managers that live as long as the program; each overrides what concerns it.</summary>
public abstract class GlobalManager<T> : ManagerBase<T>, IGlobalManager where T : ManagerSetting
{
    /// <summary>Takes the manager's setting; a manager that needs one cannot start without it.</summary>
    public virtual void OnAppStart(ManagerSetting? managerSetting)
    {
        _Setting = managerSetting as T;
        if (_Setting == null) throw new InvalidOperationException(MissingSettingText);
    }

    protected virtual string MissingSettingText => $"{typeof(T).Name} is null";

    public virtual void OnAppFocus(bool focused) { }

    public virtual void OnAppPause(bool paused) { }

    public virtual void OnAppEnd() { }

    public virtual void OnLevelStart() { }

    public virtual void OnLevelEnd() { }
}
