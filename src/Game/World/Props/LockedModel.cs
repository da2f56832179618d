namespace Game;

/// <summary>Shows another model of a prop while it is closed to the player.</summary>
internal sealed class LockedModel(QXProp prop, string path)
{
    private QXAVObject? _locked;

    public void Show(QXAVObject? open, bool isLocked)
    {
        if (isLocked && !_locked && path.Length > 0)
        {
            _locked = PropModel.Add(prop, path);
            if (!_locked) Log.Error($"{prop.GetType().Name} LockedAsset is null - {path}");
        }
        // Without a model of its own a closed prop looks as it does when it is open.
        _locked.Live()?.Owner.SetActive(isLocked);
        open.Live()?.Owner.SetActive(!isLocked || !_locked);
    }
}
