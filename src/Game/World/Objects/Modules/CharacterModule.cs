namespace Game;

/// <summary>
/// A side of a character's behaviour that it carries out by itself, as moving or fighting. The character calls it at fixed points
/// of its life; each module overrides what concerns it.
/// </summary>
public abstract class CharacterModule
{
    protected Commander? _owner;

    public Commander? Owner => _owner;

    public SceneObject? gameObject => _owner.Live()?.Owner;

    public Transform? transform => _owner.Live()?.Transform;

    public CharacterMovement? Movement => _owner.Live()?.Movement;

    public CharacterBattle? Battle => _owner.Live()?.Battle;

    public CharacterStat? Stat => _owner.Live()?.Stat;

    /// <summary>The animation of the character's body.</summary>
    public CharacterAnimation? Animation => _owner.Live()?.Anim;

    /// <summary>What the character's body is made of.</summary>
    public CharacterRootPart? Part => _owner.Live()?.Part;

    public virtual void InitializeCharacterBase(int layerId) { }

    public virtual void ApplyTableData(int layerId) { }

    public virtual void PreProcessForSave() { }

    public virtual void PostProcessForSave(int layerId) { }

    public virtual void FinalizeCharacterBase() { }

    public virtual void UpdateForEditor(float deltaTime) { }

    public virtual void ShowHelper(bool show) { }

    public virtual void SetOwner(Commander owner) => _owner = owner;

    /// <summary>Sets the module up for a row of the character's table; false ends the set-up of the character.</summary>
    public virtual bool SettingModule(int tableIDX) => tableIDX != 0;

    public virtual void Awake() { }

    public virtual void Initialize() { }

    public virtual void FinalizeForGameOver() { }

    public virtual void FinalizeForIngame() { }

    public virtual void OnEnable() { }

    public virtual void Start() { }

    public virtual void Update(float delta) { }

    public virtual void LateUpdate(float delta) { }

    public virtual void FixedUpdate() { }

    public virtual void OnDisable() { }

    public virtual void Destroy() => _owner = null;

    /// <summary>The character's objects stand in the scene; comes after <see cref="Initialize"/>.</summary>
    public virtual void InitLinkSceneObject() { }
}
