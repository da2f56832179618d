namespace Game;

/// <summary>A small ability that is attached to a character's object.</summary>
public abstract partial class QXCharUnitBase : Component
{
    private Commander? _owner;

    /// <summary>The character that has the ability.</summary>
    public new Commander? Owner => _owner;

    public void SetOwner(Commander owner) => _owner = owner;

    public Commander? GetOwner() => _owner;
}
