namespace Game;

/// <summary>The values that <see cref="SceneManager"/> is tuned with.</summary>
public sealed partial class SceneManagerSetting : ManagerSetting
{
    public bool useDebugLog;
}
