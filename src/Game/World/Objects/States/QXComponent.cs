namespace Game;

/// <summary>
/// One state of a character: what it does or what was done to it. It exists from <see cref="OnAdd"/> on, and matters to others while
/// it runs, from <see cref="Process"/> to <see cref="ExitProcess"/>.
/// </summary>
public partial class QXComponent
{
    // One bit for each state that others ask for.
    public const int NoneState = 0;
    public const int DeathState = 1;
    public const int SkillState = 2;
    public const int AttackState = 4;
    public const int DodgeState = 8;
    public const int KnockbackState = 16;
    public const int IgnoreEnemyState = 32;
    public const int GroggyState = 64;
    public const int DamageState = 128;
    public const int SkillChargingState = 256;
    public const int StunState = 512;
    public const int FreezingState = 1024;
    public const int TauntState = 2048;
    public const int ChaosState = 4096;
    public const int SilentState = 8192;
    public const int FearState = 16384;
    public const int InteractState = 32768;
    public const int ReturnTowntState = 65536;

    public QXComponent() => comName = GetType().Name;

    public Commander? Owner { get; private set; }

    public CharacterBattle? Battle { get; private set; }

    public CharacterStat? Stat { get; private set; }

    public CharacterMovement? Movement { get; private set; }

    public QXComponentManager ComponentManager { get; internal set; } = null!;

    /// <summary>While false, the state cannot begin and hears no messages; one that runs already goes on.</summary>
    public bool IsActiveProcess { get; set; } = true;

    /// <summary>The character; its modules are at hand from then on.</summary>
    public virtual Commander? BaseOwner
    {
        get => Owner;
        set
        {
            Owner = value;
            var character = value.Live();
            (Battle, Stat, Movement) = (character?.Battle, character?.Stat, character?.Movement);
        }
    }

    /// <summary>The state's bit, or none when nobody asks for it.</summary>
    public virtual int StateID => NoneState;

    /// <summary>The lower the number, the less can interrupt the state.</summary>
    public virtual int PriorityID => 10;

    /// <summary>What the state calls itself in the log.</summary>
    public string comName { get; private set; }

    /// <summary>The name of the character's object.</summary>
    public string name => Owner.Live()?.Name ?? "";

    public void SetName(string comName) => this.comName = comName;

    public virtual void OnAdd() { }

    public virtual void OnRemove() { }

    public virtual void OnEnterProcess() { }

    public virtual void OnExitProcess() { }

    public virtual void Start() { }

    public virtual void Update(float deltaTime) { }

    public virtual void LateUpdate(float deltaTime) { }

    public virtual void FixedUpdate(float deltaTime) { }

    public virtual void OnDestroy() { }

    public void Process() => ComponentManager.Process(this);

    public void ExitProcess() => ComponentManager.ExitProcess(this);

    /// <summary>Ends the state and takes it from the character.</summary>
    public void RemoveProcess()
    {
        ExitProcess();
        ComponentManager.RemoveQXComponent(this);
    }

    /// <summary>Whether this state runs.</summary>
    public bool IsOnState() => ComponentManager.IsOnState(this);

    /// <summary>Whether any of the given states runs on the character.</summary>
    public bool IsOnState(int stateIndex) => ComponentManager.IsOnState(stateIndex);

    public T AddQXComponent<T>() where T : QXComponent, new() => ComponentManager.AddQXComponent<T>();

    public void RemoveQXComponent<T>() where T : QXComponent => ComponentManager.RemoveQXComponent<T>();

    public T AddAndProcessQXComponent<T>() where T : QXComponent, new()
    {
        var component = ComponentManager.AddQXComponent<T>();
        component.Process();
        return component;
    }
}
