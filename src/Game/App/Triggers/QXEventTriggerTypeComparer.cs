namespace Game;

/// <summary>Compares event kinds by their numbers.</summary>
public sealed class QXEventTriggerTypeComparer : IEqualityComparer<QXEventTriggerType>
{
    public bool Equals(QXEventTriggerType x, QXEventTriggerType y) => x == y;

    public int GetHashCode(QXEventTriggerType kind) => (int)kind;
}
