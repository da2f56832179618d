namespace Game;

/// <summary>Base of the managers that have nothing to tune.</summary>
public abstract class GlobalManager : GlobalManager<ManagerSetting>
{
    public override void OnAppStart(ManagerSetting? managerSetting) => _Setting = managerSetting;
}
