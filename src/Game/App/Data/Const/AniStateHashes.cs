/*
 * Turns the names of animator states into integer hashes once, when the type is initialised, so
 * that later checks can compare numbers instead of strings. The fields are filled first, then the
 * private table pairs a good part of them with their names, and HashToString searches that table
 * to get from a hash back to text. A hash without an entry there gives "Unknown", even if it has a
 * field of its own. A new state therefore needs a field, and also a table entry if its name is to
 * be shown.
 */
namespace Const;

/// <summary>States of animators.</summary>
public static class AniStateHashes
{
    /// <summary>
    /// These are readonly fields and not constants because TextHash.Of runs at run time; they
    /// cannot serve as case labels of a switch.
    /// </summary>
    public static readonly int Appear = TextHash.Of("Appear");
    public static readonly int Idle = TextHash.Of("Idle");
    public static readonly int Run = TextHash.Of("Run");
    public static readonly int Dash = TextHash.Of("Dash");
    public static readonly int Damage = TextHash.Of("Damage");
    public static readonly int Stun = TextHash.Of("Stun");
    public static readonly int KnockDown = TextHash.Of("KnockDown");
    public static readonly int KnockDown01 = TextHash.Of("KnockDown01");
    public static readonly int KnockDown02 = TextHash.Of("KnockDown02");
    public static readonly int KnockBack = TextHash.Of("KnockBack");
    public static readonly int AirBorne = TextHash.Of("AirBorne");
    public static readonly int AirBorne01 = TextHash.Of("AirBorne01");
    public static readonly int AirBorne02 = TextHash.Of("AirBorne02");
    public static readonly int AirBorne03 = TextHash.Of("AirBorne03");
    public static readonly int GetUp = TextHash.Of("GetUp");
    public static readonly int Summon = TextHash.Of("Summon");
    public static readonly int Die = TextHash.Of("Die");
    public static readonly int Attack01 = TextHash.Of("Attack01");
    public static readonly int Attack02 = TextHash.Of("Attack02");
    public static readonly int Combo01 = TextHash.Of("Combo01");
    public static readonly int Combo02 = TextHash.Of("Combo02");
    public static readonly int Combo03 = TextHash.Of("Combo03");
    public static readonly int Combo04 = TextHash.Of("Combo04");
    public static readonly int Combo02_Smash = TextHash.Of("Combo02_Smash");
    public static readonly int Combo03_Smash = TextHash.Of("Combo03_Smash");
    public static readonly int Skill01 = TextHash.Of("Skill01");
    public static readonly int Skill02 = TextHash.Of("Skill02");
    public static readonly int Skill03 = TextHash.Of("Skill03");
    public static readonly int QTE01 = TextHash.Of("QTE01");
    public static readonly int QTE02 = TextHash.Of("QTE02");
    public static readonly int QTE03 = TextHash.Of("QTE03");
    public static readonly int Guard = TextHash.Of("Guard");
    public static readonly int Evade = TextHash.Of("Evade");
    public static readonly int Reversal_Guard = TextHash.Of("Reversal_Guard");
    public static readonly int Reversal_Attack01 = TextHash.Of("Reversal_Attack01");
    public static readonly int Reversal_Attack02 = TextHash.Of("Reversal_Attack02");
    public static readonly int Reversal_Attack03 = TextHash.Of("Reversal_Attack03");
    public static readonly int AppearAttack = TextHash.Of("AppearAttack");

    /// <summary>
    /// Must stay below the hash fields: static initialisers run from top to bottom, and an entry
    /// built before its field was set would hold 0. The search goes through the array in order, so
    /// the first entry with a matching hash wins. Combo01, for example, has no entry, so Array.Find
    /// returns the default pair, whose Name is null, and HashToString answers "Unknown"; Run is
    /// found and gives "Run".
    /// </summary>
    private static readonly (int Hash, string Name)[] s_named =
    [
        (Appear, "Appear"), (Idle, "Idle"), (Run, "Run"), (Dash, "Dash"), (Damage, "Damage"), (Stun, "Stun"),
        (KnockDown, "KnockDown"), (KnockBack, "KnockBack"), (AirBorne, "AirBorne"), (AirBorne01, "AirBorne01"),
        (AirBorne02, "AirBorne02"), (AirBorne03, "AirBorne03"), (Die, "Die"), (Attack01, "Attack01"),
        (Attack02, "Attack02"), (Skill01, "Skill01"), (Skill02, "Skill02"), (Skill03, "Skill03"), (QTE01, "QTE01"),
        (QTE02, "QTE02"), (QTE03, "QTE03"), (Guard, "Guard"), (Evade, "Evade"), (Reversal_Guard, "Reversal_Guard"),
        (Reversal_Attack01, "Reversal_Attack01"), (Reversal_Attack02, "Reversal_Attack02"),
        (Reversal_Attack03, "Reversal_Attack03"),
    ];

    /// <summary>The name of a state, "Unknown" for those that nobody asks for.</summary>
    public static string HashToString(int hash) => Array.Find(s_named, state => state.Hash == hash).Name ?? "Unknown";
}
