/*
 * Gives game code its animator hashes as static fields, and turns a hash back into a field's name
 * for logs. Most fields call Hash without an argument, so the compiler hands in the field's own
 * name as the text. CharacterAnimation compares these values with the states asked for and sets
 * parameters by them, while its sync lists are filtered by the two lists here. The way back is a
 * dictionary that is read from the public fields by reflection when a name is first wanted.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using Const;

namespace Game;

/// <summary>The animator parameters and states that game code names, as the hashes by which animators know them.</summary>
public static class CharacterAnimatorHash
{
    /// <summary>Sent to other players again and again.</summary>
    public static readonly List<int> PeriodicSyncParams =
    [
        Hash("ForwardSpeed"), Hash("RightwardSpeed"), Hash("IsDeathState"), Hash("IsStunState"),
        Hash("IsOutControlState"), Hash("IsAirBorneState"), Hash("IsDownState"), Hash("IsGroggyLoopState"),
    ];

    /// <summary>Never sent.</summary>
    public static readonly List<int> NoSyncParams = [Hash("LeftFootStep"), Hash("RightFootStep"), Hash("LeftHandStep"), Hash("RightHandStep")];

    /// <summary>
    /// The name of the field is the hashed text from here on, wherever Hash has no argument.
    /// Renaming such a field changes its value without a compiler error, and the animator would no
    /// longer know it. The values are computed at run time, so they cannot serve as case labels.
    /// </summary>
    public static readonly int PeaceIdle = Hash();
    public static readonly int PeaceIdleEvent = Hash();
    public static readonly int PeaceIdleIndex = Hash();
    public static readonly int Congrats = Hash();
    public static readonly int Grief = Hash();
    public static readonly int Victory = Hash();
    public static readonly int Die = Hash();
    public static readonly int Corpse = Hash();
    public static readonly int HasAttackHitSucceeded = Hash();
    /// <summary>
    /// The text is given because the field has another name: the animator's word is "Revive",
    /// without the prefix. Logs show the field's name, Trigger_Revive.
    /// </summary>
    public static readonly int Trigger_Revive = Hash("Revive");
    public static readonly int Trigger_Damage = Hash("Damage");
    public static readonly int Trigger_DamageEnd = Hash("DamageEnd");
    public static readonly int Dodge = Hash();
    public static readonly int DodgeBack = Hash();
    public static readonly int DodgeExit = Hash();
    /// <summary>
    /// Serves both as a state and as a bool parameter. PlayAnimState sets the bool for running and
    /// for walking, and only RunSpeed tells the two apart.
    /// </summary>
    public static readonly int Run = Hash();
    /// <summary>
    /// A float parameter. PlayAnimState sets it to 1 for Run and Sprint, 0.5 for Walk, and 0 for
    /// Stun and all other states.
    /// </summary>
    public static readonly int RunSpeed = Hash();
    public static readonly int Skill = Hash();
    public static readonly int SkillEnd = Hash();
    public static readonly int SkillChange = Hash();
    public static readonly int HitOnAction = Hash();
    public static readonly int RangeAttackCount = Hash();
    public static readonly int RangeAttackIndex = Hash();
    public static readonly int Charging = Hash();
    public static readonly int ChargingNext = Hash();
    public static readonly int Channeling = Hash();
    /// <summary>
    /// The small first letter belongs to the hashed text, so it must stay as it is.
    /// </summary>
    public static readonly int isDisableAnim = Hash();
    public static readonly int KillChange = Hash();
    public static readonly int KillCount = Hash();
    public static readonly int CustomIdle = Hash();
    public static readonly int LoadComplete = Hash();
    public static readonly int Win = Hash();
    public static readonly int Lose = Hash();
    public static readonly int Defeat = Hash();
    public static readonly int Draw = Hash();
    public static readonly int Start = Hash();
    public static readonly int AirEnd = Hash();
    public static readonly int Trigger_HighPoint = Hash("HighPoint");
    public static readonly int SkillNext = Hash();
    public static readonly int Appear = Hash();
    /// <summary>
    /// The spelling of the field differs from the hashed text, so the argument must stay.
    /// </summary>
    public static readonly int Disppear = Hash("Disappear");
    public static readonly int DamageTriggerIndex = Hash();
    public static readonly int SkillTriggerIndex = Hash();
    public static readonly int AttackTriggerIndex = Hash();
    public static readonly int InteractTriggerIndex = Hash();
    /// <summary>
    /// A hash like its neighbours, not to be confused with the plain number GroggyIndex.
    /// </summary>
    public static readonly int GroggyTriggerIndex = Hash();
    /// <summary>
    /// The bool parameter that PlayAnimState sets when the state Sprint is asked for; the state has
    /// its own hash below.
    /// </summary>
    public static readonly int EnableSprint = Hash();
    public static readonly int Idle = Hash();
    public static readonly int Sprint_End = Hash();
    /// <summary>
    /// Compared as a state only in PlayAnimState, which answers it with the bool Run at half speed.
    /// </summary>
    public static readonly int Walk = Hash();
    public static readonly int Interact = Hash();
    public static readonly int InteractEnd = Hash();
    public static readonly int Groggy = Hash();
    public static readonly int DashAttack = Hash();
    public static readonly int MeleeAttack = Hash();
    public static readonly int Attack = Hash();
    public static readonly int Attack01 = Hash();
    public static readonly int Attack02 = Hash();
    public static readonly int Sprint = Hash();
    public static readonly int Change = Hash();
    public static readonly int AttackEnd = Hash();
    /// <summary>
    /// From here to NormalDamageIndex the fields are plain numbers from 7 down to 0, with 6 left
    /// out, and not hashes. Passing one where a parameter's hash is expected would name no such
    /// parameter. PeaceIdleIndex and the fields ending in TriggerIndex are hashes all the same.
    /// </summary>
    public static readonly int GroggyIndex = 7;
    public static readonly int AirhitIndex = 5;
    public static readonly int AirborneIndex = 4;
    public static readonly int KnockdownIndex = 3;
    public static readonly int KnockbackIndex = 2;
    public static readonly int StunIndex = 1;
    public static readonly int NormalDamageIndex = 0;
    /// <summary>
    /// The text comes from the constant in AniParam, so a change there changes this hash, while
    /// renaming the field does not.
    /// </summary>
    public static readonly int OPEN_TRIGGER = Hash(AniParam.OPEN_TRIGGER);
    public static readonly int CLOSE_TRIGGER = Hash(AniParam.CLOSE_TRIGGER);
    public static readonly int FinalCount = Hash();
    public static readonly int ACombo01 = Hash();
    public static readonly int ACombo02 = Hash();
    public static readonly int ACombo03 = Hash();
    /// <summary>
    /// The underscore is part of the hashed text.
    /// </summary>
    public static readonly int Air_Hit = Hash();
    public static readonly int Air_Up = Hash();
    public static readonly int Air_Down = Hash();
    public static readonly int StandUp = Hash();
    public static readonly int Hit_Bounce = Hash();
    /// <summary>
    /// Both a state and a bool parameter, as Run is; PlayAnimState sets it with a RunSpeed of 0,
    /// and Stand clears it.
    /// </summary>
    public static readonly int Stun = Hash();
    public static readonly int Freeze = Hash();
    public static readonly int KnockBack = Hash();
    public static readonly int KnockDown = Hash();
    public static readonly int Death = Hash();
    public static readonly int DownDeath = Hash();
    public static readonly int StandDeath = Hash();
    public static readonly int Relax = Hash();
    public static readonly int Relax01 = Hash();
    public static readonly int Relax02 = Hash();
    public static readonly int CastReturnTown = Hash();
    public static readonly int ReturnTown = Hash();
    public static readonly int CreateIn = Hash();
    public static readonly int CreateZoom = Hash();
    public static readonly int CreateIdle = Hash();
    public static readonly int SelectIn = Hash();
    public static readonly int SelectStart = Hash();
    public static readonly int SelectIdle = Hash();
    public static readonly int Wait = Hash();
    public static readonly int WaitEnd = Hash();
    public static readonly int ForceMove = Hash();
    public static readonly int TAttack = Hash();
    public static readonly int Fury = Hash();
    public static readonly int Buff = Hash();
    public static readonly int LevelUp = Hash();
    public static readonly int Revolution = Hash();
    public static readonly int ForceLooping = Hash();
    /// <summary>
    /// Filled at the first call of HashToString, when all the fields above have their values. It is
    /// not changed afterwards.
    /// </summary>
    private static readonly Lazy<Dictionary<int, string>> s_names = new(ReadNames);

    /// <summary>The field that holds the hash, for logs; the number itself when there is none.</summary>
    public static string HashToString(int hash) => s_names.Value.GetValueOrDefault(hash) ?? hash.ToString();

    /// <summary>The hash of a text, or of the field's own name.</summary>
    private static int Hash([CallerMemberName] string name = "") => TextHash.Of(name);

    /// <summary>
    /// Includes the plain index numbers, so that 3 reads as KnockdownIndex. Texts that are hashed
    /// only inside the two lists, such as "ForwardSpeed", have no field and are logged as numbers.
    /// </summary>
    private static Dictionary<int, string> ReadNames()
    {
        var names = new Dictionary<int, string>();
        // The type test passes over the two lists, and the private dictionary is not among the
        // public fields. TryAdd keeps the first name when two fields hold the same value, where
        // Add would throw.
        foreach (var field in typeof(CharacterAnimatorHash).GetFields(BindingFlags.Public | BindingFlags.Static))
            if (field.GetValue(null) is int hash) names.TryAdd(hash, field.Name);
        return names;
    }
}
