namespace Game;

/// <summary>A component of which one is current; the derived class assigns itself when it is created.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>
{
    protected static T? _instance;

    public static T Instance => _instance!;
}
