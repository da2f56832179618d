namespace Engine;

/// <summary>Advances the enabled tweeners in the order in which they were enabled.</summary>
public sealed class TweenSystem
{
    private readonly List<Tweens.Tweener?> _tweeners = [];

    internal void Add(Tweens.Tweener tweener) => _tweeners.Add(tweener);

    internal void Remove(Tweens.Tweener tweener)
    {
        // The place stays until the next step, which may be running.
        var place = _tweeners.IndexOf(tweener);
        if (place >= 0) _tweeners[place] = null;
    }

    internal void Advance()
    {
        var count = _tweeners.Count;
        for (var i = 0; i < count; i++)
        {
            if (_tweeners[i] is not { } tweener) continue;
            try
            {
                tweener.Advance();
            }
            catch (Exception error)
            {
                Log.Exception(error, tweener);
            }
        }
        _tweeners.RemoveAll(static tweener => tweener == null);
    }
}
