using Game;

namespace CharacterSystem;

/// <summary>An attack, skill or buff of a character, with what the tables say of it.</summary>
public abstract class ActionTask<T> where T : Info, new()
{
    public virtual T Info { get; set; } = new();

    public Commander? Owner { get; protected set; }

    public SceneObject? gameObject => Owner.Live()?.Owner;

    public Transform? transform => Owner.Live()?.Transform;

    /// <summary>Binds it to a character and begins anew.</summary>
    public virtual void ApplyActionTask(Commander owner) => Owner = owner;

    public virtual void ApplyActionTask(Commander owner, T info)
    {
        Owner = owner;
        Info = info;
    }

    public virtual void Init() { }

    public virtual void Reset() { }

    public virtual void Release() { }

    public virtual void Destroy() { }

    public virtual void Update(float delta) { }
}
