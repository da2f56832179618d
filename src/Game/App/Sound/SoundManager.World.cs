using System.Numerics;

namespace Game;

public sealed partial class SoundManager
{
    /// <summary>So many sounds of the world are heard together.</summary>
    internal const int MostAtOnce = 10;

    /// <summary>The sounds that play in the world, the oldest first.</summary>
    private readonly List<RecycleObject> _list = [];

    private Action<RecycleObject>? _forget;

    /// <summary>A sound that its scene takes along would keep its template.</summary>
    public override void OnLevelEnd() => _list.Clear();

    public bool IsAvailable()
    {
        // A sound that was destroyed with its parent or its scene never comes back.
        _list.RemoveAll(static sound => sound == null);
        return _list.Count < MostAtOnce;
    }

    /// <summary>Plays the sound that a table names, by its file's name or by its whole path.</summary>
    /// <param name="isForceExcute">Ends the oldest sound when too many play; otherwise the new one is refused.</param>
    public void Play(string name, Vector3 position, Quaternion rotation, Transform? parent, bool isForceExcute, bool isSurroundEffect)
    {
        if (!MakeRoom(Path.GetFileName(name.AsSpan()), isForceExcute)) return;
        var instance = Global.RecycleManager.GetInstance(name, position, rotation, parent, activate: true);
        if (instance) Begin(instance, isSurroundEffect);
        else Log.Error("Play:" + name);
    }

    /// <inheritdoc cref="Play(string, Vector3, Quaternion, Transform, bool, bool)"/>
    public RecycleObject? Play(SceneObject? resourceObject, Vector3 position, Quaternion rotation, Transform? parent, bool isForceExcute, bool isSurroundEffect)
    {
        if (resourceObject == null || !MakeRoom(resourceObject.Name, isForceExcute)) return null;
        var instance = Global.RecycleManager.GetInstance(resourceObject, position, rotation, parent, activate: true);
        if (instance) Begin(instance, isSurroundEffect);
        return instance;
    }

    public void Stop(RecycleObject? resourceObject)
    {
        if (resourceObject == null) return;
        resourceObject.Destroy(isImmediately: true);
        Forget(resourceObject);
    }

    /// <summary>False when the sound was begun in this frame already, or too many play.</summary>
    private bool MakeRoom(ReadOnlySpan<char> name, bool isForceExcute)
    {
        foreach (var playing in _list)
            if (playing && playing.Age == 0 && playing.Name.AsSpan().Contains(name, StringComparison.Ordinal)) return false;
        if (isForceExcute && !IsAvailable()) Stop(_list[0]);
        return IsAvailable();
    }

    private void Begin(RecycleObject instance, bool isSurroundEffect)
    {
        instance.OnDestroyCallback = _forget ??= Forget;
        _list.Add(instance);
        instance.GetComponentInChildren<SoundObject>().Live()?.SetSurroundEffect(isSurroundEffect);
    }

    private void Forget(RecycleObject sound) => _list.Remove(sound);
}
