using DB.game;
using TBL.ItemTable;
using TBL.People;
using TBL.PlayerTable;
using LevelRow = TBL.PlayerLevelTable.Character;

namespace Service;

/// <summary>
/// Players whom nobody plays. They fill rankings, guilds and battles where people are missing. They are the same at each start, but for the level
/// that somebody has seen them reach (<see cref="Growth"/>): what a player does to one of them stands at the player.
/// </summary>
internal sealed class People
{
    /// <summary>No player's character has a number as small as theirs.</summary>
    private const ulong Numbers = 1_000_000;

    private const int ItemsOfOne = 100, SkillForOneEnchant = 12, LeastPresence = 35, MorePresence = 55, LongestAbsence = 60;

    private static readonly TimeSpan s_shift = TimeSpan.FromMinutes(50), s_visit = TimeSpan.FromMinutes(70);

    private readonly Lazy<Dictionary<CharacterUid, Character>> _all = new(static () => Person.Array_.ToDictionary(static row => (CharacterUid)(ulong)row.ID, Make));

    /// <summary>Until when those stay who have had to do with players.</summary>
    private readonly Dictionary<CharacterUid, DateTime> _company = [];

    public IReadOnlyCollection<Character> All => _all.Value.Values;

    public static bool IsOne(CharacterUid uid) => uid.Value is > 0 and < Numbers;

    public static bool IsOne(string name) => Array.Exists(Person.Array_, row => row.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    public Character? Find(CharacterUid uid) => IsOne(uid) ? _all.Value.GetValueOrDefault(uid) : null;

    /// <summary>From 0 to 1: how well somebody plays.</summary>
    public static float SkillOf(CharacterUid uid) => (Person.Map_.GetValueOrDefault((int)uid.Value)?.Skill ?? 0) / 100f;

    /// <summary>From 0.4 to 1: how much of it somebody does. So it is not the same one who leads everywhere.</summary>
    public static float ZealOf(CharacterUid uid, Pastime pastime) => 0.4f + uid.Value * (ulong)pastime % 61 / 100f;

    /// <summary>Whether somebody has come on by himself. Each comes and goes for an hour or so, some of them more often than others.</summary>
    public bool IsAbout(CharacterUid uid, DateTime now) => _company.GetValueOrDefault(uid) > now || HasTime(uid, ShiftOf(uid, now));

    /// <summary>When somebody who is away was last there.</summary>
    public DateTime LastSeen(CharacterUid uid, DateTime now)
    {
        var shift = ShiftOf(uid, now);
        for (var i = 0; i < LongestAbsence && !HasTime(uid, shift - 1); i++) shift--;
        var end = new DateTime(shift * s_shift.Ticks) - LagOf(uid);
        return _company.GetValueOrDefault(uid) is var left && left > end && left < now ? left : end;
    }

    /// <summary>Somebody has just had to do with players, and stays for a while.</summary>
    public void Meet(CharacterUid uid, DateTime now)
    {
        if (IsOne(uid)) _company[uid] = now + s_visit;
    }

    /// <summary>The level after this one; null for who has reached the highest.</summary>
    public static short? LevelAfter(Character person) =>
        Array.Exists(LevelRow.Array_, row => row.ClassType == person.Tables.class_type && row.Level == person.Tables.character.level + 1) ? (short)(person.Tables.character.level + 1) : null;

    /// <summary>Lets somebody be of a level, with all that belongs to it.</summary>
    public static void Reach(Character person, short level)
    {
        var (tables, row) = (person.Tables, Person.Map_[(int)person.Uid.Value]);
        tables.character.level = level;
        FirstSkills.Relearn(tables);
        if (level > 1) FirstSkills.CatchUp(tables);
        tables.equipment.Clear();
        Dress(tables, row);
        tables.hp.value = Stats.Of(tables).MaxHealth;
        person.Complete();
    }

    /// <summary>Those who are about as strong, the nearest first.</summary>
    public IEnumerable<Character> Near(int battlePower) => All.OrderBy(one => Math.Abs(one.Tables.battlePower.value - battlePower));

    private static Character Make(Person row)
    {
        var uid = (ulong)row.ID;
        var character = new Character(new Account(new AccountRow { account_uid = uid }));
        var tables = character.Tables;
        (tables.character.character_uid, tables.character.class_type) = (uid, row.ClassType);
        (tables.character_name.account_uid, tables.character_name.name) = (uid, row.Name);
        Shape(tables.customizing, row);
        Reach(character, row.Level);
        return character;
    }

    private static TimeSpan LagOf(CharacterUid uid) => TimeSpan.FromMinutes(uid.Value * 17 % (ulong)s_shift.TotalMinutes);

    private static long ShiftOf(CharacterUid uid, DateTime now) => (now + LagOf(uid)).Ticks / s_shift.Ticks;

    private static bool HasTime(CharacterUid uid, long shift) =>
        unchecked(((uid.Value << 40) + (ulong)shift) * 0x9E3779B97F4A7C15 >> 32) % 100 < LeastPresence + MorePresence * ZealOf(uid, Pastime.Company);

    private static void Shape(t_customizing looks, Person row)
    {
        SharedProcess.SetDefaultCustomizing(looks, row.ClassType);
        var hair = Array.FindAll(Customizing.Array_, part => part.ClassType == row.ClassType && part.PartType == eCharacterCustomizingPartType.Hair);
        if (hair.Length > 0) looks.hair = hair[row.ID % hair.Length].index;
        looks.hair_color = ColorOf(eCharacterCustomizingColorType.Hair, row.ID / 2);
        looks.skin_color = ColorOf(eCharacterCustomizingColorType.Skin, row.ID / 3);
        (looks.scale_x, looks.scale_y) = (1, 1);

        int ColorOf(eCharacterCustomizingColorType type, int number)
        {
            var colors = Array.FindAll(CustomizingColor.Array_, color => color.ClassType == row.ClassType && color.ColorType == type);
            return colors.Length > 0 ? colors[number % colors.Length].index : 0;
        }
    }

    /// <summary>The best that can be bought or made at the level. Who plays well has enchanted it.</summary>
    private static void Dress(PCTables tables, Person row)
    {
        var pieces = EquipItem.Array_.Where(item => item.RequireLv <= tables.character.level && (item.EquipClassType == row.ClassType || item.EquipClassType == eCharacterClassType.None));
        foreach (var choice in pieces.GroupBy(static item => item.EquipSlot))
        {
            var best = choice.Max(static item => item.RequireLv);
            tables.equipment.Add(new t_equip_item
            {
                item_uid = (ulong)(row.ID * ItemsOfOne + (int)choice.Key),
                item_id = choice.Where(item => item.RequireLv == best).MinBy(static item => item.ID)!.ID,
                enchant_level = (short)(row.Skill / SkillForOneEnchant),
            });
        }
    }
}
