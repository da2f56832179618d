namespace Game;

/// <summary>Remembers what a movement has started, to end it with the movement.</summary>
public struct EventObject
{
    public string _animationName;
    public RecycleObject? _recycleObject;

    /// <summary>Ends with the movement instead of living out its own time.</summary>
    public bool _destroyWhenAniFinish;

    private int _use;

    public void Init(string animationName, RecycleObject ro, bool destroyWhenAniFinish)
    {
        _animationName = animationName;
        _recycleObject = ro;
        _destroyWhenAniFinish = destroyWhenAniFinish;
        _use = ro.UseCount;
    }

    /// <summary>True until the object has gone back to its pool, even if somebody else uses it by now.</summary>
    public readonly bool IsAlive => _recycleObject && _recycleObject.IsUsing && _recycleObject.UseCount == _use;

    public readonly void End()
    {
        if (!IsAlive) return;
        if (_recycleObject!._type == RecycleObjectType.SoundInstance) Global.SoundManager.Stop(_recycleObject);
        else _recycleObject.Destroy(isImmediately: false);
    }
}
