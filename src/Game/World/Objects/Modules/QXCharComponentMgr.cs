namespace Game;

/// <summary>The abilities attached to a character's object, one of each class.</summary>
[Waiting("For bodies; none needs it yet.")]
public partial class QXCharComponentMgr : Component
{
    /// <summary>By the names of their classes: their objects' names would be one and the same.</summary>
    private readonly Dictionary<string, QXCharUnitBase> unitList = [];

    public void AttachComponent<T>(Commander owner) where T : QXCharUnitBase, new()
    {
        var unit = Owner.AddComponent<T>();
        unit.SetOwner(owner);
        unitList.Add(typeof(T).Name, unit);
    }

    /// <summary>Forgets an ability; the component stays where it is.</summary>
    public void DeattachComponent<T>(T unit) where T : QXCharUnitBase => unitList.Remove(unit.GetType().Name);

    public T? GetCharComponent<T>() where T : QXCharUnitBase => unitList.GetValueOrDefault(typeof(T).Name) as T;
}
