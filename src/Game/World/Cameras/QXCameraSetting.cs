namespace Game;

/// <summary>Limits for the cameras of whatever carries it: a character, a level or the camera itself.</summary>
public partial class QXCameraSetting : Component
{
    private static readonly Dictionary<Type, QXCameraSetting> s_defaults = [];

    /// <summary>The setting for everything that carries none of its own.</summary>
    public static T GetDefaultSetting<T>() where T : QXCameraSetting, new()
    {
        if (s_defaults.TryGetValue(typeof(T), out var known) && known) return (T)known;
        var setting = Global.SceneObject.AddComponent<T>();
        s_defaults[typeof(T)] = setting;
        return setting;
    }
}
