/*
 * Checks how a character's stats add up from equipment, titles, guardians, passive skills and
 * buffs, and how they are printed. Each test first fills the tables it needs with Rows.Set, and
 * the stat code looks its rows up there; 404 is an ID without a row and must count for nothing.
 * The flag on the Setup and AddProperties calls is false to add and true to take the same amounts
 * away again.
 */
using DB.game;
using Protocol.Tests.Tables;
using TBL.EnumStat;
using TBL.Guardian;
using TBL.ItemGemSocket;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using TBL.Title;
using UIExtension;
using static eStatType;
using GuardianRow = TBL.Guardian.Guardian;
using PassiveRow = TBL.PlayerPassive.Info;

namespace Game.Tests.World;

public class StatTests : GameHost
{
    private readonly CharacterStat _stat = new();

    [Theory]
    [InlineData(AttackPower, 100, AttackPower_Ratio, 0.25f, 125)]
    [InlineData(Max_Hp, 100, Max_Hp_Ratio, -1, 0)]
    [InlineData(Stun_Resistance, 0.5f, Motion_Resistance, 0.25f, 0.75f)]
    [InlineData(Knockback_Resistance, 0.5f, KnockbackReaction_Resistance, 0.25f, 0.75f)]
    [InlineData(Chaos_Resistance, 0.5f, State_Resistance, 0.25f, 0.75f)]
    [InlineData(Chaos_Resistance, 0.5f, Motion_Resistance, 0.25f, 0.5f)]
    [InlineData(Critical_Rate, 0.5f, None, 3, 0.5f)]
    public void What_counts_is_made_of_several_numbers(eStatType type, float value, eStatType other, float otherValue, float expected)
    {
        var stats = new StatCalculator();
        stats.InitializeStat();
        stats.AddProperties(type, value, false);
        stats.AddProperties(other, otherValue, false);
        // A ratio multiplies, 100 × (1 + 0.25) = 125, and −1 brings the stat to 0. A group's
        // resistance is added to its members, 0.5 + 0.25 = 0.75, but Motion_Resistance does not
        // reach Chaos_Resistance. None changes nothing.
        Assert.Equal(expected, stats.GetStatValue(type));
        stats.AddProperties(other, otherValue, true);
        Assert.Equal(value, stats.GetStatValue(type));
    }

    [Fact]
    public void Equipment_gives_with_gems_options_and_sets_and_takes_all_of_it_back()
    {
        Rows.Set<EquipItem>("ID=1 AttackPower=100 SetID=7", "ID=2 HP=20 SetID=7", "ID=3 HP=1");
        Rows.Set<GemInfo>("ID=70 StatType=AttackPower|Max_Hp StatValue=10|1000");
        // The position in option_open_value_id picks the LineValue: 8 stands third and gives 4,
        // while 9 also stands third but has two values and gives nothing.
        Rows.Set<OptionValue>("ID=8 OptionType=Max_Hp LineValue=1|2|4", "ID=9 OptionType=Max_Hp LineValue=50|50");
        Rows.Set<SetItem>("SetID=7 SetCount=2|4 StatType=AttackPower_Ratio|DefensePower StatValue=0.5|99");
        List<t_equip_item?> worn =
        [
            new() { item_id = 1, gem_socket_item_id = [70, 404], option_open_value_id = [0, 404, 8] },
            null,
            new() { item_id = 2, option_open_value_id = [0, 0, 9] },
            new() { item_id = 3 },
            new() { item_id = 404 },
        ];
        _stat.SetupEquipItemStat(worn, false);
        // Attack is 100 + 10 from the gem, × 1.5 for two pieces of the set = 165. Health is 20 + 1
        // + 1000 + 4 = 1025. Defence stays 0, as it takes four pieces.
        Assert.Equal((165f, 1025f, 0f), (_stat.finalStat.GetStatValue(AttackPower), _stat.CalculateMaxHP, _stat.FinalStatDic[DefensePower]));
        // The category holds the plain sum of 110; the set's ratio counts in the final stat.
        Assert.Equal(110, _stat.GetCategory(StatCategory.EquipItem).StatDic[AttackPower]);
        _stat.SetupEquipItemStat(worn, true);
        Assert.All(_stat.FinalStatDic.Values, value => Assert.Equal(0, value));
    }

    [Fact]
    public void Levels_titles_guardians_and_skills_add_up_to_a_power_that_buffs_do_not_change()
    {
        Rows.Set<Info>("Type=AttackPower BattlePowerCoefficientRatio=1.5", "Type=Max_Hp BattlePowerCoefficientRatio=0.1");
        Rows.Set<TitleTable>("TitleID=3 StatType=AttackPower|None StatValue=4|5");
        Rows.Set<GuardianRow>("ID=1 GrowthTypeID=100 PassiveGroupID=200|300");
        Rows.Set<BaseGrowth>("ID=105 StatType=AttackPower StatValue=20");
        Rows.Set<Passive>("ID=202 StatType=Max_Hp StatValue=100");
        Rows.Set<PassiveRow>("Index=1 ClassType=Varnoth PassiveID=6 Level=1 StatType=AttackPower StatValue=2 PassiveOpenSkillType=Evade",
            "Index=2 ClassType=Varnoth PassiveID=6 Level=2 StatType=AttackPower StatValue=7 PassiveOpenSkillType=Evade");

        _stat.UpdateBaseStat(AttackPower, 1000);
        // This replaces the 1000 above and is not added to it.
        _stat.UpdateBaseStat(AttackPower, 100);
        _stat.SetupTitleStat([3, 404], false);
        // Row IDs are sums: 100 + level 5 = 105 and 200 + 2 = 202. 300 + 9 = 309 has no row and
        // adds nothing.
        _stat.SetupGuardianStat(new t_guardian { id = 1, level = 5, passive_level = [2, 9] }, false);
        _stat.UpdatePassiveStat(eCharacterClassType.Varnoth, 6, 0, 1);
        // Going from level 1 to 2 takes the old 2 away and leaves 7, not 9.
        _stat.UpdatePassiveStat(eCharacterClassType.Varnoth, 6, 1, 2);
        _stat.AddProperties(Max_Hp, 9, false, StatCategory.Etc);
        _stat.AddProperties(AttackPower, 5000, false, StatCategory.Buff);
        // 100 base + 4 title + 20 guardian + 7 passive = 131, and the buff adds 5000, which the
        // battle power below leaves out.
        Assert.Equal((5131f, true, false), (_stat.FinalStatDic[AttackPower], _stat.EnableEvade, _stat.EnableSprint));
        Assert.Equal(207, _stat.GetBattlePower()); // 131 × 1.5 + 109 × 0.1 = 207.4
    }

    [Theory]
    [InlineData(eWorldType.HuntingField, true)]
    [InlineData(eWorldType.GuardianRun, false)]
    public void Sprinting_is_for_those_who_learnt_it_but_not_for_runners_of_the_race(eWorldType world, bool isEnabled)
    {
        Rows.Set<PassiveRow>("Index=1 ClassType=Kesso PassiveID=6 Level=1 PassiveOpenSkillType=Sprint");
        // Both cases learn the same skill, so the world alone decides whether it is enabled.
        Global.GameManager.IngameSetting.WorldType = world;
        _stat.SetupPassiveStat(eCharacterClassType.Kesso, 6, 1, false);
        Assert.Equal(isEnabled, _stat.EnableSprint);
        _stat.SetupPassiveStat(eCharacterClassType.Kesso, 6, 1, true);
        Assert.False(_stat.EnableSprint);
    }

    [Fact]
    public void Stats_are_shown_in_one_line()
    {
        Rows.Set<TBL.Message_UI.Word>("ID=1 Text=Attack", "ID=2 Text=Critical");
        // Builds the lookup from the Word rows, so it must follow them and precede the printing.
        TextExtension.InitMessageTables();
        Rows.Set<Info>("Type=AttackPower NameID=1 UiType=1", "Type=Critical_Rate NameID=2 UiType=2");
        // UiType 1 prints a whole number, cutting 12345.7 and not rounding it; UiType 2 prints
        // 0.05 as 5%.
        Assert.Equal("Attack 12,345, Critical 5%", CharUtil.GetStatToString([AttackPower, Critical_Rate], [12345.7f, 0.05f]));
        // Max_Hp has no Info row and is left out, but the separator before it stays.
        Assert.Equal("Attack 1, ", CharUtil.GetStatToString([AttackPower, Max_Hp], [1, 1]));
    }
}
