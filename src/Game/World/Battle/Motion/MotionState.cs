/*
 * Ties an animator state's behaviour to the character it acts on. Initialize sets the owner and
 * OnDisconnectHandler clears it, so state callbacks have to expect null.
 */
namespace Game;

/// <summary>A behaviour of an animation's state that knows its character.</summary>
public abstract partial class MotionState : StateBehaviour
{
    /// <summary>
    /// Keyed by hash because a playing state is known here only by its NameHash; two names of equal
    /// hash would throw when the type is initialized.
    /// </summary>
    private static readonly Dictionary<int, string> s_names = new[]
    {
        "ACombo01", "ACombo02", "ACombo03", "Idle", "Sprint_End", "Run", "Sprint", "Corpse", "DownDeath", "StandDeath", "Skill01", "Skill02", "Skill03",
        "Skill04", "Skill05", "Air_Hit", "Air_Down", "StandUp", "Air_Up", "KnockDown", "KnockBack", "Stun", "Damage", "ChargeReady", "Smash00", "Smash01",
        "Smash02", "Charge01", "Charge02",
    }.ToDictionary(static name => TextHash.Of(name));

    protected Commander? _ownerCharacter;

    public virtual void Initialize(Commander ownerCharacter) => _ownerCharacter = ownerCharacter;

    public virtual void OnDisconnectHandler() => _ownerCharacter = null;

    /// <summary>Warns of a behaviour that does nothing any more.</summary>
    protected void DeleteStateData(Animator animator, StateInfo stateInfo) =>
        Log.Warning($"삭제 예정 스테이트가 있습니다. {StateToString(stateInfo)} in {animator.Name} / {GetType().Name} ");

    /// <summary>
    /// Only for log text: a state missing from the table reads "Unknown".
    /// </summary>
    protected static string StateToString(StateInfo stateInfo) => s_names.GetValueOrDefault(stateInfo.NameHash) ?? "Unknown";
}
