namespace Game;

/// <summary>A side of a character's behaviour that is set up one way for screens and another way for the world.</summary>
public abstract class CharacterActoionModule
{
    private Commander? _owner;

    public Commander? Owner => _owner;

    public void SetOwner(Commander owner) => _owner = owner;

    public virtual void Awake() { }

    public virtual void InitializeForOutgame() { }

    public virtual void FinalizeForOutgame() { }

    public virtual void InitializeForIngame() { }

    public virtual void FinalizeForGameOver() { }

    public virtual void FinalizeForIngame() { }

    public virtual void OnEnable() { }

    public virtual void Start() { }

    public virtual void Update(float delta) { }

    public virtual void LateUpdate(float delta) { }

    public virtual void FixedUpdate() { }

    public virtual void OnDisable() { }

    public virtual void Destroy() => _owner = null;
}
