/*
 * Checks the lookups around guardians: finding them by group and grade, name colours, passive
 * levels, compose results, chances and skill descriptions. Each test installs small tables with
 * Rows.Set and then calls the static finders or the methods of a row. Compose rows lead through a
 * random group to guardian groups and from there to guardians, and the tests leave gaps in that
 * chain to show what is skipped.
 */
using Maths;
using TBL;
using TBL.Guardian;

namespace Protocol.Tests.Tables;

[Collection("Tables")]
public sealed class GuardianTablesTests : TablesTest
{
    /// <summary>
    /// The ID is group plus grade, 100 + 2 = 102. Grades below 1 count as 1, and 109 has no row,
    /// which gives null.
    /// </summary>
    [Theory]
    [InlineData(0, 101)]
    [InlineData(-5, 101)]
    [InlineData(2, 102)]
    [InlineData(9, null)]
    public void AGuardianIsFoundByGroupAndGrade(int grade, int? id)
    {
        Rows.Set<Guardian>("ID=101", "ID=102");
        Assert.Equal(id, Guardian.FindGuardian(100, grade)?.ID);
    }

    /// <summary>
    /// Two hex digits make one channel: C0 is 192, and 192 / 255 is about 0.753. Text that is too
    /// short or not hexadecimal gives white.
    /// </summary>
    [Theory]
    [InlineData("FFC000", 1, 0.753f, 0)]
    [InlineData("FFC0", 1, 1, 1)]
    [InlineData("FFX000", 1, 1, 1)]
    public void TheGradeColoursTheName(string digits, float red, float green, float blue)
    {
        Rows.Set<Grade>($"GuardianGrade=Rare NameFontColor={digits} ColorResourcePath=bg");
        var (rare, hero) = (Rows.One<Guardian>("GuardianGrade=Rare"), Rows.One<Guardian>("GuardianGrade=Hero"));
        // Green is rounded because 192 / 255 has no short decimal form; 0 and 1 compare exactly.
        Assert.Equal(new Color(red, green, blue), rare.NameColor with { G = MathF.Round(rare.NameColor.G, 3) });
        Assert.Equal((Color.White, "bg", ""), (hero.NameColor, rare.IconBgResourcePath, hero.IconBgResourcePath));
    }

    [Fact]
    public void TheHighestPassiveLevelFollowsTheRows()
    {
        Rows.Set<Passive>("ID=1 PassiveGroupID=10 Level=3", "ID=2 PassiveGroupID=10 Level=5", "ID=3 PassiveGroupID=20 Level=9");
        Assert.Equal([5, 9, 0, 0], new[] { 10, 20, 30, 0 }.Select(Passive.GePassiveMaxLevel));
        // Replacing the rows must also replace the remembered maximum, or group 10 would still
        // answer 5.
        Rows.Set<Passive>("ID=1 PassiveGroupID=10 Level=7");
        Assert.Equal(7, Passive.GePassiveMaxLevel(10));
    }

    /// <summary>
    /// TotalQualityMax is an inclusive upper bound: 100 still belongs to row 1, 101 to row 2. A
    /// quality above the last bound takes the last row.
    /// </summary>
    [Theory]
    [InlineData(100, 1)]
    [InlineData(101, 2)]
    [InlineData(350, 3)]
    public void AComposeYieldsByTotalQuality(int quality, byte id)
    {
        Rows.Set<GuardianCompose>("ID=1 TotalQualityMax=100", "ID=2 TotalQualityMax=200", "ID=3 TotalQualityMax=300");
        Assert.Equal(id, GuardianCompose.FindGuardianCompose(quality)?.ID);
    }

    [Fact]
    public void AComposeKnowsTheLeastThatCanComeOut()
    {
        Rows.Set<Guardian>("ID=11 GroupID=1 Quality=7 GuardianGrade=Hero", "ID=12 GroupID=1 Quality=1 GuardianGrade=Common",
            "ID=21 GroupID=2 Quality=5 GuardianGrade=Unique");
        Rows.Set<GuardianRandomList>("ID=1 GuardianRandomGroup=5 GuardianGroupID=1|0", "ID=2 GuardianRandomGroup=5 GuardianGroupID=2|8",
            "ID=3 GuardianRandomGroup=6 GuardianGroupID=8");
        (int, eGuardianGradeType) Least(int group)
        {
            var row = Rows.One<GuardianCompose>($"GuardianRandomGroupID={group}");
            return (row.FindMinQuality(), row.FindGuardianMinGrade());
        }

        // Group 1 counts with its first row, 11, so the Common guardian 12 has no effect. The two
        // minimums are independent: quality 5 comes from guardian 21, grade Hero from 11.
        Assert.Equal((5, eGuardianGradeType.Hero), Least(5));
        // Group 6 has a list row but leads to no guardian, so the quality stays at int.MaxValue.
        // Group 7 has no list row at all and gives 0.
        Assert.Equal((int.MaxValue, eGuardianGradeType.None), Least(6));
        Assert.Equal((0, eGuardianGradeType.None), Least(7));
    }

    [Fact]
    public void ChancesCountEveryWeightOfTheGroup()
    {
        Rows.Set<Guardian>("ID=11 GroupID=1", "ID=31 GroupID=3");
        Rows.Set<GuardianRandomList>("ID=1 GuardianRandomGroup=5 GuardianGroupID=1|2 Prob=30|10",
            "ID=2 GuardianRandomGroup=5 GuardianGroupID=3|1 Prob=60", "ID=3 GuardianRandomGroup=6 GuardianGroupID=3 Prob=1");
        var info = GuardianRandomList.FindGuardianRandomInfo(5);
        // The total is 30 + 10 + 60. The 10 belongs to group 2, which has no guardian: it yields
        // no entry but still lowers the other chances. The second row names group 1 without a
        // weight, so that adds no entry either.
        Assert.Equal(100, info.totalProbability);
        Assert.Equal([(11, 0.3f), (31, 0.6f)], info.guardianRandomList.Select(entry => (entry.Guardian.ID, entry.Probability)));
        // The groups are taken in the order given. Guardian 31 is already listed from group 6 with
        // 1, so its 0.6 from group 5 is left out.
        Assert.Equal([(31, 1f), (11, 0.3f)],
            GuardianRandomList.FindGuardianRandomGroupList([6, 5]).Select(entry => (entry.Guardian.ID, entry.Probability)));
    }

    /// <summary>
    /// The duration comes first, then at most three stat values; zeros are left out.
    /// </summary>
    [Theory]
    [InlineData("ActiveDesc=9 StatValue=5|0", "#9 5")]
    [InlineData("ActiveDesc=9 DurationTime=10 StatValue=1|2|3", "#9 10 1 2 3")]
    [InlineData("ActiveDesc=9 DurationTime=10 StatValue=1|2|3|4", "#9 10 1 2 3")]
    [InlineData("ActiveDesc=9", "#9")]
    public void AnActiveSkillIsDescribedWithWhatItHas(string row, string text)
    {
        TableHost.Text = Rows.ShowText;
        Assert.Equal(text, Rows.One<Active>(row).GetDescText());
        // A passive skill passes on its first two values as they are, even 0 and -1, and ignores
        // the third.
        Assert.Equal("#4 0 -1", Rows.One<Passive>("PassiveDesc=4 StatValue=0|-1|2").GetDescText());
    }
}
