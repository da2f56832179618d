/*
 * Steps the registered directors from the last to the first, and logs what one of them throws so
 * that the others still run.
 */
namespace Engine;

/// <summary>Advances playing timelines.</summary>
public sealed class TimelineSystem
{
    private readonly List<Timeline.TimelineDirector> _directors = [];

    internal void Add(Timeline.TimelineDirector director) => _directors.Add(director);

    internal void Remove(Timeline.TimelineDirector director) => _directors.Remove(director);

    internal void Advance()
    {
        for (var i = _directors.Count - 1; i >= 0; i--)
        {
            // A step may remove several directors, which can leave the index past the end.
            if (i >= _directors.Count) continue;
            try
            {
                _directors[i].Advance();
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }
}
