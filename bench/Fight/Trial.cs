using Service.Tests;

namespace Bench.Fight;

/// <summary>A fight that each class has to win by the automatic fight, in ordinary things.</summary>
/// <param name="Key">By which it is asked for.</param>
internal abstract record Trial(int Key, string Name)
{
    /// <summary>How far the story has come by then.</summary>
    protected abstract int Quest { get; }

    protected virtual int LeastLevel => 1;

    public Duel Run(eCharacterClassType type)
    {
        using var champion = new Champion(type, Quest, LeastLevel, Prepare);
        return Fight(champion);
    }

    /// <summary>What the character does before its player comes.</summary>
    protected abstract Task Prepare(ServiceProcess service, TestClient player);

    protected abstract Duel Fight(Champion champion);
}
