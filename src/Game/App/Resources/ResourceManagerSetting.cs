namespace Game;

/// <summary>The values that <see cref="ResourceManager"/> is tuned with.</summary>
public sealed partial class ResourceManagerSetting : ManagerSetting
{
    public bool useRecycleManager = true;
}
