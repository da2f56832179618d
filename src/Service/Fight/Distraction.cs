using System.Numerics;
using DB;

namespace Service;

/// <summary>Something else has a character's attention, so monsters wait for him: until it is over, he walks away or fights on.</summary>
/// <param name="drift">How far he may get meanwhile.</param>
/// <param name="lastBlows">So long he may still do what he had begun before.</param>
internal abstract class Distraction(Hero hero, float drift, TimeSpan lastBlows)
{
    private DateTime _begin;
    private Vector3 _place;

    public bool IsGoingOn => RecordHost.Now() < Over && Vector3.Distance(hero.Position, _place) < drift;

    protected DateTime Over { get; private set; }

    public virtual void End()
    {
        var now = RecordHost.Now();
        if (now < Over) Over = now;
    }

    /// <summary>The character fights on. What it had begun before does not count.</summary>
    public void Act()
    {
        if (RecordHost.Now() > _begin + lastBlows) End();
    }

    protected void Begin(TimeSpan longest)
    {
        (_begin, _place) = (RecordHost.Now(), hero.Position);
        Over = _begin + longest;
    }
}
